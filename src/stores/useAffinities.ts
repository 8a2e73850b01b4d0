import { createStore } from './createStore';

/** The codes of the groups, such as clubs and employers, whose members get a discount. */
export const useAffinities = createStore(
  { name: 'useAffinities', belongsTo: 'app' },
  (): { affinities: string[] } => ({
    affinities: [],
  }),
);
