import { Platform } from 'react-native';
import { openAppSettings } from '../platform/appSettings';
import { askForCamera, mayUseCamera } from '../platform/cameraPermission';
import { askForLocation, locationPermission } from '../platform/location';
import { systemAlert } from '../platform/systemAlert';

/**
 * What the phone lets the app do. Each function answers what was granted, and fails with `false`
 * for everything else.
 */

const TEXTS = {
  title: 'Hata',
  locationOff:
    'Konum bilgilerinize ulaşabilmemiz için konum servislerinizin açık olması gerekmektedir.',
  locationBlocked:
    'Adresinizi ekleyebilmemiz için ayarlardan lokasyon izinlerini açmanız gerekmektedir.',
  locationNeeded: 'Bu hizmet için konum servisleri gereklidir.',
  cameraNeeded:
    'Fotoğraf çekebilmeniz için tarayıcınızın kameraya erişmesine izin vermeniz gerekmektedir.',
  cancel: 'Vazgeç',
  settings: 'Ayarlar',
};

const refuse = () => Promise.reject(false);

export async function checkCameraPermission(): Promise<true> {
  const isGranted = await mayUseCamera().catch(refuse);
  return isGranted || refuse();
}

/** Shows the system's question, and after a refusal the settings where it can be taken back. */
export async function requestCameraPermission(): Promise<'granted'> {
  if (await askForCamera().catch(refuse)) return 'granted';
  if (openAppSettings) openAppSettings();
  else systemAlert(TEXTS.title, TEXTS.cameraNeeded);
  return refuse();
}

export async function checkLocationPermission(): Promise<true> {
  const permission = await locationPermission().catch(refuse);
  return permission === 'granted' || refuse();
}

/** Whether asking is worth it. Tells the customer what to do where it is not. */
export async function canRequestLocationPermission(): Promise<true | 'ask'> {
  switch (await locationPermission().catch(refuse)) {
    case 'granted':
      return true;
    case 'denied':
      return Platform.OS === 'ios' ? true : 'ask';
    case 'unavailable':
      systemAlert(TEXTS.title, TEXTS.locationOff);
      return refuse();
    case 'blocked':
      if (Platform.OS !== 'ios') alertWithSettings(TEXTS.locationBlocked);
      return refuse();
  }
}

/** Shows the system's question, and after a refusal what the position is needed for. */
export async function requestLocationPermission(
  message = TEXTS.locationNeeded,
): Promise<'granted'> {
  const permission = await askForLocation().catch(refuse);
  if (permission === 'granted') return permission;
  systemAlert(TEXTS.title, message);
  return refuse();
}

const alertWithSettings = (message: string) =>
  systemAlert(
    TEXTS.title,
    message,
    openAppSettings && [{ text: TEXTS.cancel }, { text: TEXTS.settings, onPress: openAppSettings }],
  );
