import { subscribe } from '../controllers/eventBus';
import { LoadingController, WINDOW_CLOSING } from '../controllers/overlayControllers';
import { pause } from '../platform/pause';
import type { IPushOpenedEvent } from '../platform/push';
import { allProducts } from '../products';
import { hasRecord, useAuth, useContact } from '../stores';
import { queryOf } from './links/linkText';
import { openForCustomer } from './links/openForCustomer';
import { purchasePage } from './purchases';
import { untilFree } from './untilFree';

/** In seconds. */
const LONGEST_WAIT = 15;

const loading = new LoadingController();

/** Opens the page that a notification was sent for. Its address names it: https://…?redirect=kasko-sales */
export async function redirectPushNotification({ notification }: IPushOpenedEvent) {
  const { redirect } = notification.additionalData ?? {};
  if (!redirect || typeof redirect !== 'string') return;

  await untilFree();
  // The page in front may close meanwhile: the veil belongs to none.
  loading.present();
  await userInfoController();
  loading.dismiss();

  const target = queryOf(redirect).get('redirect');
  if (target === 'proposal') {
    openForCustomer('HomeToUserOffers', { screen: 'UserOffers' });
    return;
  }
  const product = allProducts.find(({ notification }) => notification === target);
  if (!product) return;
  if (useAuth.getState().isUserLoggedIn) await pause(WINDOW_CLOSING);
  openForCustomer('HomeInsuranceDetailsNavigator', purchasePage(product), product.extCode);
}

subscribe('notification-opened', redirectPushNotification);

/** Waits for the record of a customer who has just signed in. Where it does not come, the page asks again. */
async function userInfoController() {
  for (let second = 0; second < LONGEST_WAIT; second += 1) {
    if (!useAuth.getState().isUserLoggedIn) return;
    await pause(1000);
    const customer = useContact.getState();
    if (hasRecord(customer) || customer.isMissing) return;
  }
}
