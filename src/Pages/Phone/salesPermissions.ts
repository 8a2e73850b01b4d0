import { Platform } from 'react-native';
import { DeviceInfoController } from '../../controllers/DeviceInfoController';
import {
  checkCameraPermission,
  checkLocationPermission,
  checkOverlayPermission,
  checkPhoneCallPermission,
  checkReadContactsPermission,
  requestCameraPermission,
  requestLocationPermission,
  requestOverlayPermission,
  requestPhoneCallPermission,
  requestReadContactsPermission,
} from '../../controllers/permissions';

interface SalesPermission {
  label: string;
  isGranted: () => Promise<boolean>;
  /** Ends with whether the customer has allowed it. */
  ask: () => Promise<boolean>;
}

const yes = () => true;
const no = () => false;
const succeeds = (call: () => Promise<unknown>) => () => call().then(yes, no);

/** What the test of a phone's screen needs. */
export const permissions = {
  location: {
    label: 'Konum İzni',
    isGranted: succeeds(checkLocationPermission),
    ask: succeeds(() => requestLocationPermission()),
  },
  camera: {
    label: 'Kamera İzni',
    isGranted: succeeds(checkCameraPermission),
    ask: succeeds(requestCameraPermission),
  },
  draw: {
    label: 'Uygulama Üzerine Çizme',
    isGranted: () => checkOverlayPermission().then(no, yes),
    // He does so in the settings. What he has chosen there is seen when he comes back.
    ask: async () => {
      requestOverlayPermission();
      return false;
    },
  },
  call: {
    label: 'Arama İzni',
    isGranted: succeeds(checkPhoneCallPermission),
    ask: succeeds(requestPhoneCallPermission),
  },
  contacts: {
    label: 'Rehbere Erişim',
    isGranted: succeeds(checkReadContactsPermission),
    ask: succeeds(requestReadContactsPermission),
  },
} satisfies Record<string, SalesPermission>;

export type PermissionType = keyof typeof permissions;

const SalesPermissionsIOS: PermissionType[] = ['location', 'camera'];

/** Newer systems tell the test by themselves what it had to ask for before. */
export function SalesPermissionsANDROID(version: string): PermissionType[] {
  const major = Number.parseInt(version, 10);
  if (major >= 12) return ['location', 'camera', 'draw'];
  if (major >= 10) return ['location', 'camera', 'draw', 'call', 'contacts'];
  return ['location', 'camera', 'draw', 'call'];
}

/** A browser can be asked for the same as an iPhone. */
export const salesPermissions = () =>
  Platform.OS === 'android'
    ? SalesPermissionsANDROID(new DeviceInfoController().getOSVersion())
    : SalesPermissionsIOS;
