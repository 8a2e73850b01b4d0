import { createStore } from './createStore';

/** The back-end's answer, or a plain empty list as long as there is none. */
export type Affinities =
  { affinityDtoList?: { affinityId: number }[] } | (never[] & { affinityDtoList?: undefined });

/** The groups, such as clubs and employers, whose members get a discount. */
export const useAffinities = createStore(
  { name: 'useAffinities', outlivesCustomer: true },
  (): { affinities: Affinities } => ({
    affinities: [],
  }),
);
