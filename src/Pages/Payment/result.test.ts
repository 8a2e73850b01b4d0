/*
 * Runs payment outcomes through `leadOn` and checks what follows: alerts, reports to the call
 * operator, analytics events, the way home, the reloaded policies and the request to rate the app.
 * `end` opens a bill from the shared `payment`, changed where a test needs it, and passes it on
 * with its opening price. What happens is collected in `alerts`, the mocked `consoleLine` and
 * `sent`, which start empty for each test. Timers are faked, so a test must advance the clock
 * before it looks at anything that waits.
 */
import { type IAlertEvent, subscribe } from '../../controllers/eventBus';
import { announceHome } from '../../journeys/homeArrival';
import { untilFree } from '../../journeys/untilFree';
import { goHome } from '../../navigation';
import type { IPaymentRouteParams } from '../../navigation/routes/payment';
import { handOver } from '../../Purchase/handOver';
import { consoleLine } from '../../platform/consoleLine';
import { products } from '../../products';
import type { IPaymentStatusResult } from '../../services/payment';
import {
  useAuth,
  useBrandCampaingLegalCheckbox,
  useInsurance,
  useLookedUp,
  usePolicies,
} from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { samplePolicy } from '../../testing/sampleAnswers';
import { openBill } from './bill';
import { createHousingPayment } from './housingAfterDask';
import type { Outcome } from './orderEnd';
import { openingPrice } from './price';
import { leadOn } from './result';

jest.mock('../../navigation', () => ({
  go: jest.fn(),
  goHome: jest.fn(),
}));
jest.mock('../../platform/consoleLine', () => ({ consoleLine: jest.fn() }));

const REPORT = '/callOperator/updateCallOperatorProposalStatus';

let alerts: IAlertEvent[] = [];
// Subscribed once for all tests. The listener looks up the variable at each alert, so it fills the
// fresh array that `beforeEach` assigns.
subscribe('is:alert', (alert) => alerts.push(alert));

/**
 * The mocked calls have the form service, name, parameters; the names come out in the order of
 * logging.
 */
const events = () =>
  jest
    .mocked(consoleLine)
    .mock.calls.filter(([service]) => service === 'analytics')
    .map(([, name]) => name);

const payment = handOver(
  noArea,
  'Seyahat',
  { proposalNumber: 'P1', grossPremiumTl: 900, paymentCacheId: 'K1' },
  products.travel,
);

/**
 * Returns while the way home and the reload are still pending, because `leadOn` does not wait for
 * them.
 */
function end(outcome: Outcome, change: Partial<IPaymentRouteParams> = {}) {
  const bill = openBill(noArea, { ...payment, ...change });
  leadOn(bill, openingPrice(bill), outcome);
  return bill;
}

/**
 * Called without arguments it gives a success that lacks a status, the case in which the wording
 * depends on the type of the bill.
 */
const success = (status?: string, email?: string): Outcome => {
  const answer: IPaymentStatusResult = { opResult: true, status, policyNumber: '77' };
  return { end: 'success', answer: { ...answer, paymentEmailDto: { email } } };
};

let sent: ReturnType<typeof fakeNetwork>;
/**
 * A function, since `sent` is replaced before each test and requests arrive late.
 */
const told = () => sent.filter(({ path }) => path === REPORT).map(({ body }) => body);

beforeAll(announceHome);

// Until he is home, a payment keeps links and notifications waiting.
afterEach(() => jest.runOnlyPendingTimersAsync());

beforeEach(() => {
  jest.useFakeTimers();
  // Clears the recorded calls but leaves the modules mocked.
  jest.clearAllMocks();
  alerts = [];
  useAuth.getState().login('token', '');
  const { product } = useInsurance.getInitialState();
  // The success alert is expected to carry this code as a text, '710'.
  useInsurance.in(noArea).setProduct({ ...product, extCode: 710, name: 'SEYAHAT' });
  sent = fakeNetwork({
    [REPORT]: {},
    '/policy/getActivePolicies': {
      activePoliciesMap: { TRAVEL: [samplePolicy({ policyNumber: '77' })] },
    },
  });
});

const notCompleted = 'Poliçe ödeme işlemi tamamlanamadı. Lütfen tekrar deneyiniz.';
const created = '77 numaralı poliçeniz başarıyla oluşturulmuştur.';

