import { Linking } from 'react-native';

/** Opens the page of the system's settings on which the customer allows the app what it may do. */
export const openAppSettings: (() => void) | undefined = () => {
  Linking.openSettings();
};
