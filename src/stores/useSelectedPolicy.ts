import { createStore } from './createStore';
import { type IPolicy, noPolicy } from './usePolicies';

/** The policy that the customer has opened, or renews. */
export const useSelectedPolicy = createStore(
  'useSelectedPolicy',
  () => ({ selectedPolicy: noPolicy() }),
  ({ set }) => ({ setPolicy: (selectedPolicy: IPolicy) => set({ selectedPolicy }) }),
);
