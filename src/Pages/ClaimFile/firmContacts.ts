import { Platform } from 'react-native';
import { openAddress } from '../../controllers/openAddress';
import { settings } from '../../settings';

/** Firms are listed without the zero that a call within the country begins with. */
export const callPhoneNumber = (phoneNumber: string) =>
  openAddress(`tel:${/^[0+]/.test(phoneNumber) ? '' : '0'}${phoneNumber}`);

export const openEmailApp = (address: string) => openAddress(`mailto:${address}`);

/** Shows the way to an address. */
export function openMap(address: string) {
  const { google, apple } = settings.maps.directions;
  const service = Platform.OS === 'ios' ? apple : google;
  openAddress(`${service}/?daddr=${encodeURIComponent(address)}`);
}
