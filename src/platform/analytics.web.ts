/*
 * Writes to the console in a browser what the phone's module sends to Firebase. `typeof phone`
 * holds each function to the phone's signature, and `async` supplies the promise that it demands.
 * The import is of types only, so it does not load the native library.
 */
import type * as phone from './analytics';
import { consoleLine } from './consoleLine';

export const startAnalytics: typeof phone.startAnalytics = async (userId) =>
  consoleLine('analytics', 'start', { userId });

export const logEvent: typeof phone.logEvent = async (name, parameters) =>
  consoleLine('analytics', name, parameters);

export const logPurchase: typeof phone.logPurchase = async (purchase) =>
  consoleLine('analytics', 'purchase', purchase);

export const logBeginCheckout: typeof phone.logBeginCheckout = async (checkout) =>
  consoleLine('analytics', 'begin_checkout', checkout);

export const logScreenView: typeof phone.logScreenView = async (name) =>
  consoleLine('analytics', 'screen_view', { screen_class: name, screen_name: name });
