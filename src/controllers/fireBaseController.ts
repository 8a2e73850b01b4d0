/*
 * Hands the app's events, purchases and checkouts to the analytics service, and starts it together
 * with the performance and crash services. Each call goes through `withoutFailing`.
 */
import {
  type CheckoutRecord,
  type EventParameters,
  logBeginCheckout,
  logEvent,
  logPurchase,
  type PurchaseRecord,
  startAnalytics,
} from '../platform/analytics';
import { startCrashLog } from '../platform/crashLog';
import { deviceId } from '../platform/device';
import { startPerformanceCollection } from '../platform/performanceMetric';
import { withoutFailing } from '../platform/withoutFailing';

/** Everything that the app measures. No failure of the measuring services reaches the caller. */
export const fireBaseController = () => ({
  initCollections() {
    // Each service starts in a wrapper of its own, so one that throws does not keep the next from
    // starting.
    withoutFailing(() => startAnalytics(deviceId));
    withoutFailing(startPerformanceCollection);
    withoutFailing(() => startCrashLog(deviceId));
  },

  logEvents: (name: string, parameters: EventParameters) =>
    withoutFailing(() => logEvent(name, parameters)),

  logPurchaseEvent: (purchase: PurchaseRecord) => withoutFailing(() => logPurchase(purchase)),

  logBeginCheckoutEvent: (checkout: CheckoutRecord) =>
    withoutFailing(() => logBeginCheckout(checkout)),
});
