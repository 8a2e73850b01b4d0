/*
 * Drives the whole payment screen as a customer would, against an in-memory network and a fake
 * clock. A test alters `answers`, which the fake network goes on reading, then presses controls
 * and lets time pass. What came of it is read from three places: the requests in `sent`, the
 * events in `alerts` and the text on the screen. `open` shows the screen by itself with plain
 * params, while `openFromHome` mounts nested navigators for tests in which a payment leads to
 * another route. `beforeEach` puts the customer, the product, the answers and the alerts back, and
 * later steps count on that state.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { type IAlertEvent, subscribe } from '../../controllers/eventBus';
import { go, goBack, navigationRef, openOverHome } from '../../navigation';
import type { IPaymentRouteParams } from '../../navigation/routes/payment';
import { handOver } from '../../Purchase/handOver';
import {
  useAuth,
  useContact,
  useHousingStore,
  useInsurance,
  useLookedUp,
  usePaymentProgress,
} from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { daskRequest } from '../../testing/homes';
import { stackOf } from '../../testing/TestStack';
import { forgetOrder } from './bankOrders';
import Payment from './Payment';

// Jest lifts this call above the imports, so the factory can't use an imported name and has to
// load the fake by itself.
jest.mock('../../platform/hiddenPage', () => jest.requireActual('../../testing/fakeHiddenPage'));

/**
 * Ends in the `orderId` that `/payment/createOrder` answers below. If one changes, the other must
 * too, or the status of the order finds no answer.
 */
const STATUS = '/payment/isPaymentCompleted/O1';
/**
 * The policy number comes back in what the customer reads, such as `/^77 /`, and as
 * `justBoughtDaskInfo` in the order for a home.
 */
const paid = { opResult: true, status: 'PAYMENT_SUCCESS_WITHOUT_MAIL', policyNumber: '77' };
const pending = { opResult: false, status: 'PENDING' };

/**
 * One way to pay, in a single sum, with the total as text: `ways(900)` offers '900'.
 */
const ways = (total: number) => [
  { detailValue: '1', value: 'Peşin', extCode: '2000389', mainDescriptionExtCode: `${total}` },
];
/**
 * What a new pricing answers. `grossPremiumTL` stays 900 whatever the total, so a different price
 * shows only in `paymentCacheId` and in the instalments: `priced(50)` gives 'costs 50' and '50'.
 * Its revision 4 follows the '3' with which `payment` starts.
 */
const priced = (total: number) => ({
  proposalNumber: 'P',
  revisionNumber: 4,
  paymentCacheId: `costs ${total}`,
  grossPremiumTL: 900,
  availableInstallments: ways(total),
});
/**
 * The length of the id goes into the number to tell the cards apart: 'B1' gives 454362******1234
 * and 'B22' gives 454363******1234. The first eight characters of each are a key in the card
 * lookups of `beforeEach`.
 */
const storedCard = (bankAccountId: string) => ({
  bankAccountId,
  cardToken: `token ${bankAccountId}`,
  cardType: 'VISA',
  bankName: 'Banka',
  creditCardHolderName: 'AYŞE',
  cardNumber: `45436${bankAccountId.length}******1234`,
});

/** What the insurer answers. Tests change it while the payment is under way. */
let answers: Record<string, unknown>;
let sent: ReturnType<typeof fakeNetwork>;
let alerts: IAlertEvent[] = [];
// Subscribed once for all tests. The callback looks up the variable `alerts` at each event, so the
// fresh array that `beforeEach` assigns is the one that fills.
subscribe('is:alert', (alert) => alerts.push(alert));

/**
 * Reads `sent` when called, in the order of the requests, so a list taken before a press doesn't
 * grow with it.
 */
const bodies = (path: string) => sent.filter((call) => call.path === path).map(({ body }) => body);
const orders = () => bodies('/payment/createOrder') as Record<string, unknown>[];

/** Lets the screen follow second by second. */
async function pass(seconds: number) {
  // Goes in steps of a second at most, each in its own `act`, so that effects of one step can set
  // the timers of the next. `pass(7)` makes seven steps, `pass(0.1)` a single one of 100 ms.
  for (let left = seconds; left > 0; left -= 1) {
    await act(() => jest.advanceTimersByTimeAsync(Math.min(left, 1) * 1000));
  }
}
/**
 * The name has to follow a colon and end the id or stand before a slash, so 'cvv' doesn't find
 * `cvvContinue`. `getByTestId` throws unless exactly one element matches.
 */
