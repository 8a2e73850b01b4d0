import { createStore } from './createStore';

/** The device as it was last registered for push notifications. */
export const useSaveDeviceInfo = createStore(
  { name: 'useSaveDeviceInfo', outlivesCustomer: true },
  () => ({
    saveDeviceInfo: { deviceId: '', loginStatus: true },
  }),
);
