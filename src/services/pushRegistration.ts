import { publish } from '../controllers/eventBus';
import { deviceDetail, deviceId } from '../platform/device';
import {
  askForNotifications,
  forgetPushUser,
  identifyPushUser,
  onNotificationOpened,
  readPushDevice,
  startPushService,
} from '../platform/push';
import { withoutFailing } from '../platform/withoutFailing';
import { useAuth, useContact, useSaveDeviceInfo } from '../stores';
import { environmentConfig } from './client/environment';
import { saveDevice, updateDeviceLoginStatus } from './login';

/** The push service needs a moment after its start until it knows this device. */
const REGISTRATION_DELAY = 10_000;

/** Lets the insurer notify the customer on this device. Runs anew each time his record is loaded. */
export function OneSignalInit() {
  addNotificationOpenedHandler();
  withoutFailing(askForNotifications);
  setTimeout(() => withoutFailing(registerDevice), REGISTRATION_DELAY);
}

/** No notifications for the customer on this device any more, even if the insurer is out of reach. */
export function unregisterDevice() {
  withoutFailing(() => updateDeviceLoginStatus(false));
  withoutFailing(() => {
    startPushService(environmentConfig.ONESIGNAL_APP_ID);
    forgetPushUser();
  });
}

/** Enough for a visitor: notifications that he opens are followed, but none is asked for. */
export function addNotificationOpenedHandler() {
  withoutFailing(() => {
    startPushService(environmentConfig.ONESIGNAL_APP_ID);
    onNotificationOpened((event) => publish('notification-opened', event));
  });
}

async function registerDevice() {
  const { pushToken, userId } = await readPushDevice();

  // A visitor gets none, nor does a customer who has signed out meanwhile.
  const { externalContactNumber } = useContact.getState();
  if (!useAuth.getState().isUserLoggedIn || !externalContactNumber) return;

  useSaveDeviceInfo.getState().setSaveDeviceInfo({ deviceId, loginStatus: true });
  if (!pushToken) return;

  identifyPushUser(externalContactNumber, { general: 'true', deviceUID: deviceId });
  withoutFailing(() =>
    saveDevice({
      deviceId,
      deviceDetail,
      externalContactNumber,
      oneSignalToken: userId,
      loginStatus: true,
    }),
  );
  withoutFailing(() => updateDeviceLoginStatus(true));
}