// Each row holds a name, the outcome, the expected message and the statuses expected at the call
// operator, in their order. An empty list means that nothing may be reported, as where no new
// payment was taken.
test.each<[string, Outcome, string, string[]]>([
  [
    'a policy',
    success('PAYMENT_SUCCESS', 'a@b.com'),
    `${created} Ödeme detayları a@b.com adresine gönderilmiştir`,
    ['BANK_SUCCESS', 'POLICY_CREATED_SUCCESSFULLY'],
  ],
  [
    'a policy without an e-mail',
    success('PAYMENT_SUCCESS_WITHOUT_MAIL'),
    `${created} Poliçenizi poliçelerim menüsünden görüntüleyebilirsiniz`,
    ['BANK_SUCCESS', 'POLICY_CREATED_SUCCESSFULLY'],
  ],
  [
    'a policy whose e-mail is not known',
    success('PAYMENT_SUCCESS'),
    `${created} Poliçenizi poliçelerim menüsünden görüntüleyebilirsiniz`,
    ['BANK_SUCCESS', 'POLICY_CREATED_SUCCESSFULLY'],
  ],
  ['a new kind of success', success('NEW'), '77', ['BANK_SUCCESS']],
  [
    'a success without a word',
    success(),
    `${created} Poliçenizi poliçelerim menüsünden görüntüleyebilirsiniz`,
    ['BANK_SUCCESS'],
  ],
  [
    'a refusal of the bank',
    { end: 'failure', message: 'Limit yetersiz' },
    'Limit yetersiz',
    ['BANK_FAIL'],
  ],
  ['a refusal without a word', { end: 'failure', message: undefined }, notCompleted, ['BANK_FAIL']],
  ['silence of the bank', { end: 'timeout' }, notCompleted, ['BANK_FAIL']],
  [
    'silence of the insurer',
    { end: 'unheard' },
    expect.stringMatching(/ödemeniz gerçekleşmiş olabilir.*tekrar “Ödeme Yap” butonuna/),
    ['BANK_FAIL'],
  ],
  [
    'a free order of which nothing is found',
    { end: 'nothingFound' },
    expect.stringMatching(/poliçe bulunamadı.* yeni bir ödeme alınmadı.*tekrar “Ödeme Yap”/),
    [],
  ],
  [
    'another policy that was paid before',
    { end: 'earlierSuccess', answer: { opResult: true, policyNumber: '77' } },
    expect.stringMatching(/^77 numaralı poliçeniz önceki ödemenizle .* yeni bir ödeme alınmadı/),
    [],
  ],
])('%s is told to the customer and to the call operator', async (_, outcome, message, statuses) => {
  end(outcome, { smsId: 'S1' });
  // Moves no time, but lets the requests that have begun reach `sent`.
  await jest.advanceTimersByTimeAsync(0);
  // Compares the whole list, so a second alert for the same outcome would fail too.
  expect(alerts).toEqual([expect.objectContaining({ message })]);
  expect(told()).toEqual(statuses.map((status) => ({ smsId: 'S1', status })));
});

test('whose session has ended hears that he may have paid all the same', () => {
  // The bill must be opened before the sign-out: only then does it belong to a session that is
  // over when the outcome arrives.
  const bill = openBill(noArea, payment);
  useAuth.getState().logout();
  leadOn(bill, openingPrice(bill), { end: 'unheard' });
  expect(alerts).toMatchObject([
    { isLasting: true, message: expect.stringMatching(/^Oturum .* gerçekleşmiş olabilir/) },
  ]);
});

test('after a purchase the customer finds himself at home, with his new policy', async () => {
  end(success('PAYMENT_SUCCESS'));
  expect(alerts).toMatchObject([{ type: 'success', productTypeExtCode: '710' }]);
  expect(useBrandCampaingLegalCheckbox.getState().logoutPaymentPopupClosed).toBe(false);
  // Two events of one name: the first comes from `logInPurchase`, the second from `logPurchase`.
  expect(events()).toEqual(['purchase', 'purchase']);
  const opened = jest.fn();
  untilFree().then(opened);
  // After 900 ms the payment still holds back whatever waits for `untilFree`. At 1000 ms it lets
  // go, and the customer is led home.
  await jest.advanceTimersByTimeAsync(900);
  expect(opened).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(100);
  expect(goHome).toHaveBeenCalledTimes(1);
  expect(usePolicies.getState().activePolicies.TRAVEL).toHaveLength(1);

  const isAsked = () => sent.some(({ path }) => path.startsWith('/app-rate-prompts'));
  // Far beyond the ten seconds before a rating, yet nothing is asked while the message counts as
  // open. Once it is closed, the next look follows within 500 ms, so one more second is enough.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(isAsked()).toBe(false);
  useBrandCampaingLegalCheckbox.getState().setLogoutPaymentPopupClosed(true);
  await jest.advanceTimersByTimeAsync(1000);
  expect(isAsked()).toBe(true);
});

