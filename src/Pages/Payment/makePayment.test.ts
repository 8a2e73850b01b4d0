/*
 * Runs makePayment against a fake network and a fake clock, and checks the requests sent and the
 * outcome, above all that one purchase does not lead to two orders. A test opens a bill, starts a
 * payment, lets time pass and changes `answers` on the way, which the network looks up as requests
 * come in. Setup before the tests renews the answers, the list of requests and the alerts, forgets
 * order O1 and signs customer C1 in. The counter of proposals runs on, so bills of different tests
 * do not meet.
 */
import { type IAlertEvent, subscribe } from '../../controllers/eventBus';
import type { IPaymentRouteParams } from '../../navigation/routes/payment';
import { handOver } from '../../Purchase/handOver';
import { reloadPolicies } from '../../services/sessionStart';
import { type IInstallmentOption, useAuth, useContact } from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { samplePolicy } from '../../testing/sampleAnswers';
import { forgetOrder } from './bankOrders';
import { type Bill, openBill } from './bill';
import { type Attempt, makePayment } from './makePayment';
import type { OrderCard } from './orderRequest';
import { openingPrice, withOption } from './price';
import { progressOf } from './progress';

/**
 * The order number in the answers is O1 for all tests, so this one path tells how an order stands,
 * also when a test makes two of them.
 */
const STATUS = '/payment/isPaymentCompleted/O1';
const pending = { opResult: false, status: 'PENDING' };
const paid = { opResult: true, status: 'PAYMENT_SUCCESS', policyNumber: '77' };

/** What the insurer answers. Tests change it while the payment is under way. */
let answers: Record<string, unknown>;
let sent: ReturnType<typeof fakeNetwork>;

let alerts: IAlertEvent[] = [];
// Subscribed once for all tests. The callback looks `alerts` up when it is called, so the setup
// may put a new array there.
subscribe('is:alert', (alert) => alerts.push(alert));

/**
 * Reads `sent` at the time of the call, so it has to be called after the payment has done its
 * work.
 */
const bodies = (path: string) => sent.filter((call) => call.path === path).map(({ body }) => body);
const orders = () => bodies('/payment/createOrder');

/**
 * The totals differ, 900 at once and 950 in six instalments, so a mix-up of the options would
 * show.
 */
const options: [IInstallmentOption, IInstallmentOption] = [
  { detailValue: '1', value: 'Peşin', extCode: '2000389', mainDescriptionExtCode: '900.0' },
  { detailValue: '6', value: '6 Taksit', extCode: '2000394', mainDescriptionExtCode: '950.0' },
];

/**
 * Revision and cache id differ from the 3 and K1 with which bills are opened. An order that names
 * 4 and K2 has therefore used this answer.
 */
const update = {
  proposalNumber: 'P1',
  revisionNumber: '4',
  paymentCacheId: 'K2',
  grossPremiumTL: 900,
  availableInstallments: options,
};

const visa: OrderCard = {
  bankAccountId: 'B1',
  cardToken: 'T1',
  cardType: 'VISA',
  bankName: 'Banka',
  cardNumber: '454360******1234',
};

/**
 * Customers differ in token and contact number, while the identity number is the same for all.
 */
function signIn(externalContactNumber: string) {
  useAuth.getState().login(`token of ${externalContactNumber}`, '');
  useContact.setState({ tckn: '11111111110', externalContactNumber });
}

/**
 * Not set back between tests: payments are remembered by proposal, and a number used again could
 * meet the payment of an earlier test.
 */
let lastNumber = 0;

function open(extCode = 701, params: Partial<IPaymentRouteParams> = {}): Bill {
  lastNumber += 1;
  const payment = handOver(
    noArea,
    'Kasko',
    {
      proposalNumber: `P${lastNumber}`,
      revisionNumber: '3',
      grossPremiumTl: 900,
      paymentCacheId: 'K1',
      availableInstallments: options,
    },
    { extCode },
  );
  // Given parameters replace whole fields. Who wants to change one entry of requestData has to
  // spread the old requestData himself.
  return openBill(noArea, { ...payment, ...params });
}

