import type { StateCreator } from 'zustand';
import { connectInspector, sendToInspector } from '../platform/inspector';
import { settings } from '../settings';

/**
 * Lets a connected development inspector follow a store. Production builds leave the store as it
 * is: the inspector would see the customer's tokens.
 */
export function inspected<State>(
  initializer: StateCreator<State>,
  storeName?: string,
): StateCreator<State> {
  if (settings.buildEnvironment === 'prod') return initializer;
  connectInspector();

  return (_set, get, api) => {
    const { setState } = api;
    const setAndReport: typeof setState = (...change) => {
      setState(...(change as Parameters<typeof setState>));
      sendToInspector('newData', {
        storeName,
        timestamp: new Date(),
        title: 'change',
        state: get(),
      });
    };
    api.setState = setAndReport;
    return initializer(setAndReport, get, api);
  };
}
