import { Platform } from 'react-native';
import { openAppSettings } from '../platform/appSettings';
import { askForCamera, mayUseCamera } from '../platform/cameraPermission';
import { askForLocation, locationPermission } from '../platform/location';
import { askToDrawOverApps, mayDrawOverApps } from '../platform/overlayPermission';
import {
  askForPhonePermission,
  notificationPermission,
  type PhonePermission,
  phonePermission,
} from '../platform/phonePermissions';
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
  unavailable: 'Bu özellik cihazınızda bulunmamaktadır.',
  phoneStateBlocked:
    'Testinize devam edebilmemiz için ayarlardan telefon iznini açmanız gerekmektedir.',
  notificationsBlocked:
    'Bildirimlerinizi alabilmeniz için ayarlardan bildirim izinlerini açmanız gerekmektedir.',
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

export const checkPhoneCallPermission = () => checkOnPhone('calls');

export const checkReadContactsPermission = () => checkOnPhone('contacts');

async function checkOnPhone(name: PhonePermission): Promise<true> {
  const permission = await phonePermission(name).catch(refuse);
  return permission === 'granted' || refuse();
}

/** An iPhone lets no app call by itself. */
export const requestPhoneCallPermission = () =>
  Platform.OS === 'ios' ? refuse() : requestOnPhone('calls');

export const requestReadContactsPermission = () => requestOnPhone('contacts');

/** An iPhone tells nothing that would need a permission. */
export const requestPhoneStatePermission = async () =>
  Platform.OS === 'ios' || requestOnPhone('phoneState');

async function requestOnPhone(name: PhonePermission): Promise<'granted'> {
  const permission = await askForPhonePermission(name).catch(refuse);
  if (permission === 'granted') return permission;
  openAppSettings?.();
  return refuse();
}

/** Whether asking is worth it. Tells the customer what to do where it is not. */
export async function canRequestPhoneStatePermission(): Promise<boolean> {
  if (Platform.OS === 'ios') return false;
  switch (await phonePermission('phoneState').catch(refuse)) {
    case 'granted':
    case 'denied':
      return true;
    case 'unavailable':
      systemAlert(TEXTS.title, TEXTS.unavailable);
      return refuse();
    case 'blocked':
      alertWithSettings(TEXTS.phoneStateBlocked);
      return refuse();
  }
}

/**
 * Whether asking for notifications is worth it. Tells the customer what to do only in the mode "prompt".
 */
export async function canRequestNotificationPermission(
  mode: string,
): Promise<boolean | 'opensettings'> {
  const isTold = mode === 'prompt';
  switch (await notificationPermission().catch(refuse)) {
    case 'granted':
    case 'denied':
      return true;
    case 'unavailable':
      if (isTold) systemAlert(TEXTS.title, TEXTS.unavailable);
      return false;
    case 'blocked':
      if (isTold) alertWithSettings(TEXTS.notificationsBlocked);
      return 'opensettings';
  }
}

/**
 * Whether the customer has still to allow the app to draw over others. Unlike the other checks, it fails
 * once he has.
 */
export const checkOverlayPermission = async (): Promise<true> => !mayDrawOverApps() || refuse();

/**
 * Opens the settings, where the customer lets the app draw over others. Only a check tells whether he
 * has.
 */
export const requestOverlayPermission = () => askToDrawOverApps();

const alertWithSettings = (message: string) =>
  systemAlert(
    TEXTS.title,
    message,
    openAppSettings && [{ text: TEXTS.cancel }, { text: TEXTS.settings, onPress: openAppSettings }],
  );
