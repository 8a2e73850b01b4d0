/*
 * Takes orders from the first price to the finished policy through the HTTP routes, while
 * `cardBank` plays the bank. The usual path is `offerCasco`, then `orderFor`, which prices the
 * proposal with `update`, then createOrder, then `decide` for the customer at the bank and
 * `status` until the final answer. Ayşe, Mehmet, their cards and their points are shared by the
 * tests and no hook here resets them, so what one test sells or spends stays so for the later
 * ones.
 */
import { cardBank } from './cardBank.ts';
import { ayse, mehmet } from './data/customers.ts';
import { inMonths } from './data/dates.ts';
import { pointsOf } from './data/points.ts';
import { insure, isPaid } from './data/policies.ts';
import { offer, type Proposal, type ProposalRecord } from './data/proposals.ts';
import { ask, post, signIn } from './testClient.ts';

/** The cards lie open here: the encryption page of the app has its own test. */
jest.mock('./data/cardCipher.ts', () => ({ decipherCard: (card: unknown) => card }));

// Keeps whatever the backend writes to standard output out of the test report.
beforeEach(() => jest.spyOn(process.stdout, 'write').mockReturnValue(true));

const credentials = { tckn: '11111111110', phoneNumber: '5301111111' };

/**
 * Gives each offered car its own plate, CAR1, CAR2 and so on, so that a test can find its own
 * policy among all that Ayşe has gathered. Right after an offer, `cars` is still the number of
 * that car.
 */
let cars = 0;
const offerCasco = (premium = 20_000) =>
  offer(ayse, {
    product: '701',
    premium,
    covers: [],
    licencePlateInfo: { plateCityCode: '34', plateNumber: `CAR${++cars}` },
  });

/** Prices a proposal as the payment screen does before each order. */
async function update({ record }: Proposal, changes = {}) {
  // The ids come from the record as it stands, and `changes` is spread last so that a test can
  // replace them or add a campaign or points. A refused price shows in the body as `exceptionMsg`,
  // so callers look there and not at a status code.
  const { proposalNumber, revisionNumber, paymentCacheId } = record;
  const request = { proposalNumber, revisionNumber, paymentCacheId, numOfInstallment: '1' };
  return (await ask('PUT', '/proposal/updateProposal', { ...request, ...changes })).body;
}

/** Ayşe's cards: the first pays in instalments, the second one only at once. */
const card = (index = 0) => {
  // A position without a card gives undefined for both fields instead of throwing.
  const { bankAccountId, cardToken } = ayse.record.contactBankAccountList[index] ?? {};
  return { bankAccountId, cardToken };
};

const atOnce = { installment: '1', installmentType: '2000389', numberOfInstalment: '1' };
const inThree = { installment: '3', installmentType: '2000391', numberOfInstalment: '3' };

async function orderFor(proposal: Proposal) {
  // The order takes the ids from the answer to the pricing, not from the record: the record goes
  // on holding the earlier `paymentCacheId`, which createOrder refuses.
  const { proposalNumber, revisionNumber, paymentCacheId } = await update(proposal);
  return { ...card(), ...atOnce, cvv: '', proposalNumber, revisionNumber, paymentCacheId };
}

/**
 * Asking is not neutral: after the bank's decision the first call reports the return from the bank
 * and the next one the result, so the number of calls matters in the tests.
 */
const status = async (orderId: string) =>
  (await ask('GET', `/payment/isPaymentCompleted/${orderId}`)).body;

/**
 * The bank knows the payment by the `payment` cookie, which holds the form id. The code and the
 * device go along with each decision, also where the customer refuses.
 */
const decide = (formId: string, decision: string) =>
  cardBank.request('/decision', {
    method: 'POST',
    headers: { origin: 'http://localhost', cookie: `payment=${formId}` },
    body: new URLSearchParams({ decision, code: '123456', device: '1' }),
  });

