import { Platform } from 'react-native';
import { startAttribution, trackAttributionEvent } from '../platform/attribution';
import { settleAdvertiserTracking, startSocialNetwork } from '../platform/socialNetwork';
import { withoutFailing } from '../platform/withoutFailing';
import { settings } from '../settings';

const { appToken, appOpened, events } = settings.attribution;

/** The steps of a purchase that the attribution service counts. */
export const eventkeys = events;

/** What brought the customer to the app, and what he buys after it. Nothing depends on it. */
export class SDKController {
  configureAdjust() {
    withoutFailing(() => {
      startAttribution(appToken, settings.buildEnvironment === 'prod');
      trackAttributionEvent(Platform.select({ ...appOpened, default: '' }));
    });
  }

  trackEvent(token: string) {
    withoutFailing(() => trackAttributionEvent(token));
  }

  initializeFBSDK() {
    withoutFailing(startSocialNetwork);
    withoutFailing(() => this.requestTrackingAndSetTracking());
  }

  requestTrackingAndSetTracking() {
    return settleAdvertiserTracking();
  }
}