const control = (name: string) => screen.getByTestId(new RegExp(`:${name}(/|$)`));
/**
 * The tenth of a second lets promises and short timers started by the press settle before the next
 * line looks at the screen.
 */
const press = async (name: string) => {
  await fireEvent.press(control(name));
  await pass(0.1);
};
/**
 * Both boxes are needed for a price that isn't zero. Switching between stored and new card clears
 * them, so a test that switches has to call this again.
 */
const accept = async () => {
  await press('privacyCheckBox');
  await press('salesCheckBox');
};
/** With a stored card, until the bank has answered. */
const payByCard = async (card = 0) => {
  // The card comes first, then the contracts, then the button. The seven seconds cover the
  // redirect window, at whose end the order is made, and the first answer about its status.
  await press(`creditCard/${card}`);
  await accept();
  await press('payButton');
  await pass(7);
};
const typeCard = async () => {
  // Needs the card form on the screen: either the customer has no stored cards or the test has
  // switched to a new one. The number starts with 41111111, for which `beforeEach` has a lookup
  // answer.
  await fireEvent.changeText(control('name'), 'Ayşe');
  await fireEvent.changeText(control('surname'), 'Yılmaz');
  await fireEvent.changeText(control('cardNumber'), '4111111111111111');
  await fireEvent.changeText(control('cardExpiry'), '12/2099');
  await pass(0.1);
};

/**
 * An offer as other screens hand it over. The revision is the text '3', which goes out as '03'
 * when the proposal is priced again, and 701 is the code of the product that `beforeEach` sets.
 */
const payment = (title: string, proposalNumber: string, price: number, extCode = 701) =>
  handOver(
    noArea,
    title,
    {
      proposalNumber,
      revisionNumber: '3',
      grossPremiumTl: price,
      paymentCacheId: `costs ${price}`,
      availableInstallments: ways(price),
    },
    { extCode },
  );

const phone = ({ params }: { params: IPaymentRouteParams }) => (
  <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
    <Payment route={{ params }} />
  </SafeAreaInsetsContext>
);

/**
 * Counts on through all tests, since what is known of a payment outlives its screen. A number used
 * twice would bring back the earlier payment.
 */
let lastNumber = 100;

/**
 * Without an argument each call takes the next number, '101' first. A test that wants to come back
 * to a payment passes the number returned here.
 */
async function open(proposalNumber = String(++lastNumber)) {
  const view = await render(phone({ params: payment('Kasko', proposalNumber, 900) }));
  await pass(0.1);
  return { ...view, proposalNumber };
}

const Blank = () => null;
/**
 * `RenewalPolicyInfo` and `BuildingShortInfo` are only places to be at. Both payment routes show
 * the real screen, so the insurance paid first and the home paid next run the same code.
 */
const HousingNavigator = stackOf({
  RenewalPolicyInfo: Blank,
  BuildingShortInfo: Blank,
  PaymentDask: Payment,
  Payment,
});
const HomeNav = stackOf({
  Home: Blank,
  RedirectScreen: Blank,
  HomePayment: Payment,
  HousingNavigator,
});
const App = stackOf({ SideMenu: stackOf({ HomeNav }) });

/** With the screens that a payment leads to. */
async function openFromHome(open: () => void) {
  // The `navigationRef` is attached by this render. `open` therefore runs only afterwards, when
  // `go` and `openOverHome` have a container to act on.
  await render(
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      <NavigationContainer ref={navigationRef}>
        <App />
      </NavigationContainer>
    </SafeAreaInsetsContext>,
  );
  await act(async () => open());
  await pass(0.1);
}