const attempt = (bill: Bill, card: Attempt['card'] = visa): Attempt => ({
  price: openingPrice(bill),
  pointsTransaction: null,
  card,
});

/** Pays, and lets the time pass until the payment has ended or the time is over. */
async function pay(bill: Bill, given = attempt(bill), seconds = 60) {
  // The payment must not be awaited before the clock has moved, because its pauses end by fake
  // timers. The full time passes even if the payment ends early, and a payment that has not ended
  // by then leaves the test waiting.
  const payment = makePayment(bill, given);
  await jest.advanceTimersByTimeAsync(seconds * 1000);
  return payment;
}

beforeEach(() => {
  jest.useFakeTimers();
  alerts = [];
  forgetOrder('O1');
  signIn('C1');
  answers = {
    '/proposal/updateProposal': update,
    '/payment/createOrder': { orderId: 'O1', formId: 'F1' },
    '/payment/redirectTo3ds/F1': '<p>Banka</p>',
    [STATUS]: paid,
  };
  // The network gets the object itself and not a snapshot, so tests must change entries of
  // `answers` instead of assigning a new object.
  sent = fakeNetwork(answers);
});

describe('the order', () => {
  test('holds the price, the instalments and the card that the customer sees', async () => {
    const bill = open();
    const price = withOption(openingPrice(bill), options[1]);
    expect((await pay(bill, { ...attempt(bill), price })).outcome.end).toBe('success');
    // The question still names the pricing with which the bill was opened: revision '3' goes out
    // as '03', with K1 and the six instalments chosen.
    expect(bodies('/proposal/updateProposal')).toEqual([
      {
        proposalNumber: bill.requestData.proposalNumber,
        revisionNumber: '03',
        paymentCacheId: 'K1',
        numOfInstallment: '6',
        externalContactNumber: 'C1',
        moneyPointAmount: 0,
      },
    ]);
    // Proposal number, revision and cache id come from the answer to the update. The chosen option
    // gives the rest: detailValue 6 goes into two fields, and extCode into installmentType.
    expect(orders()).toEqual([
      {
        numberOfInstalment: '6',
        installment: '6',
        installmentType: '2000394',
        bankAccountId: 'B1',
        cardToken: 'T1',
        cardType: 'VISA',
        bankName: 'Banka',
        cvv: '',
        tckn: '11111111110',
        externalContactNumber: 'C1',
        proposalNumber: 'P1',
        revisionNumber: '4',
        paymentCacheId: 'K2',
        moneyPointAmount: 0,
        moneyPointTransactionId: null,
      },
    ]);
  });

  test('of a sale by a call operator counts for his channel', async () => {
    const { requestData } = open();
    await pay(open(483, { requestData: { ...requestData, salesChannelExtCode: '2000021' } }));
    await pay(open(483, { smsId: 'S1' }));
    // The channel in the request data is passed on. Without one, a payment that came by smsId is
    // given 2000013.
    expect(orders()).toMatchObject([
      { salesChannelExtCode: '2000021' },
      { salesChannelExtCode: '2000013' },
    ]);
    expect(bodies('/proposal/updateProposal')).toEqual([]);
  });

  test('after a discount names the premium of its own pricing', async () => {
    const bill = open();
    // The 870 is what the customer's price holds, but the order must name 900, the premium that
    // was answered together with K2. Cache id and premium have to belong to the same pricing.
    const price = { ...openingPrice(bill), grossPremiumTL: 870 };
    await pay(bill, { ...attempt(bill), price });
    expect(orders()).toMatchObject([{ paymentCacheId: 'K2', grossPremiumTL: 900 }]);
  });

  test('is not made at a price that the customer has not seen', async () => {
    answers['/proposal/updateProposal'] = {
      ...update,
      availableInstallments: [{ ...options[0], mainDescriptionExtCode: '901' }],
    };
    const bill = open();
    const { outcome, price } = await pay(bill);
    // The customer has seen 900 and the insurer now says 901, so the payment ends without an order
    // and hands back the new price. Pressing again with that price, which he has seen by now, does
    // order.
    expect([outcome.end, price.total, orders()]).toEqual(['newPrice', '901', []]);
    await pay(bill, { ...attempt(bill), price });
    expect(orders()).toHaveLength(1);
  });
});

