/*
 * Decides which page the segment of a link opens. Proposals and the two confirmations are tested
 * first, and everything else is looked up in a table of words, where the products' own links stand
 * ahead of the fixed ones. Each entry carries the function that opens its page, and that function
 * gets the whole segment, so it can read further parameters.
 */
import { go, goHome, openOverHome } from '../../navigation';
import { openArea } from '../../navigation/areas';
import { pause } from '../../platform/pause';
import { allProducts, type ProductLink, type ProductRecord } from '../../products';
import { settings } from '../../settings';
import { useUtilStore } from '../../stores';
import { redirectPushNotification } from '../openedNotification';
import { buy, buyCasco, buyFromCategories } from '../purchases';
import { untilFree } from '../untilFree';
import { joinAsBankEmployee } from './bankEmployee';
import { openDebt } from './debtPayment';
import { openForCustomer } from './openForCustomer';
import { buyPhoneInsurance, PHONE_INSURANCE } from './phone';

interface Target extends ProductLink {
  open: (segment: string) => unknown;
}

function targetsOf(product: ProductRecord): Target[] {
  const { link } = product;
  if (!link) return [];
  const open = () => (link.isInCategories ? buyFromCategories(product) : buy(product));
  return [{ ...link, open }];
}

/** The first whose word fits counts. */
const targets: readonly Target[] = [
  ...allProducts.flatMap(targetsOf),
  { word: 'kasko', open: buyCasco },
  { word: PHONE_INSURANCE, open: buyPhoneInsurance },
  { word: 'sepetim', open: openOffers },
  { word: 'siber', open: showApp },
  { word: 'policelerim', open: showApp },
  { word: 'debtpayment', open: openDebt },
  { word: 'tulvarProfile', open: joinAsBankEmployee },
  { word: 'createMipTarim', open: writeMessage },
  { word: 'push', open: openLikeNotification },
];

/** What broken e-mails carry in the place of a token. */
const NO_TOKENS = [null, '', 'null', "'null'", '=='];

/** Opens what the segment of a link names. Ends when that is open. */
export async function redirectProduct(segment: string, token?: string | null) {
  useUtilStore.getState().setApp2appProcess(true);

  // Only the bare word matches: proposals?a=1 goes on to the table.
  if (segment === 'proposals') {
    openOffers();
    return;
  }
  // Searched for anywhere, because segmentOf leaves confirmation links whole and those begin with
  // their scheme.
  if (segment.includes('verifyKVKK')) {
    openOverHome('SmsKvkkTeyitStack', { token });
    return;
  }
  if (segment.includes('verifyMail')) {
    // A caller that passes no token leaves it undefined, and the page still opens. A null means
    // that the link was searched and had none, which leads home.
    if (token !== undefined && NO_TOKENS.includes(token)) goHome();
    else openOverHome('EPostaTeyitlemeStack', { screen: 'EPostaTeyitleme', token });
    return;
  }

  const target = targets.find(({ word }) => segment.startsWith(word));
  // Another wait is needed, as the app may have become busy during the pause.
  if (target?.delay) {
    await pause(target.delay);
    await untilFree();
  }
  // Awaited so that handleDeeplink compares the area in front only afterwards. A segment that fits
  // no word opens nothing.
  await target?.open(segment);
}

function openOffers() {
  openForCustomer('HomeToUserOffers', { screen: 'UserOffers' });
}

/** Brings the app to the front as the customer left it. */
function showApp() {
  go('SideMenu', { screen: 'HomeNav' });
}

function writeMessage() {
  openArea('ReachUs', {
    screen: 'SendMessage',
    params: { forPreviousMessages: false, isBankRequest: true },
  });
}

/** Leads where a notification would: push?redirect=kasko-sales */
function openLikeNotification(segment: string) {
  // The segment has lost its scheme and host, so both are put in front again to make a full
  // address with the same query.
  const redirect = `https://${settings.linkHosts[0]}/${segment}`;
  return redirectPushNotification({ notification: { additionalData: { redirect } } });
}