beforeEach(() => {
  // Must come before anything that sets a timer, or that timer would run on the real clock and
  // `pass` could not move it.
  jest.useFakeTimers();
  // Each order in these tests is called O1, so what is remembered of it from one test must go
  // before the next.
  forgetOrder('O1');
  useAuth.getState().login('token', 'renewal');
  // C1 is also the end of `/payment/getSessionToken/C1`, the request that a new card needs.
  useContact.setState({ tckn: '11111111110', externalContactNumber: 'C1' });
  // Starts from the initial product, so that nothing set on it by an earlier test stays.
  const { product } = useInsurance.getInitialState();
  useInsurance.in(noArea).setProduct({ ...product, extCode: 701, name: 'KASKO' });
  // `/payment/getSessionToken/C1` and `/payment/saveNewCard` are left out on purpose: a test that
  // pays with a new card adds them, and one about a failure counts on their absence.
  answers = {
    '/profile/getContactByTckn': {
      tckn: '11111111110',
      externalContactNumber: 'C1',
      gender: { extCode: '1', value: '' },
      vlmProfession: { extCode: '1', value: '' },
      contactBankAccountList: [storedCard('B1'), storedCard('B22')],
    },
    '/login/saveDevice': {},
    '/login/updateDeviceLoginStatus': {},
    '/userpoint/getCustomerLoyaltyPoints': {
      data: { transactionId: 'POINTS', loyaltyPointsToBeUsed: 5000 },
    },
    '/proposal/updateProposal': priced(900),
    '/payment/createOrder': { orderId: 'O1', formId: 'F1' },
    '/payment/redirectTo3ds/F1': '<p>Banka</p>',
    [STATUS]: pending,
  };
  // The first eight characters of the two stored numbers and of the typed one, masks included.
  // `true` lets these cards pay in instalments.
  for (const start of ['454362**', '454363**', '41111111']) {
    answers[`/payment/card-is-contracted-or-not/${start}`] = true;
  }
  // Gets the object itself. Tests must add, change or delete its keys, since assigning a new
  // object to `answers` later would not reach the network.
  sent = fakeNetwork(answers);
  alerts = [];
});

test('pressed twice, the button orders once, and the customer is told how it ended', async () => {
  await open();
  await press('creditCard/0');
  await accept();
  await press('payButton');
  await press('payButton');
  await pass(6);
  // The order exists by now and is still PENDING. The first two presses fell into the redirect,
  // this one into the payment, and together they must make one order.
  await press('payButton');
  answers[STATUS] = paid;
  await pass(3);
  expect(orders()).toEqual([
    expect.objectContaining({ bankAccountId: 'B1', installment: '1', paymentCacheId: 'costs 900' }),
  ]);
  expect(alerts).toEqual([expect.objectContaining({ type: 'success', productTypeExtCode: '701' })]);
});

test('who comes back to a payment under way finds his bank again, and no second order', async () => {
  const { unmount, proposalNumber } = await open();
  await payByCard();
  // Takes away the screen and its state, but not the progress of the payment, which is kept
  // outside it.
  await unmount();

  await open(proposalNumber);
  expect(screen.getByLabelText('Banka')).toBeOnTheScreen();
  // Another card and fresh consent change nothing while the first order is open.
  await press('creditCard/1');
  await accept();
  expect(control('payButton')).toBeDisabled();

  answers[STATUS] = paid;
  await pass(3);
  expect(screen.queryByLabelText('Banka')).not.toBeOnTheScreen();
  expect(control('payButton')).toBeDisabled();
  expect([orders().length, alerts.length]).toEqual([1, 1]);
});

test('who loses his connection at his bank hears that he may have paid, and nothing else', async () => {
  await open();
  await payByCard();
  expect(screen.getByLabelText('Banka')).toBeOnTheScreen();
  // With its key gone the status request fails instead of answering PENDING. The order may still
  // have gone through, which is why the message says so.
  delete answers[STATUS];
  await pass(7);
  expect(screen.queryByLabelText('Banka')).not.toBeOnTheScreen();
  expect(alerts).toMatchObject([{ message: expect.stringContaining('gerçekleşmiş olabilir') }]);

  // The press asks about the order already made: its status is now paid, and the count of orders
  // stays at one.
  answers[STATUS] = paid;
  await press('payButton');
  await pass(6);
  expect(alerts).toMatchObject([{}, { type: 'success', message: expect.stringMatching(/^77 /) }]);
  expect(orders()).toHaveLength(1);
});

test('whoever opens the screen for something else pays that', async () => {
  const { rerender } = await open();
  await press('creditCard/0');
  // Set before the rerender, so that the first pricing of the new offer already finds 50.
  answers['/proposal/updateProposal'] = priced(50);
  await rerender(phone({ params: payment('Konut', '7', 50) }));
  await pass(0.1);
  expect(screen.getByText('50 ₺')).toBeOnTheScreen();
  await payByCard(1);
  // `toMatchObject` also compares the length of an array, so this shows that the first offer, 900,
  // was never priced again.
  expect(bodies('/proposal/updateProposal')).toMatchObject([{ proposalNumber: '7' }]);
  expect(orders()).toMatchObject([{ bankAccountId: 'B22', paymentCacheId: 'costs 50' }]);
});

