import { createStore } from './createStore';

export interface IAgency {
  agencyName: string;
  agencyNumber: string;
}

interface Agencies {
  /** The agencies that the customer may choose from. */
  userAgencies: IAgency[];
  selectedAgency: IAgency;
}

/** The agency through which the customer buys. */
export const useAgency = createStore(
  'useAgency',
  (): Agencies => ({
    userAgencies: [],
    selectedAgency: { agencyName: '', agencyNumber: '' },
  }),
  ({ reset }) => ({
    clearAgencyStore: () => reset(),
  }),
);