test('who has bought for a relative keeps his own policies', async () => {
  // The middle part of the token names the customer himself, while the person looked up is the
  // relative. The reload has to ask with the number from the token.
  const claims = btoa(JSON.stringify({ tckn: '11111111110' }));
  useAuth.getState().login(`head.${claims}.signature`, '');
  useLookedUp.in(noArea).changePerson({ tckn: '33333333330' });
  end(success('PAYMENT_SUCCESS'));
  await jest.advanceTimersByTimeAsync(1000);
  expect(sent.find(({ path }) => path === '/policy/getActivePolicies')?.body).toEqual({
    nationalId: '11111111110',
  });
});

test('a visitor has no policies to reload, and is not asked to rate the app', async () => {
  useAuth.getState().logout();
  end(success('PAYMENT_SUCCESS'));
  await jest.advanceTimersByTimeAsync(20_000);
  // Compares all requests, so a report to the call operator would fail here as well.
  expect(sent).toEqual([]);
});

test('a purchase is counted as what it is, whatever the customer has begun over it', () => {
  const { product } = useInsurance.getInitialState();
  const purchase = { name: 'Purchase' };
  // The purchase has an area of its own, and `noArea` still holds SEYAHAT from `beforeEach`.
  // Reading the product from the wrong area would therefore log another name.
  useInsurance.in(purchase).setProduct({ ...product, extCode: 255, name: 'LUMVO' });
  const bill = openBill(purchase, payment);
  leadOn(bill, openingPrice(bill), success('PAYMENT_SUCCESS'));
  expect(jest.mocked(consoleLine)).toHaveBeenCalledWith('analytics', 'purchase', {
    policy_name: 'lumvo',
  });
});

test('a paid debt is no purchase', () => {
  end(success('DEBT_PAYMENT_SUCCESS'), { summary: { ...payment.summary, type: 'debt' } });
  // The complete list: `logPurchase` is left out for a debt, so no 'purchase' follows the event of
  // the bill.
  expect(events()).toEqual(['bill_payment_completed']);
  expect(alerts).toMatchObject([{ message: 'Taksit ödemeniz başarıyla tamamlanmıştır' }]);
});

describe('after the earthquake insurance of a home', () => {
  const home: IPaymentRouteParams = { ...payment, requestData: { proposalNumber: 'H1' } };

  test('there is no way home yet', async () => {
    end(success('PAYMENT_SUCCESS'), { next: home });
    // Well past the second after which the customer would be led home, so `goHome` is not merely
    // late.
    await jest.advanceTimersByTimeAsync(20_000);
    expect(alerts).toEqual([]);
    expect(events()).toEqual(['purchase']);
    expect(goHome).not.toHaveBeenCalled();
  });

  test('its payment opens in place of the one before', async () => {
    const dispatch = jest.fn();
    createHousingPayment(openBill(noArea, payment), home, '77', { dispatch });
    await jest.advanceTimersByTimeAsync(2500);

    // What is dispatched is a function of the navigation state rather than a plain action, so the
    // test calls it with routes of its own.
    const open = dispatch.mock.lastCall[0];
    const routes = [{ name: 'BuildingShortInfo' }, { name: 'PaymentDask' }];
    const requestData = {
      proposalNumber: 'H1',
      justBoughtDask: true,
      justBoughtDaskInfo: '77',
    };
    // Both earlier routes are gone, so there is no going back to the paid form. The proposal
    // number stays, next to the two fields about the policy just bought.
    expect(open({ routes }).payload).toMatchObject({
      index: 0,
      routes: [{ name: 'Payment', params: { ...home, requestData } }],
    });
  });
});
