/*
 * Sends opened notifications through redirectPushNotification and checks which page opens, when,
 * and under which veil. Fake timers drive the waits: up to 15 looks at the customer's record, one
 * second apart, then a pause for signed-in customers before a product page. The pages seen are
 * gathered in `pages`, the veil's changes in `veil`. Before each test a customer with a record is
 * signed in, and single tests take away the login, the record or the free moment.
 */
import { renderHook } from '@testing-library/react-native';
import { subscribe } from '../controllers/eventBus';
import { useAuth, useContact, useInsurance } from '../stores';
import { noArea } from '../stores/areas';
import { watchPages } from '../testing/watchPages';
import { announceHome } from './homeArrival';
import { redirectPushNotification } from './openedNotification';
import { useEngagement } from './untilFree';

const details = 'SideMenu > HomeNav > HomeInsuranceDetailsNavigator';
const offers = 'SideMenu > HomeNav > HomeToUserOffers > UserOffers';

let pages: ReturnType<typeof watchPages>;
const veil = jest.fn();
subscribe('is:loading', veil);

const open = (redirect: unknown) =>
  redirectPushNotification({ notification: { additionalData: { redirect } } });
const openTarget = (target: string) => open(`https://m.velmira.example/?redirect=${target}`);

// untilFree awaits homeArrival before anything else, so no redirect gets further until this is
// announced.
beforeAll(announceHome);

beforeEach(() => {
  jest.useFakeTimers();
  pages = watchPages();
  veil.mockClear();
  useAuth.getState().login('token', 'refresh');
  useContact.setState({ externalContactNumber: '1001', isMissing: false });
  // The chosen product is looked up in noArea later, so a name left by the previous case must not
  // pass for this one.
  useInsurance.in(noArea).clearInsuranceAndProduct();
});

test.each([
  ['tss-sales', 'Tamamlayıcı Sağlık Sigortası', `${details} > HealthStackNavigator`],
  ['kasko-sales', 'KASKO', `${details} > CascoInsuranceStack`],
  ['yesilkart-sales', 'YEŞİL KART', `${details} > GreenCardStack > GreenCardFlow`],
  ['konut-sales', 'Konut', `${details} > HousingNavigator`],
  ['dask-sales', 'DASK', `${details} > DaskNavigator`],
  ['phone-sales', 'Dravo', `${details} > PhoneInsuranceStack`],
  ['yds-sales', 'Yurt Dışı Seyahat', `${details} > TravelStack > TravelAbroad`],
  ['srd-sales', 'Serdo', `${details} > TravelStack > Serdo`],
  ['nlv-sales', 'FERDİ KAZA', `${details} > OtherInsuranceStack > InsuranceDetails`],
  ['pet-sales', 'Lumvo', `${details} > PetInsuranceNavigator > PetInsuranceInfo`],
  ['fks-sales', 'FERDİ KAZA', `${details} > OtherInsuranceStack > InsuranceDetails`],
  ['orm-sales', 'FERDİ KAZA', `${details} > OtherInsuranceStack > InsuranceDetails`],
  ['sgs-sales', 'SİBER GÜVENLİK', `${details} > OtherInsuranceStack > InsuranceDetails`],
  ['proposal', '', offers],
])('%s leads to %s', async (target, product, way) => {
  openTarget(target);
  // One second until the first look at the record, the rest for WINDOW_CLOSING. The offers page
  // skips that second pause and is simply there earlier.
  await jest.advanceTimersByTimeAsync(1400);

  expect(pages).toEqual([[way, expect.anything()]]);
  expect(useInsurance.in(noArea).product.name).toBe(product);
});

test('the page opens once the veil is gone', async () => {
  openTarget('kasko-sales');
  await jest.advanceTimersByTimeAsync(999);
  expect(veil.mock.calls).toEqual([[true]]);
  await jest.advanceTimersByTimeAsync(1);
  expect(veil.mock.calls).toEqual([[true], [false]]);
  // The veil goes at 1000 ms, but the page has to wait for WINDOW_CLOSING after it.
  expect(pages).toEqual([]);
});

test('a customer who is paying is led nowhere before that has ended', async () => {
  const { unmount } = await renderHook(() => useEngagement(true));
  openTarget('kasko-sales');
  // The wait for a payment has no limit, unlike that for the record, which ends after 15 seconds.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(pages).toEqual([]);

  await unmount();
  // Enough for the worst case: up to 500 ms until untilFree looks again, then 1400 ms as usual,
  // makes 1900.
  await jest.advanceTimersByTimeAsync(2000);
  expect(pages).toHaveLength(1);
});

test('a visitor signs in first, on the way to the purchase', async () => {
  useAuth.getState().logout();
  // Can be awaited without moving the clock: a visitor has no record to wait for, and both pauses
  // are skipped.
  await openTarget('dask-sales');

  expect(pages).toEqual([
    [
      'AuthFlow > LogIn',
      {
        isFromAnotherPage: true,
        fromPage: expect.objectContaining({
          purchase: 800,
        }),
      },
    ],
  ]);
});

test.each([
  ['is on its way', false, 15_400],
  ['has not come', true, 1400],
])(
  'who follows one while his record %s gets to the page, which asks for it',
  async (_, isMissing, time) => {
    useContact.setState({ externalContactNumber: '', isMissing });
    openTarget('kasko-sales');
    // A record that never comes costs 15 looks of 1000 ms and 400 ms of closing, 15,400 in all.
    // One known to be missing ends the wait at the first look. A millisecond earlier nothing may
    // be open.
    await jest.advanceTimersByTimeAsync(time - 1);
    expect(pages).toEqual([]);
    await jest.advanceTimersByTimeAsync(1);
    expect(pages).toHaveLength(1);
  },
);

test('a customer who signs out meanwhile is asked to sign in', async () => {
  useContact.setState({ externalContactNumber: '' });
  openTarget('kasko-sales');
  // Two looks have found no record by now. The third pause ends at 3000 ms, the wait stops there,
  // and a visitor's page opens without the closing pause.
  await jest.advanceTimersByTimeAsync(2500);
  useAuth.getState().logout();
  await jest.advanceTimersByTimeAsync(1000);

  expect(pages).toEqual([['AuthFlow > LogIn', expect.anything()]]);
});

test.each([undefined, '', 7, {}, 'kasko-sales', 'https://x/?redirect=__proto__', 'https://x/'])(
  'a notification that leads to %j opens nothing',
  async (redirect) => {
    open(redirect);
    await jest.advanceTimersByTimeAsync(2000);

    expect(pages).toEqual([]);
    // Values that are no text return before the veil is shown, so no call at all is as good as a
    // last one that lifts it.
    expect(veil.mock.lastCall ?? [false]).toEqual([false]);
  },
);