describe('a new card', () => {
  const typed: Attempt['card'] = {
    fields: {
      name: 'Ayşe',
      surname: 'Yılmaz',
      cardNumber: '4111 1111 1111 1111',
      cardType: 'visa',
      cardExpiry: '12 / 30',
    },
    encrypted: { encryptedCardData: { key: 'x' }, sessionToken: 'W1' },
    saved: true,
  };
  // The listed cards carry token T1 and a bank name, the answer to saving a card carries T2 and
  // none. The order thus shows which of the two was used.
  const listed = (...ids: (string | number)[]) => ({
    tckn: '1',
    externalContactNumber: '17',
    contactBankAccountList: ids.map((bankAccountId) => ({ ...visa, bankAccountId })),
  });

  beforeEach(() => {
    answers['/payment/saveNewCard'] = { bankAccountId: '5', cardToken: 'T2' };
  });

  // The saved card has id '5'. If the contact's list has it, as text or as a number, the listed
  // entry pays with T1 and its id as listed. If not, the answer to the saving has to do, with T2
  // and an empty bank name.
  test.each([
    ['among others', ['B1', '5'], { bankAccountId: '5', cardToken: 'T1', bankName: 'Banka' }],
    ['by a number', ['B1', 5], { bankAccountId: 5, cardToken: 'T1', bankName: 'Banka' }],
    ['not at all', ['B1'], { bankAccountId: '5', cardToken: 'T2', bankName: '' }],
  ])('that is listed %s is the one that pays', async (_, ids, card) => {
    answers['/profile/getContactByTckn'] = listed(...ids);
    const bill = open();
    await pay(bill, attempt(bill, typed));
    expect(orders()).toEqual([expect.objectContaining(card)]);
  });

  test('is neither saved nor named for a free policy', async () => {
    answers['/payment/createFreePolicy'] = { opResult: true, status: 'PAYMENT_SUCCESS' };
    // A total of '0.0' is what makes the policy free. It must be in the answer to the update as
    // well, or the payment would end with a new price.
    const free = [{ ...options[0], mainDescriptionExtCode: '0.0' }];
    answers['/proposal/updateProposal'] = { ...update, availableInstallments: free };
    for (const card of [typed, visa]) {
      const { summary } = open();
      const bill = open(701, {
        summary: { ...summary, price: '0' },
        availableInstallments: free,
      });
      expect((await pay(bill, attempt(bill, card))).outcome.end).toBe('success');
    }
    expect(bodies('/payment/saveNewCard')).toEqual([]);
    // Neither the typed card nor the stored one may leave a token in the request, though both were
    // passed to makePayment.
    expect(bodies('/payment/createFreePolicy')).toEqual([
      expect.not.objectContaining({ cardToken: expect.anything() }),
      expect.not.objectContaining({ cardToken: expect.anything() }),
    ]);
  });

  test('is saved once, however often the customer has to try', async () => {
    answers['/profile/getContactByTckn'] = listed('5');
    answers[STATUS] = { opResult: false, status: 'BANK_FAIL' };
    const bill = open();
    // The payment hands back the card as saved, and the second attempt has to use that one.
    // BANK_FAIL settles the first order, so the second can follow without a wait.
    const { card } = await pay(bill, attempt(bill, typed));
    await pay(bill, attempt(bill, card));
    expect([bodies('/payment/saveNewCard'), orders()].map(({ length }) => length)).toEqual([1, 2]);
  });

  test('of a customer who has signed out since is not charged', async () => {
    const bill = open();
    const payment = makePayment(bill, attempt(bill, typed));
    await jest.advanceTimersByTimeAsync(1000);
    // The sign-out comes after the card has been sent for saving and before the order. Another
    // login does not revive the payment: it belongs to the session in which it began.
    useAuth.getState().logout();
    useAuth.getState().login('token of another', '');
    await jest.advanceTimersByTimeAsync(10_000);
    expect((await payment).outcome.end).toBe('stopped');
    expect(sent.map(({ path }) => path)).toEqual(['/payment/saveNewCard']);
  });
});

