import { Linking, Platform } from 'react-native';
import { dial } from '../../platform/dialler';
import { withoutFailing } from '../../platform/withoutFailing';
import { settings } from '../../settings';

/** Firms are listed without the zero that a call within the country begins with. */
export const callPhoneNumber = (phoneNumber: string) =>
  withoutFailing(() => dial(/^[0+]/.test(phoneNumber) ? phoneNumber : `0${phoneNumber}`));

export const openEmailApp = (address: string) =>
  withoutFailing(() => Linking.openURL(`mailto:${address}`));

/** Shows the way to an address. */
export function openMap(address: string) {
  const { google, apple } = settings.maps.directions;
  const service = Platform.OS === 'ios' ? apple : google;
  return withoutFailing(() => Linking.openURL(`${service}/?daddr=${encodeURIComponent(address)}`));
}
