import { Linking } from 'react-native';

/** Opens the phone's dialler with a number, for the customer to call. */
export const dial = (phoneNumber: string) => Linking.openURL(`tel:${phoneNumber}`);