describe('nobody pays twice', () => {
  test('a second press while the first payment is under way orders nothing', async () => {
    answers[STATUS] = pending;
    const bill = open();
    // Not awaited, so that the second press falls into the first payment. Both calls move the same
    // clock.
    const first = pay(bill);
    // The screen has been closed and opened again for the same proposal.
    const again = { ...bill };
    // A copy is another object with the same proposal number, so the running payment must be
    // recognised by its content and not by identity.
    await pay(again, attempt(again), 5);
    answers[STATUS] = paid;
    expect((await first).outcome.end).toBe('success');
    // Pressing again after the success must not order either, since the proposal has been paid.
    await pay(again);
    expect(orders()).toHaveLength(1);
  });

  test.each([
    ['the order', '/payment/createOrder', undefined],
    ['an order without a number', '/payment/createOrder', { formId: 'F1' }],
    ['the page of the bank', '/payment/redirectTo3ds/F1', undefined],
  ])(
    'when the answer is lost, or is %s, only another press orders again',
    async (_, path, lost) => {
      const { [path]: answer } = answers;
      if (lost) answers[path] = lost;
      else delete answers[path];
      const bill = open();
      // Ten minutes pass with a single order: a lost answer is not followed by an automatic retry.
      expect((await pay(bill, attempt(bill), 600)).outcome.end).toBe('stopped');
      expect(orders()).toHaveLength(1);

      // Nothing has been charged, so there is nothing to ask about.
      answers[path] = answer;
      answers[STATUS] = pending;
      const payment = makePayment(bill, attempt(bill));
      // Less than a second is enough for the new order, although the status is pending. The first
      // order never got as far as the bank, so it does not hold up this one.
      await jest.advanceTimersByTimeAsync(900);
      expect(orders()).toHaveLength(2);
      answers[STATUS] = paid;
      await jest.advanceTimersByTimeAsync(2000);
      expect((await payment).outcome.end).toBe('success');
    },
  );

  // Fifteen seconds without a usable answer end as 'unheard', while answers that keep saying
  // pending use up the whole waiting time and end as 'timeout'. In both cases the order may still
  // come through.
  test.each([
    ['the connection was cut', undefined, 15, 'unheard'],
    ['the answers said nothing', {}, 15, 'unheard'],
    ['the bank took too long', pending, 260, 'timeout'],
  ])('a payment that came through after %s is not ordered again', async (_, answer, time, end) => {
    if (answer) answers[STATUS] = answer;
    else delete answers[STATUS];
    const bill = open();
    expect((await pay(bill, attempt(bill), time)).outcome.end).toBe(end);

    // As long as nobody can say how the first order has ended, there is no second.
    delete answers[STATUS];
    expect((await pay(bill)).outcome.end).toBe('unheard');
    // Status 429 says nothing about the order itself, so it counts like no answer at all and must
    // not make room for a second order.
    answers[STATUS] = Response.json({}, { status: 429 });
    expect((await pay(bill)).outcome.end).toBe('unheard');
    answers[STATUS] = paid;
    // The success comes from asking about the first order, which is why the count of orders stays
    // at one.
    expect((await pay(bill)).outcome.end).toBe('success');
    expect(orders()).toHaveLength(1);
  });

  test('a connection that is lost for some seconds leaves the customer at his bank', async () => {
    answers[STATUS] = pending;
    const bill = open();
    const payment = makePayment(bill, attempt(bill));
    // The silences last four seconds each with an answer between them, so they stay below the
    // fifteen seconds that end a payment as 'unheard'.
    for (const answer of [undefined, pending, undefined]) {
      if (answer) answers[STATUS] = answer;
      else delete answers[STATUS];
      await jest.advanceTimersByTimeAsync(4000);
      expect(progressOf(bill)).toMatchObject({ at: 'bank' });
    }
    answers[STATUS] = paid;
    await jest.advanceTimersByTimeAsync(1000);
    expect((await payment).outcome.end).toBe('success');
  });

  test('a customer stays at his bank when nobody answers the renewal of his token', async () => {
    useAuth.getState().login('old token', 'renewal');
    answers[STATUS] = pending;
    const bill = open();
    const payment = makePayment(bill, attempt(bill));
    await jest.advanceTimersByTimeAsync(4000);
    // The 403 makes the app renew its token, and the renewal has no answer here. That must count
    // as a lost connection and not as the end of the session, or the customer would be taken away
    // from his bank.
    answers[STATUS] = Response.json({}, { status: 403 });
    await jest.advanceTimersByTimeAsync(1000);
    expect(sent.at(-1)?.path).toBe('/login/refreshToken');
    expect(progressOf(bill)).toMatchObject({ at: 'bank' });

    answers[STATUS] = paid;
    await jest.advanceTimersByTimeAsync(1000);
    expect((await payment).outcome.end).toBe('success');
  });

  test('an order that is still at the bank holds up the next one for half a minute', async () => {
    answers[STATUS] = pending;
    const bill = open();
    await pay(bill, attempt(bill), 260);
    // The first payment has ended as 'timeout', yet its order may still be paid. The new press
    // therefore asks about it first: after 29 seconds there is no second order, after 31 there is.
    makePayment(bill, attempt(bill));
    await jest.advanceTimersByTimeAsync(29_000);
    expect(orders()).toHaveLength(1);
    await jest.advanceTimersByTimeAsync(2000);
    expect(orders()).toHaveLength(2);
  });

  test('a session that ends at the bank leaves the end of the order unheard', async () => {
    answers[STATUS] = pending;
    const bill = open();
    const payment = makePayment(bill, attempt(bill));
    await jest.advanceTimersByTimeAsync(5000);
    useAuth.getState().logout();
    await jest.advanceTimersByTimeAsync(1000);
    // The end is 'unheard' and not 'stopped', because an order exists and nobody has told how it
    // ended.
    expect((await payment).outcome.end).toBe('unheard');
  });

  // BANK_FAIL and status 400 both settle the matter: the old order cannot be paid any more or is
  // not known. The next order then follows within a second, unlike after 429 or silence.
  test.each([
    ['has come to nothing', { opResult: false, status: 'BANK_FAIL' }],
    ['is unknown by now', Response.json({}, { status: 400 })],
  ])('an order that %s makes room for another at once', async (_, answer) => {
    delete answers[STATUS];
    const bill = open();
    await pay(bill, attempt(bill), 15);
    answers[STATUS] = answer;
    makePayment(bill, attempt(bill));
    await jest.advanceTimersByTimeAsync(900);
    expect(orders()).toHaveLength(2);
  });

  describe('an order whose end is unknown', () => {
    /** All kinds of casco are one product. */
    const leaveOpen = async () => {
      answers[STATUS] = pending;
      const bill = open(718);
      // Not awaited: the payment goes on in the background, with its order at the bank, while the
      // test continues.
      makePayment(bill, attempt(bill));
      await jest.advanceTimersByTimeAsync(5000);
      expect(orders()).toHaveLength(1);
      return bill;
    };

    test('counts against another package for the same car, once', async () => {
      const first = await leaveOpen();
      delete answers[STATUS];
      // Ten more seconds of silence let the first payment end, so what follows depends on what is
      // remembered of its order.
      await jest.advanceTimersByTimeAsync(10_000);

      answers[STATUS] = paid;
      const other = open(701);
      // The other package is the same product, so the earlier order is asked about first. It turns
      // out to be paid, and the customer is told so instead of being charged again.
      expect((await pay(other)).outcome).toEqual({ end: 'earlierSuccess', answer: paid });
      expect(orders()).toHaveLength(1);
      expect((await pay(first)).outcome.end).toBe('success');
      expect(orders()).toHaveLength(1);
      // The earlier success has been reported once. Who presses again for the other package knows
      // of it and gets his order.
      expect((await pay(other)).outcome.end).toBe('success');
      expect(orders()).toHaveLength(2);
    });

    test('does not hold up the purchase of something else', async () => {
      await leaveOpen();
      // Product 410 is not casco, so the open order has no bearing on it and its own order goes
      // out within a second.
      const traffic = open(410);
      makePayment(traffic, attempt(traffic));
      await jest.advanceTimersByTimeAsync(900);
      expect(orders()).toHaveLength(2);
    });

    // The first order paid instalment 1. Choosing [1] again is thus already done, while [1, 2]
    // also asks for one that is still unpaid, so it gets an end of its own and no order.
    test.each([
      [[1], 'success'],
      [[1, 2], 'otherInstallments'],
    ])('has paid the first instalment: for %j that is "%s"', async (chosen, end) => {
      const debt = (debtInstallmentNumberList: number[]) =>
        open(701, {
          summary: { title: '', price: '100', type: 'debt' },
          requestData: { policyNumber: end, debtInstallmentNumberList },
          pricing: { by: 'nobody' },
        });
      answers[STATUS] = Response.json({}, { status: 500 });
      expect((await pay(debt([1]))).outcome.end).toBe('unheard');
      answers[STATUS] = paid;
      expect((await pay(debt(chosen))).outcome.end).toBe(end);
      expect(orders()).toHaveLength(1);
    });

    test('waits for its customer, who has signed out at his bank', async () => {
      const { requestData } = await leaveOpen();
      useAuth.getState().logout();
      await jest.advanceTimersByTimeAsync(1000);
      // Counts the questions about O1, to show whether the order of one customer is asked about in
      // the session of another.
      const asked = () => bodies(STATUS).length;
      const before = asked();

      signIn('C2');
      const another = open(718);
      makePayment(another, attempt(another));
      await jest.advanceTimersByTimeAsync(900);
      // C2 gets his order at once, and no question about the order of C1 has been sent in his
      // session.
      expect([asked(), orders().length]).toEqual([before, 2]);

      signIn('C1');
      answers[STATUS] = paid;
      // Same request data and therefore the same proposal as the first payment. Back in his
      // session, C1 learns that his order was paid, and the count stays at two.
      const same = open(718, { requestData });
      expect((await pay(same)).outcome).toEqual({ end: 'success', answer: paid });
      expect(orders()).toHaveLength(2);
    });
  });
});

