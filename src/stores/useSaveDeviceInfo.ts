import { createStore } from './createStore';

/** The device as it was last registered for push notifications. */
export const useSaveDeviceInfo = createStore('useSaveDeviceInfo', () => ({
  saveDeviceInfo: { deviceId: '', loginStatus: true },
}));
