import Constants from 'expo-constants';
import { isDevice } from 'expo-device';

/** The version that is installed, such as "1.0.0". */
export const appVersion = Constants.expoConfig?.version ?? '';

/** Whether the app came from a store, where a newer version can be had. Emulators have none. */
export const isStoreInstallation = isDevice;

export const isEmulator = !isDevice;
