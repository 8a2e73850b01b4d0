import { Platform } from 'react-native';
import {
  check,
  checkNotifications,
  PERMISSIONS,
  type Permission,
  type PermissionStatus,
  RESULTS,
  request,
} from 'react-native-permissions';
import type { SystemPermission } from './location';

const { CALL_PHONE, READ_CONTACTS, READ_PHONE_STATE } = PERMISSIONS.ANDROID;

/** An iPhone lets apps read the contacts, but neither call by themselves nor know its number. */
const permissions: Record<'calls' | 'contacts' | 'phoneState', Permission | undefined> =
  Platform.OS === 'ios'
    ? { calls: undefined, contacts: PERMISSIONS.IOS.CONTACTS, phoneState: undefined }
    : { calls: CALL_PHONE, contacts: READ_CONTACTS, phoneState: READ_PHONE_STATE };

export type PhonePermission = keyof typeof permissions;

export async function phonePermission(name: PhonePermission): Promise<SystemPermission> {
  const permission = permissions[name];
  return permission ? meaning(await check(permission)) : 'unavailable';
}

/** Shows the system's question, where it may still be asked. */
export async function askForPhonePermission(name: PhonePermission): Promise<SystemPermission> {
  const permission = permissions[name];
  return permission ? meaning(await request(permission)) : 'unavailable';
}

export const notificationPermission = async (): Promise<SystemPermission> =>
  meaning((await checkNotifications()).status);

/** An iPhone lets the customer allow some of his contacts only. */
const meaning = (status: PermissionStatus): SystemPermission =>
  status === RESULTS.LIMITED ? 'granted' : status;
