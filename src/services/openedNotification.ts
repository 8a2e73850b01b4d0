import { writeCrashLog } from '../platform/crashLog';
import { withoutFailing } from '../platform/withoutFailing';

/** An opened notification does not lead to its page yet: it opens the app, and leaves a line here. */
export function redirectPushNotification() {
  withoutFailing(() => writeCrashLog('[PUSH NOTIFICATION OPENED]'));
}
