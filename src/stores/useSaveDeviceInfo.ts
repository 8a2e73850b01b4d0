import { createStore } from './createStore';

/** The device as it was last registered for push notifications. */
export const useSaveDeviceInfo = createStore(
  { name: 'useSaveDeviceInfo', belongsTo: 'app' },
  () => ({
    saveDeviceInfo: { deviceId: '', loginStatus: true },
  }),
);
