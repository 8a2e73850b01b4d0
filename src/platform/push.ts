import { LogLevel, type NotificationClickEvent, OneSignal } from 'react-native-onesignal';

/** What the opened notification carries for the app, as the back-end put it there. */
export interface OpenedNotification {
  title?: string;
  body: string;
  additionalData?: object;
}

export interface PushDevice {
  pushToken?: string;
  userId?: string;
}

let openedHandler: ((event: NotificationClickEvent) => void) | undefined;

/** Must come before every other call: Android's library fails without it. */
export function startPushService(appId: string) {
  OneSignal.Debug.setLogLevel(__DEV__ ? LogLevel.Verbose : LogLevel.None);
  OneSignal.Debug.setAlertLevel(LogLevel.None);
  OneSignal.initialize(appId);
}

export const askForNotifications = (): Promise<boolean> =>
  OneSignal.Notifications.requestPermission(false);

/** Replaces the handler set before, if any. */
export function onNotificationOpened(handler: (notification: OpenedNotification) => void) {
  if (openedHandler) OneSignal.Notifications.removeEventListener('click', openedHandler);
  openedHandler = ({ notification }) => handler(notification);
  OneSignal.Notifications.addEventListener('click', openedHandler);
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
