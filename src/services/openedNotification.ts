import { homeArrival } from '../controllers/homeArrival';
import { LoadingController } from '../controllers/overlayControllers';
import type { IPushOpenedEvent } from '../platform/push';
import { useAuth, useContact } from '../stores';
import { queryOf } from './links/linkText';
import { openForCustomer } from './links/openForCustomer';
import { type Purchase, purchases } from './links/purchases';
import { pause } from './pause';

/** What a notification may ask for, beside the customer's offers. */
const purchasesByTarget = new Map<string | null, Purchase>([
  ['tss-sales', purchases.health],
  ['kasko-sales', purchases.casco],
  ['yesilkart-sales', purchases.greenCard],
  ['konut-sales', purchases.housing],
  ['dask-sales', purchases.dask],
  ['phone-sales', purchases.phone],
  ['yds-sales', purchases.travel],
  ['srd-sales', purchases.flightDelay],
  ['nlv-sales', purchases.nelvi],
  ['pet-sales', purchases.pet],
  ['fks-sales', purchases.accident],
  ['orm-sales', purchases.ormada],
  ['sgs-sales', purchases.cyber],
]);

/** In seconds. By then the customer has been told that his record cannot be loaded. */
const LONGEST_WAIT = 15;
const VEIL_CLOSING = 400;

const loadingController = new LoadingController();

/** Opens the page that a notification was sent for. Its address names it: https://…?redirect=kasko-sales */
export async function redirectPushNotification({ notification }: IPushOpenedEvent) {
  const { redirect } = notification.additionalData ?? {};
  if (!redirect || typeof redirect !== 'string') return;

  await homeArrival;
  if (!(await loadingController.during(userInfoController))) return;

  const target = queryOf(redirect).get('redirect');
  if (target === 'proposal') {
    openForCustomer('HomeToUserOffers', { screen: 'UserOffers' });
    return;
  }
  const purchase = purchasesByTarget.get(target);
  if (!purchase) return;
  if (useAuth.getState().isUserLoggedIn) await pause(VEIL_CLOSING);
  openForCustomer('HomeInsuranceDetailsNavigator', purchase.route, purchase);
}

/** A signed-in customer can go on once his record is there. Tells whether he can. */
export async function userInfoController(): Promise<boolean> {
  for (let second = 0; second < LONGEST_WAIT; second += 1) {
    if (!useAuth.getState().isUserLoggedIn) return true;
    await pause(1000);
    if (useContact.getState().name) return true;
  }
  return false;
}
