import { Linking, Platform } from 'react-native';
import { withoutFailing } from '../platform/withoutFailing';
import { settings } from '../settings';
import { WebViewController } from './overlayControllers';

/** Pages open in the browser, numbers in the phone's dialler. Other links could start anything. */
export async function openAddress(address: string) {
  // Android would hand a link to the insurer's own pages back to this app, which knows few of them.
  if (Platform.OS === 'android' && isOwnPage(address)) new WebViewController().openWebView(address);
  else if (/^(https?|tel|mailto):/i.test(address))
    await withoutFailing(() => Linking.openURL(address));
}

const isOwnPage = (address: string) =>
  settings.linkHosts.some((host) => address.startsWith(`https://${host}/`));