// Each row changes one valid order, and the number is the expected status. Only the first row
// stays valid, because its three instalment fields agree and Ayşe's first card allows them. The
// others break one agreement each, for example type 2000391 beside a single instalment.
test.each<[string, (offered: ProposalRecord) => object, number]>([
  ['instalments', () => inThree, 200],
  ["another card's token", () => ({ cardToken: card(1).cardToken }), 400],
  ['instalments with a card that has none', () => ({ ...card(1), ...inThree }), 400],
  ['the type of other instalments', () => ({ installmentType: '2000391' }), 400],
  ['other instalments for the card', () => ({ numberOfInstalment: '3' }), 400],
  ['another proposal', () => ({ proposalNumber: offerCasco().record.proposalNumber }), 400],
  ['no real revision', () => ({ revisionNumber: '00' }), 400],
  ['the price of an earlier revision', ({ paymentCacheId }) => ({ paymentCacheId }), 400],
  ['another customer', () => ({ tckn: mehmet.record.tckn }), 400],
  ['points that the price does not hold', () => ({ moneyPointAmount: '50.00' }), 400],
])('an order with %s', async (_, changes, answer) => {
  const proposal = offerCasco();
  // `changes` is spread last so that it wins over the valid fields. It gets the record, whose
  // `paymentCacheId` is older than the one just answered, and so the row about an earlier revision
  // is made.
  const order = { ...(await orderFor(proposal)), ...changes(proposal.record) };
  expect((await post('/payment/createOrder', order)).status).toBe(answer);
});

test('an approved payment makes a policy of the proposal, which cannot be paid again', async () => {
  const proposal = offerCasco();
  const order = await orderFor(proposal);
  const { orderId, formId } = (await post('/payment/createOrder', order)).body;
  expect(await status(orderId)).toMatchObject({ status: 'PENDING' });

  await decide(formId, 'approve');
  // The second decision must have no effect: the order was approved already and still ends as
  // paid.
  await decide(formId, 'reject');
  // The steps come in a fixed order: PENDING until the decision, BANK_RETURNED once, then
  // PAYMENT_SUCCESS. Asking once more must repeat the same answer, with the same policy number,
  // and not sell again.
  expect(await status(orderId)).toMatchObject({ status: 'BANK_RETURNED' });
  const paid = await status(orderId);
  expect(paid).toMatchObject({ opResult: true, status: 'PAYMENT_SUCCESS' });
  expect(await status(orderId)).toEqual(paid);

  const { bearer } = await signIn(credentials);
  const { body } = await post(
    '/policy/getActivePolicies',
    { nationalId: ayse.record.tckn },
    bearer,
  );
  expect(body.activePoliciesMap.VEHICLE).toContainEqual(
    expect.objectContaining({
      policyNumber: paid.policyNumber,
      assets: { licencePlateCityCode: '34', licencePlate: `CAR${cars}` },
    }),
  );
  expect(proposal.record.activeProposal).toBe(false);
  // The very order that succeeded is refused now, and so is a new price, because the proposal is
  // no longer active.
  expect((await post('/payment/createOrder', order)).status).toBe(400);
  expect(await update(proposal)).toHaveProperty('exceptionMsg');
});

test.each([
  ['refuses', 'reject', 'BANK_FAIL'],
  ['mistypes the CVV', 'wrongCvv', 'CVV_FAILED'],
  ['does nothing', undefined, 'SERVICE_REQUEST_TIMEOUT'],
])('who %s at the bank can still pay', async (_, decision, end) => {
  // With 0 seconds the payment has run out as soon as it is placed. The variable is deleted before
  // the status is asked, so the test relies on the time limit being fixed when the order is
  // placed.
  process.env.BANK_SECONDS = decision ? '60' : '0';
  const proposal = offerCasco();
  const { orderId, formId } = (await post('/payment/createOrder', await orderFor(proposal))).body;
  delete process.env.BANK_SECONDS;
  if (decision) await decide(formId, decision);
  expect(await status(orderId)).toMatchObject({ opResult: false, status: end });
  // A failed payment leaves the proposal unsold. It is priced again first, and the new order is
  // accepted.
  expect((await post('/payment/createOrder', await orderFor(proposal))).status).toBe(200);
});

test('a campaign and points lower the price of this payment, not of the next', async () => {
  const proposal = offerCasco(1_000);
  const campaign = (campaignCode: string) => ({
    policyHeader: { campaignInfo: { campaignSale: { extCode: '5001' }, campaignCode } },
  });
  const total = ({ availableInstallments }: Awaited<ReturnType<typeof update>>) =>
    Number(availableInstallments[0].mainDescriptionExtCode);

  // This campaign code is refused for the proposal, while the one below is accepted under the same
  // sale code.
  expect(await update(proposal, campaign('POLIKSA5'))).toHaveProperty('exceptionMsg');
  const { paymentCacheId, revisionNumber, ...cheaper } = await update(
    proposal,
    campaign('POLIKSA10'),
  );
  // 10% off 1,000 leaves 900. The next call names no campaign but passes on the ids of this
  // answer, so the discount stays and 100.50 in points brings it to 799.50. The call after that
  // uses the ids of the record again and is back at 1,000.
  expect(total(cheaper)).toBe(900);
  const goOn = { paymentCacheId, revisionNumber, moneyPointAmount: '100.50' };
  expect(total(await update(proposal, goOn))).toBe(799.5);
  expect(total(await update(proposal))).toBe(1_000);
  // 701.00 is below the price of 1,000 and is refused all the same, so the price is not the only
  // limit for points.
  expect(await update(proposal, { moneyPointAmount: '701.00' })).toHaveProperty('exceptionMsg');
});

