/*
 * Checks which answers of the phone end as a grant, a refusal or some other value, and whether the
 * customer is then sent to the settings or told something. The platform modules are mocked, while
 * the permission functions run as they are. The tables compare resolved and rejected calls alike,
 * because `end` turns both into plain values.
 */
import { Platform } from 'react-native';
import { openAppSettings } from '../platform/appSettings';
import { askForCamera } from '../platform/cameraPermission';
import type { SystemPermission } from '../platform/location';
import { mayDrawOverApps } from '../platform/overlayPermission';
import {
  askForPhonePermission,
  notificationPermission,
  phonePermission,
} from '../platform/phonePermissions';
import { systemAlert } from '../platform/systemAlert';
import {
  canRequestNotificationPermission,
  canRequestPhoneStatePermission,
  checkOverlayPermission,
  checkPhoneCallPermission,
  requestCameraPermission,
  requestPhoneCallPermission,
  requestPhoneStatePermission,
  requestReadContactsPermission,
} from './permissions';

// The mock has to supply a function here: the code opens the settings only if `openAppSettings`
// exists, and a refused camera would otherwise bring an alert.
jest.mock('../platform/appSettings', () => ({ openAppSettings: jest.fn() }));
jest.mock('../platform/cameraPermission');
jest.mock('../platform/overlayPermission');
jest.mock('../platform/phonePermissions', () => ({
  phonePermission: jest.fn(),
  askForPhonePermission: jest.fn(),
  notificationPermission: jest.fn(),
}));
jest.mock('../platform/systemAlert');

beforeEach(() => {
  jest.clearAllMocks();
  // Set anew each time, so the iPhone test does not leave its system to the tests after it.
  jest.replaceProperty(Platform, 'OS', 'android');
});

/**
 * Wraps the reason of a rejection in an object. A call that fails with `false` thus stays distinct
 * from one that resolves to `false`, as the notification check does for "unavailable".
 */
const end = (call: Promise<unknown>) => call.catch((refusal) => ({ refusal }));
const refused = { refusal: false };

test('a refused camera can be allowed in the settings, which open at once', async () => {
  jest.mocked(askForCamera).mockResolvedValueOnce(false);
  await expect(requestCameraPermission()).rejects.toBe(false);
  expect(openAppSettings).toHaveBeenCalledTimes(1);

  jest.mocked(askForCamera).mockResolvedValueOnce(true);
  await expect(requestCameraPermission()).resolves.toBe('granted');
  // Still the one call from the refusal above: a granted camera opens no settings.
  expect(openAppSettings).toHaveBeenCalledTimes(1);
});

// "failing" rejects with an `Error`, yet the caller gets `false` like any refusal. It also leaves
// the function before the settings are opened, hence 0 where "denied" has 1.
test.each<[SystemPermission | 'failing', unknown, number]>([
  ['granted', 'granted', 0],
  ['denied', refused, 1],
  ['blocked', refused, 1],
  ['failing', refused, 0],
])('contacts that are %s end with %j', async (answer, expected, settings) => {
  jest
    .mocked(askForPhonePermission)
    .mockImplementation(async () => (answer === 'failing' ? Promise.reject(new Error()) : answer));
  expect(await end(requestReadContactsPermission())).toEqual(expected);
  expect(openAppSettings).toHaveBeenCalledTimes(settings);
});

test('an iPhone is not asked for what it has no permission for', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  jest.mocked(phonePermission).mockResolvedValue('unavailable');
  expect(await end(checkPhoneCallPermission())).toEqual(refused);
  expect(await end(requestPhoneCallPermission())).toEqual(refused);
  // On an iPhone the request succeeds without a question, while the check whether asking is worth
  // it resolves to `false`.
  expect(await end(requestPhoneStatePermission())).toBe(true);
  expect(await end(canRequestPhoneStatePermission())).toBe(false);
  expect(askForPhonePermission).not.toHaveBeenCalled();
  expect(openAppSettings).not.toHaveBeenCalled();
});

// The third and fourth columns differ for the same status: where the phone state check rejects,
// the notification check resolves, to `false` or to `'opensettings'`.
test.each<[SystemPermission, unknown, unknown, string]>([
  ['granted', true, true, ''],
  ['denied', true, true, ''],
  ['unavailable', refused, false, 'Bu özellik cihazınızda bulunmamaktadır.'],
  ['blocked', refused, 'opensettings', 'ayarlardan'],
])('what is %s is asked for or explained', async (status, phoneState, notifications, text) => {
  jest.mocked(phonePermission).mockResolvedValue(status);
  jest.mocked(notificationPermission).mockResolvedValue(status);
  expect(await end(canRequestPhoneStatePermission())).toEqual(phoneState);
  expect(await end(canRequestNotificationPermission('prompt'))).toEqual(notifications);
  const told = jest.mocked(systemAlert).mock.calls.map(([, message]) => message);
  // Each of the two checks shows one alert, so a row with a text expects it twice.
  expect(told).toEqual(text ? Array(2).fill(expect.stringContaining(text)) : []);

  expect(await end(canRequestNotificationPermission('silent'))).toEqual(notifications);
  // `told` was copied before the silent call, so an unchanged total, such as 2 for "blocked",
  // proves that "silent" added no alert.
  expect(systemAlert).toHaveBeenCalledTimes(told.length);
});

test('the check for drawing over other apps ends well while that is still to be allowed', async () => {
  // The first check finds drawing not yet allowed and resolves to `true`; the second finds it
  // allowed, so `!true` falls through to the refusal.
  jest.mocked(mayDrawOverApps).mockReturnValueOnce(false).mockReturnValueOnce(true);
  expect(await end(checkOverlayPermission())).toBe(true);
  expect(await end(checkOverlayPermission())).toEqual(refused);
});
