import { createStore } from './createStore';

/** What the last link has named counts for all that the customer begins after it. */
let last = '2000010';

/** The sales channel that requests name to the insurer, and the app's own agency. */
export const useSalesChannel = createStore(
  { name: 'useSalesChannel', outlivesCustomer: ['activeChannel', 'activeAgency'] },
  () => ({ activeChannel: last, activeAgency: '10040' }),
  ({ set }) => ({
    setActiveChannel: (activeChannel: string) => {
      last = activeChannel;
      set({ activeChannel });
    },
  }),
);
