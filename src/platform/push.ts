import { LogLevel, OneSignal } from 'react-native-onesignal';
import { settings } from '../settings';

/** The push service's event, as far as the app reads it. */
export interface IPushOpenedEvent {
  notification: {
    /** What the back-end sent along for the app. */
    additionalData?: { redirect?: unknown };
  };
}

type OpenedHandler = (event: IPushOpenedEvent) => void;

interface PushDevice {
  pushToken?: string;
  userId?: string;
}

let openedHandler: OpenedHandler | undefined;

/** Must come before every other call: Android's library fails without it. */
export function startPushService(appId: string) {
  // The service's log tells who the customer is.
  OneSignal.Debug.setLogLevel(
    settings.buildEnvironment === 'prod' ? LogLevel.None : LogLevel.Verbose,
  );
  OneSignal.Debug.setAlertLevel(LogLevel.None);
  OneSignal.initialize(appId);
}

export const askForNotifications = (): Promise<boolean> =>
  OneSignal.Notifications.requestPermission(false);

/** Replaces the handler set before, if any. */
export function onNotificationOpened(handler: OpenedHandler) {
  if (openedHandler) OneSignal.Notifications.removeEventListener('click', openedHandler);
  openedHandler = handler;
  OneSignal.Notifications.addEventListener('click', handler);
}

export async function readPushDevice(): Promise<PushDevice> {
  const [pushToken, userId] = await Promise.all([
    OneSignal.User.pushSubscription.getTokenAsync(),
    OneSignal.User.pushSubscription.getIdAsync(),
  ]);
  return { pushToken: pushToken ?? undefined, userId: userId ?? undefined };
}

export function identifyPushUser(externalUserId: string, tags: Record<string, string>) {
  OneSignal.login(externalUserId);
  OneSignal.User.addTags(tags);
}

/** The phone is nobody's from now on. Without a connection the service hears of it later. */
export const forgetPushUser = () => OneSignal.logout();