describe('a free policy', () => {
  const FREE = '/payment/createFreePolicy';
  const free = [{ ...options[0], mainDescriptionExtCode: '0.0' }];
  const policyType = { extCode: '718', value: '' };
  const held = (...policyNumbers: string[]) => ({
    activePoliciesMap: {
      VEHICLE: policyNumbers.map((policyNumber) => samplePolicy({ policyNumber, policyType })),
    },
  });
  const openFree = () =>
    open(701, { summary: { title: '', price: '0', type: 'buy' }, availableInstallments: free });
  const press = async (bill: Bill) => (await pay(bill)).outcome;
  const ordered = () => bodies(FREE).length;

  // Runs after the outer setup. Policy 1 has to be loaded before the payment, so that a policy 2
  // listed later can be told apart as new.
  beforeEach(async () => {
    Object.assign(answers, {
      '/proposal/updateProposal': { ...update, availableInstallments: free },
      '/policy/getActivePolicies': held('1'),
      '/policy/getPassivePolicies': {},
    });
    await reloadPolicies();
  });

  test.each([
    ['no answer', undefined],
    ['an answer that says nothing', {}],
  ])(
    'that was ordered with %s is found among the policies, and not ordered again',
    async (_, lost) => {
      if (lost) answers[FREE] = lost;
      const bill = openFree();
      expect(await press(bill)).toEqual({ end: 'unheard' });

      // Without the list of policies nobody can say whether the order went through, so the second
      // press neither orders nor reports success. Once policy 2 stands beside 1, it is taken as
      // the one ordered.
      delete answers['/policy/getActivePolicies'];
      expect(await press(bill)).toEqual({ end: 'unheard' });
      answers['/policy/getActivePolicies'] = held('1', '2');
      expect(await press(bill)).toMatchObject({ end: 'success', answer: { policyNumber: '2' } });
      expect(ordered()).toBe(1);
    },
  );

  test('that cannot be found is ordered again only by who has heard of it', async () => {
    const bill = openFree();
    await press(bill);
    answers[FREE] = paid;
    // The list can be read and shows nothing new. The customer is told so first, and the press
    // after that is what orders again.
    expect(await press(bill)).toEqual({ end: 'nothingFound' });
    expect(ordered()).toBe(1);
    expect(await press(bill)).toEqual({ end: 'success', answer: paid });
    expect(ordered()).toBe(2);
  });

  test('that has been refused can be ordered again at once', async () => {
    // A refusal is an answer, unlike silence: nothing has been ordered, so there is no search
    // among the policies before the next order. The message of the insurer reaches the customer as
    // an alert.
    answers[FREE] = Response.json({ exceptionMsg: 'Puanınız yetersiz.' }, { status: 400 });
    const bill = openFree();
    expect(await press(bill)).toEqual({ end: 'stopped' });
    expect(alerts).toMatchObject([{ message: 'Puanınız yetersiz.' }]);
    answers[FREE] = paid;
    expect(await press(bill)).toMatchObject({ end: 'success' });
  });
});

