import { createStore } from './createStore';

/** The sales channel that requests name to the insurer, and the app's own agency. */
export const useSalesChannel = createStore({ outlivesCustomer: true }, () => ({
  activeChannel: '2000010',
  activeAgency: '10040',
}));
