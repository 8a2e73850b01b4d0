/*
 * Passes the app's events to Firebase Analytics. Each function asks for the analytics instance
 * when it is called, so the module keeps no state of its own.
 */
import * as service from '@react-native-firebase/analytics';

export type EventParameters = Record<string, string | number | boolean>;

/**
 * Taken from the library's own signature: index 1 is the second parameter, after the analytics
 * instance.
 */
export type PurchaseRecord = Parameters<typeof service.logPurchase>[1];
export type CheckoutRecord = Parameters<typeof service.logBeginCheckout>[1];

export async function startAnalytics(userId: string) {
  const analytics = service.getAnalytics();
  // Both calls start together, and a failure of either rejects the whole start.
  await Promise.all([
    service.setAnalyticsCollectionEnabled(analytics, true),
    service.setUserId(analytics, userId),
  ]);
}

export const logEvent = (name: string, parameters: EventParameters): Promise<void> =>
  Promise.resolve(service.logEvent(service.getAnalytics(), name, parameters));

export const logPurchase = (purchase: PurchaseRecord): Promise<void> =>
  service.logPurchase(service.getAnalytics(), purchase);

export const logBeginCheckout = (checkout: CheckoutRecord): Promise<void> =>
  service.logBeginCheckout(service.getAnalytics(), checkout);

export const logScreenView = (name: string): Promise<void> =>
  service.logScreenView(service.getAnalytics(), { screen_class: name, screen_name: name });
