import { createStore } from './createStore';

/**
 * The sales channel that requests name to the insurer, and the app's own agency. What the last link has
 * named counts until another one does.
 */
export const useSalesChannel = createStore({ name: 'useSalesChannel', belongsTo: 'app' }, () => ({
  activeChannel: '2000010',
  activeAgency: '10040',
}));