test.each(['privacyCheckBox', 'salesCheckBox'])(
  'who has accepted nothing but "%s" cannot pay',
  async (contract) => {
    await open();
    await press('creditCard/0');
    await press(contract);
    expect(control('payButton')).toBeDisabled();
  },
);

test('the next customer cannot pay what the last one has left open', async () => {
  await open();
  await press('creditCard/0');
  await accept();
  expect(control('payButton')).toBeEnabled();
  // The new login has another session number than the bill, so the accepted contracts and the
  // chosen card no longer count.
  await act(async () => {
    useAuth.getState().logout();
    useAuth.getState().login('token of another', '');
  });
  expect(control('payButton')).toBeDisabled();
});

test('the cards of a customer who has signed out do not come to the next one', async () => {
  const { '/profile/getContactByTckn': contact } = answers;
  // Replaced as soon as the promise below is made, for its executor runs at once. Calling it later
  // sends the old customer's answer when the new one is already signed in.
  let answer = () => {};
  answers['/profile/getContactByTckn'] = new Promise((resolve) => {
    answer = () => resolve(contact);
  });
  await open();
  await act(async () => {
    useAuth.getState().logout();
    useAuth.getState().login('token of another', '');
    useContact.setState({ tckn: '22222222220' });
  });
  answer();
  await pass(1);
  expect(useContact.getState()).toMatchObject({ tckn: '22222222220', contactBankAccountList: [] });
});

// The offer starts at revision 3, and the answers make it 4, 5 and 6. The requests therefore name
// 03, 04 and 05, each the result of the one before, and an order carries the revision just
// answered.
test('each try names the revision that the one before has made of the proposal', async () => {
  const pay = async (total: number, revisionNumber: number) => {
    answers['/proposal/updateProposal'] = { ...priced(total), revisionNumber };
    await press('payButton');
    await pass(7);
  };
  answers[STATUS] = { opResult: false, status: 'BANK_FAIL' };
  await open();
  await press('creditCard/0');
  await accept();
  await pay(950, 4);
  // The price rose from 900 to 950 in this try, so nothing is ordered until the customer presses
  // again at the price he now sees.
  expect(orders()).toEqual([]);
  await pay(950, 5);
  await pay(950, 6);
  const named = (bodies('/proposal/updateProposal') as Record<string, unknown>[]).map(
    ({ revisionNumber }) => revisionNumber,
  );
  expect(named).toEqual(['03', '04', '05']);
  expect(orders()).toMatchObject([{ revisionNumber: 5 }, { revisionNumber: 6 }]);
});

test.each([true, false])(
  'a new card can pay in place of the stored ones; that it may be stored: %s',
  async (saved) => {
    answers['/payment/getSessionToken/C1'] = { walletToken: 'W1', nonce: 'nonce' };
    answers['/payment/saveNewCard'] = { bankAccountId: 'NEW', cardToken: 'T' };
    answers[STATUS] = { opResult: false, status: 'CVV_FAILED' };
    // In the order they must happen: the order names the `bankAccountId` that storing the card
    // returns, and the revision that pricing returns.
    const paths = ['/payment/saveNewCard', '/proposal/updateProposal', '/payment/createOrder'];
    const steps = () => sent.map(({ path }) => path).filter((path) => paths.includes(path));
    const pay = async () => {
      await press('payButton');
      await pass(10);
    };
    await open();
    await accept();
    expect(control('payButton')).toBeDisabled();
    await fireEvent.press(screen.getByText('Yeni Kart İle Öde'));
    // Switching to the new card has cleared the contracts accepted above.
    await accept();
    await pay();
    // An empty form stops before any of the three requests. The warning is the only result.
    expect(steps()).toEqual([]);
    expect(alerts).toMatchObject([{ message: 'Lütfen kart bilgilerinizi eksiksiz giriniz.' }]);

    // The consent starts unticked, so only the `true` case presses it. The card is sent in both
    // cases, with `saved` telling whether it may be kept.
    if (saved) await press('saveCard');
    await typeCard();
    await pay();
    expect(steps()).toEqual(paths);
    expect(bodies('/payment/saveNewCard')).toMatchObject([{ saved }]);
    expect(orders()).toMatchObject([{ bankAccountId: 'NEW' }]);
    expect(
      screen.getByText('**** 1111 numaralı kartınızın CVV numarasını yazınız.'),
    ).toBeOnTheScreen();
  },
);

