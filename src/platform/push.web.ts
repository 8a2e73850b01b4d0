/*
 * Answers the app's push calls in a browser, where no push service is used. The calls that would
 * change something there go to consoleLine, and the questions get fixed answers that depend at
 * most on the build environment.
 */
import { settings } from '../settings';
import { consoleLine } from './consoleLine';
import type * as phone from './push';

export const startPushService: typeof phone.startPushService = (appId) =>
  consoleLine('push', 'start', { appId });

export const askForNotifications: typeof phone.askForNotifications = async () => {
  consoleLine('push', 'ask for permission');
  // The same answer as a refusal on a phone.
  return false;
};

/**
 * The handler is not kept, so it is never called.
 */
export const onNotificationOpened: typeof phone.onNotificationOpened = () =>
  consoleLine('push', 'opened notifications are handled');

/** A browser gets no notifications. For a developer it goes the way of a phone that does. */
export const readPushDevice: typeof phone.readPushDevice = async () =>
  settings.buildEnvironment === 'prod' ? {} : { pushToken: 'browser', userId: 'browser' };

export const identifyPushUser: typeof phone.identifyPushUser = (externalUserId, tags) =>
  consoleLine('push', 'identify', { externalUserId, tags });

export const forgetPushUser: typeof phone.forgetPushUser = () => consoleLine('push', 'forget');