test('points alone can pay, and are gone then', async () => {
  const { bearer, externalContactNumber } = await signIn(credentials);
  const request = {
    processDate: new Date().toISOString(),
    contactNumber: externalContactNumber,
    processType: '1',
    processId: 'phone',
    parameters: {
      channel: '2000010',
      policyType: '701',
      contactGender: '2',
      contactJob: '1',
      agentCode: '10040',
    },
  };
  const { data } = (await post('/userpoint/getCustomerLoyaltyPoints', request, bearer)).body;
  // The premium equals the points that may be used, so nothing is left for a card to pay.
  const proposal = offerCasco(data.loyaltyPointsToBeUsed);
  const moneyPointAmount = data.loyaltyPointsToBeUsed.toFixed(2);
  const { paymentCacheId } = await update(proposal, { moneyPointAmount });
  const order = { ...atOnce, paymentCacheId, moneyPointAmount };

  // Without the transaction id of the points the order is refused. The same order then succeeds
  // with it, so the refusal must use up neither the points nor the proposal. The order names the
  // proposal by its `paymentCacheId` alone.
  expect((await post('/payment/createFreePolicy', order)).status).toBe(400);
  const paid = { ...order, moneyPointTransactionId: data.transactionId };
  expect((await post('/payment/createFreePolicy', paid)).body.status).toBe('PAYMENT_SUCCESS');
  expect(pointsOf(ayse, 'vsPoint').loyaltyPoints).toBe(0);
});

test('a new card is taken as it was enciphered, once for each wallet token', async () => {
  const { externalContactNumber, tckn } = mehmet.record;
  const save = async (sessionToken: string, cardNumber: string) =>
    post('/payment/saveNewCard', {
      encryptedCardData: {
        number: '4111111111111111',
        holder: 'MehmetDemir',
        month: '04',
        year: '2030',
      },
      cardNumber,
      creditCardHolderFirstName: 'Mehmet',
      creditCardHolderLastName: 'Demir',
      expMonth: '04',
      expYear: '2030',
      externalContactNumber,
      tckn,
      sessionToken,
      agencyCode: '10040',
      policyTypeExtCode: '701',
    });
  const newToken = async () =>
    (await ask('GET', `/payment/getSessionToken/${externalContactNumber}`)).body.walletToken;

  // The number beside the enciphered card differs from the one inside it. The next attempt starts
  // with a new token, since this one went into the failed attempt.
  expect((await save(await newToken(), '4242424242424242')).status).toBe(400);
  const token = await newToken();
  const key = (await save(token, '4111111111111111')).body;
  // The data is the same as in the accepted call, so the used token is the reason for the refusal.
  expect((await save(token, '4111111111111111')).status).toBe(400);
  // The list holds exactly one card, so neither refused attempt left anything behind. The stored
  // number shows its first six and last four digits.
  expect(mehmet.record.contactBankAccountList).toEqual([
    expect.objectContaining({ ...key, cardNumber: '411111******1111' }),
  ]);
});

test('a debt is paid from its oldest instalment on', async () => {
  const { record, installments, paymentCacheId } = insure(ayse, {
    product: '410',
    starts: inMonths(-1),
    premium: 6_000,
    installments: 6,
  });
  const { policyNumber, renewalNumber } = record;
  const { externalContactNumber } = ayse.record;
  const debt = { policyNumber, renewalNumber, paymentCacheId, externalContactNumber };
  const order = (debtInstallmentNumberList: number[]) =>
    post('/payment/createOrder', {
      ...card(),
      ...atOnce,
      cvv: '',
      ...debt,
      debtInstallmentNumberList,
    });

  // Instalment 4 cannot be paid while 3 is open.
  expect((await order([4])).status).toBe(400);
  const { orderId, formId } = (await order([3, 4])).body;
  await decide(formId, 'approve');
  // The first call takes the BANK_RETURNED step, so the next one gives the result.
  await status(orderId);
  expect(await status(orderId)).toMatchObject({ status: 'DEBT_PAYMENT_SUCCESS' });
  // Four are paid although the order named two: 1 and 2 were paid before it. Ordering 3 and 4
  // again is then refused.
  expect(installments.map(isPaid)).toEqual([true, true, true, true, false, false]);
  expect((await order([3, 4])).status).toBe(400);
});