test('a card that pays for a relative is stored for nobody', async () => {
  // The person looked up differs from the customer signed in, C3 against C1. The form still takes
  // a card, but the consent to store it isn't offered.
  useLookedUp.in(noArea).changePerson({ tckn: '33333333330', externalContactNumber: 'C3' });
  await open();
  await fireEvent.press(screen.getByText('Yeni Kart İle Öde'));
  expect(control('cardNumber')).toBeOnTheScreen();
  expect(screen.queryByTestId(/:saveCard/)).toBeNull();
});

test('a new card that could not be enciphered gets another chance with each press', async () => {
  const { '/profile/getContactByTckn': contact } = answers;
  // `Object` only gives the unknown answer a type that can be spread. With no stored cards the
  // form is there from the start, without a switch.
  answers['/profile/getContactByTckn'] = { ...Object(contact), contactBankAccountList: [] };
  answers['/payment/saveNewCard'] = { bankAccountId: 'NEW', cardToken: 'T' };
  await open();
  await accept();
  await typeCard();
  await press('payButton');
  await pass(6);
  expect(alerts.at(-1)?.message).toMatch(/^Kart bilgileriniz doğrulanamadı/);

  // The first try failed for want of this answer. A press prepares the card anew, so the second
  // one gets through without anything typed again.
  answers['/payment/getSessionToken/C1'] = { walletToken: 'W1', nonce: 'nonce' };
  await press('payButton');
  await pass(10);
  expect(orders()).toMatchObject([{ bankAccountId: 'NEW' }]);
});

describe('the earthquake insurance that a home needs first', () => {
  const home = payment('Konut Sigortası', 'H1', 4870, 732);
  const dask: IPaymentRouteParams = {
    ...payment('DASK Sigortası', '', 1080, 800),
    requestData: {
      paymentCacheId: 'dask',
      earthQuakeModelDto: { uavtCode: 'U1' },
      fromHousing: true,
    },
    pricing: { by: 'dask', request: daskRequest },
    // What began as a renewal is a purchase by then, which may have campaigns.
    next: { ...home, summary: { ...home.summary, type: 'renewal' } },
  };

  beforeEach(async () => {
    // The tests of this group pay the same insurance, so one would find it already paid by the one
    // before.
    usePaymentProgress.getState().setPayments({});
    // U1 is the code in `dask.requestData` as well. The flag and the renewal text set here are
    // what the payment has to clear.
    useHousingStore.setIn(noArea, ({ residanceCalculatePremium }) => ({
      residanceCalculatePremium: {
        ...residanceCalculatePremium,
        uavtCode: 'U1',
        daskRenewalInfo: '9/1/0/false',
      },
      daskRequired: true,
    }));
    answers[STATUS] = paid;
    // Puts `RenewalPolicyInfo` beneath the payment, so that there is an offer to go back to.
    await openFromHome(() => go('HousingNavigator'));
    await act(async () => go('HousingNavigator', { screen: 'PaymentDask', params: dask }));
    await pass(0.1);
    await payByCard();
    expect(screen.getByText('DASK Sigortası Ödemeniz Tamamlandı!')).toBeOnTheScreen();
    // The purchase goes on with the home, so success shows in a window of its own and not as an
    // alert.
    expect(alerts).toEqual([]);

    // A press is over when what it does is.
    await act(() =>
      Promise.all([fireEvent.press(control('daskContinue')), jest.advanceTimersByTimeAsync(3000)]),
    );
    await pass(0.1);
  });

  test('leads on to the payment of the home', async () => {
    for (const text of ['Konut Sigortası', 'Teklif No: H1', '4870 ₺', /77 no’lu poliçeniz/]) {
      expect(screen.getByText(text)).toBeOnTheScreen();
    }
    // Only the home is priced through this request. The earthquake insurance was ordered with its
    // own `paymentCacheId`, 'dask'.
    answers['/proposal/updateProposal'] = priced(4870);
    await payByCard();
    expect(orders()).toMatchObject([
      { paymentCacheId: 'dask', earthQuakeModelDto: { uavtCode: 'U1' } },
      { paymentCacheId: 'costs 4870', justBoughtDask: true, justBoughtDaskInfo: '77' },
    ]);
    expect(bodies('/policy/campaigns')).toMatchObject([{ policyType: '732' }]);
    expect(alerts).toMatchObject([{ type: 'success', productTypeExtCode: '732' }]);
  });

  test('is not asked for again of who goes back to his offer', async () => {
    // One step back from the home's payment reaches the offer, so the payment already made doesn't
    // lie in between.
    await act(async () => goBack());
    expect(navigationRef.getCurrentRoute()?.name).toBe('RenewalPolicyInfo');
    const { daskRequired, residanceCalculatePremium } = useHousingStore.in(noArea);
    expect([daskRequired, residanceCalculatePremium.daskRenewalInfo]).toEqual([false, '']);
  });

  test('is known to be paid where its payment opens once more', async () => {
    // Only the `paymentCacheId` is new. The insurance for U1 must still be recognised as paid.
    const requestData = { ...dask.requestData, paymentCacheId: 'another' };
    const params = { ...dask, requestData };
    await act(async () => go('HousingNavigator', { screen: 'PaymentDask', params }));
    await pass(0.1);
    expect(screen.getByText('DASK Sigortası Ödemeniz Tamamlandı!')).toBeOnTheScreen();
  });
});