describe('the insurer tells how the payment ends', () => {
  // A status that is not known, here SOMETHING_NEW, is treated like PENDING: the questions go on
  // until the time is over.
  test.each([
    ['PENDING', 'timeout'],
    ['CVV_FAILED', 'cvv'],
    ['SYSTEM_FAIL', 'failure'],
    ['BANK_FAIL', 'failure'],
    ['SERVICE_REQUEST_TIMEOUT', 'timeout'],
    ['SOMETHING_NEW', 'timeout'],
  ])('%s', async (status, end) => {
    answers[STATUS] = { opResult: false, status };
    const bill = open();
    expect((await pay(bill, attempt(bill), 260)).outcome.end).toBe(end);
  });

  test('after the page of the bank the policy may still be on its way', async () => {
    const at = () => progressOf(bill)?.at;
    const bill = open();
    answers[STATUS] = pending;
    const payment = makePayment(bill, attempt(bill));
    await jest.advanceTimersByTimeAsync(3000);
    expect(at()).toBe('bank');

    answers[STATUS] = { opResult: false, status: 'BANK_RETURNED' };
    await jest.advanceTimersByTimeAsync(1000);
    // Once the bank has returned the customer, a later PENDING must not send the progress back
    // from 'work' to 'bank'.
    answers[STATUS] = pending;
    await jest.advanceTimersByTimeAsync(10_000);
    expect(at()).toBe('work');

    answers[STATUS] = paid;
    await jest.advanceTimersByTimeAsync(1000);
    expect((await payment).outcome.end).toBe('success');
  });

  test('the last question can still bring good news', async () => {
    answers[STATUS] = pending;
    const bill = open();
    const payment = makePayment(bill, attempt(bill));
    await jest.advanceTimersByTimeAsync(250_500);
    // One question a second makes 250 by now, and the payment has still not given up. An answer
    // that changes at this point is heard within the next second.
    expect(sent.filter(({ path }) => path === STATUS)).toHaveLength(250);
    answers[STATUS] = paid;
    await jest.advanceTimersByTimeAsync(1000);
    expect((await payment).outcome.end).toBe('success');
  });
});
