import { isRootedExperimentalAsync } from 'expo-device';

/** Whether the phone's own protection of its apps has been removed. */
export const isDeviceTamperedWith = () => isRootedExperimentalAsync();