test('whoever has stored cards is asked for one of them before the contracts', async () => {
  await open();
  // Neither card nor contracts are given, and the hint names just the first thing lacking. Once a
  // card is chosen, the same press asks for the contracts.
  await press('payButton');
  expect(screen.getByRole('alert')).toHaveTextContent('Lütfen bir kart seçiniz.');
  await press('creditCard/0');
  await press('payButton');
  expect(screen.getByRole('alert')).toHaveTextContent('Devam etmek için lütfen onaylayınız.');
});

test('who has agreed to instalments hears that his card cannot pay them', async () => {
  // An empty contact has no stored cards, so the form is open at once.
  answers['/profile/getContactByTckn'] = {};
  answers['/payment/card-is-contracted-or-not/41111111'] = false;
  const twelve = { detailValue: '12', value: '12 Taksit', extCode: '2' };
  // Twelve instalments are the only way offered, and the lookup above says that the card can't pay
  // in instalments, so no payable option remains.
  const availableInstallments = [{ ...twelve, mainDescriptionExtCode: null }];
  await render(phone({ params: { ...payment('Dravo', '99', 300, 463), availableInstallments } }));
  await pass(0.1);
  await typeCard();
  await accept();
  expect(screen.getByText(/taksitli ödeme yapılamamaktadır/)).toBeVisible();
  expect(control('payButton')).toBeDisabled();
});

test('nothing comes between a customer and his keys when his card could not be looked up', async () => {
  // Changes the contact inside `answers` in place, so no new object has to be assigned.
  Object.assign(answers['/profile/getContactByTckn'] ?? {}, { contactBankAccountList: [] });
  delete answers['/payment/card-is-contracted-or-not/41111111'];
  await open();
  await typeCard();
  await pass(1);
  expect(alerts).toEqual([]);
  expect(control('paymentType')).toBeEnabled();
});

test('whoever gets the insurance of his pet as a gift comes home and is told', async () => {
  Object.assign(answers, {
    '/paw/validateLumvoCreditCardHolderName': { creditCardHolderInfoIsMatched: true },
    '/paw/isSorvaCard': true,
    '/paw/giftPayment': { policyNumber: '77', email: 'a@b.com' },
    '/payment/getSessionToken/C1': { walletToken: 'W1', nonce: 'nonce' },
  });
  const params = { ...payment('Lumvo', 'PET', 300, 255), petCard: { isGift: true } };
  await openFromHome(() => openOverHome('HomePayment', params));
  // A gift shows no price, though the offer still carries 300.
  expect(screen.queryByText('300 ₺')).toBeNull();
  await typeCard();
  await accept();
  // Typing and accepting lead nowhere by themselves. Only the press goes home, and a second is
  // enough because a gift has no redirect window.
  expect(navigationRef.getCurrentRoute()?.name).toBe('HomePayment');
  await press('payButton');
  await pass(1);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
  expect(alerts).toMatchObject([
    { type: 'success', message: expect.stringContaining('77 numaralı poliçeniz') },
  ]);
});

describe('points', () => {
  const spend = async (points: string) => {
    await fireEvent.changeText(control('pointsInput'), points);
    await press('usePoints');
  };

  test('that pay for everything need no card, not even a half typed one', async () => {
    await open();
    // Leaves the stored cards for an empty form, which would stop any payment that isn't free.
    await press('cardMode');
    answers['/proposal/updateProposal'] = priced(0);
    answers['/payment/createFreePolicy'] = paid;
    await spend('900');
    expect(screen.getByText('0 ₺')).toBeOnTheScreen();
    // A total of zero skips the redirect window, so one second is enough. The 900 points go out as
    // '900.00' with their transaction, to a request that makes no order.
    await press('payButton');
    await pass(1);
    expect(bodies('/payment/createFreePolicy')).toEqual([
      expect.objectContaining({ moneyPointAmount: '900.00', moneyPointTransactionId: 'POINTS' }),
    ]);
    expect([bodies('/payment/saveNewCard'), orders()]).toEqual([[], []]);
    expect(alerts).toHaveLength(1);
  });

  test('that depend on an unknown profession are not said to be none', async () => {
    const path = '/profile/getContactByTckn';
    answers[path] = { ...Object(answers[path]), vlmProfession: null };
    // The points exist, but the missing profession keeps the screen from naming any sum.
    const loyaltyPointDetails = [{ pointTypeName: 'vsPoint', loyaltyPoints: 1640 }];
    answers['/userpoint/getCustomerLoyaltyDetailPoints/'] = { data: { loyaltyPointDetails } };
    await open();
    expect(screen.getByText(/Kayıtlarımızda mesleğiniz bulunmadığı/)).toBeOnTheScreen();
    expect(screen.queryByText(/Mevcut Puan/)).not.toBeOnTheScreen();
  });

  test('that could not be asked for are not said to be none, and can be asked for again', async () => {
    const path = '/userpoint/getCustomerLoyaltyPoints';
    const known = answers[path];
    delete answers[path];
    await open();
    expect(screen.queryByText(/Mevcut Puan: 0/)).not.toBeOnTheScreen();
    answers[path] = known;
    // Asks once more on the same screen. The transaction that comes with the points must reach the
    // order.
    await press('again');
    expect(screen.getByText(/Mevcut Puan: 5000/)).toBeOnTheScreen();
    answers['/proposal/updateProposal'] = priced(800);
    await spend('100');
    await payByCard();
    expect(orders()).toMatchObject([{ moneyPointTransactionId: 'POINTS' }]);
  });

  test('that could not be taken off the price are not spent', async () => {
    await open();
    // Taking the points off means pricing the proposal again. When that fails the price stays 900,
    // and the later order must carry no points.
    delete answers['/proposal/updateProposal'];
    await spend('100');
    expect(screen.getByText('900 ₺')).toBeOnTheScreen();
    answers['/proposal/updateProposal'] = priced(900);
    await payByCard();
    expect(orders()).toMatchObject([{ moneyPointAmount: 0 }]);
  });

  test('of an abandoned payment are not spent in the next one', async () => {
    const { unmount } = await open();
    answers['/proposal/updateProposal'] = priced(800);
    await spend('100');
    expect(screen.getByText('800 ₺')).toBeOnTheScreen();
    // Points are taken off here but never paid with. The next screen must start at 900 and name an
    // amount of 0, both in pricing and in the order.
    await unmount();

    answers['/proposal/updateProposal'] = priced(900);
    await open();
    await payByCard();
    expect(bodies('/proposal/updateProposal').at(-1)).toMatchObject({ moneyPointAmount: 0 });
    expect(orders()).toMatchObject([{ moneyPointAmount: 0, paymentCacheId: 'costs 900' }]);
  });
});

test('a CVV goes to the bank with the card that it was asked for, and with no other', async () => {
  answers[STATUS] = { opResult: false, status: 'CVV_FAILED' };
  await open();
  await payByCard();
  await fireEvent.changeText(control('cvv'), '123');
  answers[STATUS] = { opResult: false, status: 'BANK_FAIL', resultMessage: 'Limit yetersiz' };
  await press('cvvContinue');
  await pass(7);
  expect(alerts).toMatchObject([{ title: 'Uyarı', message: 'Limit yetersiz' }]);

  // The same card keeps its CVV for another try, so the third order carries 123 again. Choosing
  // the other card drops it, and the fourth goes out with an empty one.
  await press('payButton');
  await pass(7);
  await press('creditCard/1');
  await press('payButton');
  await pass(7);
  const charged = orders().map((order) => [order.bankAccountId, order.cvv]);
  expect(charged).toEqual([
    ['B1', ''],
    ['B1', '123'],
    ['B1', '123'],
    ['B22', ''],
  ]);
});
