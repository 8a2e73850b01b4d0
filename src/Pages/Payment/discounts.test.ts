/*
 * Follows campaigns and points through the pricing of proposals, earthquake and flight insurances
 * over a fake network. applyCampaignCode and spendPoints ask the insurer and resolve to a function
 * that turns the current price into the new one, so a test hands each price on to the next step.
 * The requests are checked along with the prices, because an earlier discount has to be named
 * again in the later ones.
 */
import type { ProposalPricing } from '../../navigation/routes/payment';
import { handOver, soldBy } from '../../Purchase/handOver';
import { useContact, useHousingStore } from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { daskRequest } from '../../testing/homes';
import { openBill, type ProposalBill } from './bill';
import { applyCampaignCode, roundToDecimalPlaces, spendPoints } from './discounts';
import type { ISelectedCampaign } from './PaymentCampaignCode';
import { openingPrice } from './price';
import { updateRequest } from './updateRequest';

/**
 * One way to pay in the insurer's form: the count of instalments stands in three fields and the
 * total, as text, in mainDescriptionExtCode. way('6', 950) is six instalments for 950.
 */
const way = (detailValue: string, total: number) => ({
  detailValue,
  value: detailValue,
  extCode: detailValue,
  mainDescriptionExtCode: `${total}`,
});

/**
 * The campaign as the insurer sent it. This form, with its codes and ids, goes back in requests
 * together with the typed code, and not the shorter one that the selection shows.
 */
const asItCame = { campaignSale: { extCode: '5', id: 5, value: 'Dijital' }, campaignId: 9 };
const campaign: ISelectedCampaign = {
  campaignSale: { value: 'Dijital' },
  codedCampaign: false,
  campaignCode: '',
  asItCame,
};
const campaignInfo = { ...asItCame, campaignCode: '' };

/**
 * The common start of the tests: proposal P1 at revision 1 with key K1, for 900 at once or 950 in
 * six instalments.
 */
const payment = handOver(
  noArea,
  'Kasko',
  {
    proposalNumber: 'P1',
    revisionNumber: '1',
    grossPremiumTl: 900,
    paymentCacheId: 'K1',
    availableInstallments: [way('1', 900), way('6', 950)],
  },
  { extCode: 701 },
);

/**
 * The pricing goes in twice: openBill needs it within the payment, and setting it again on the
 * result lets TypeScript take the bill for a ProposalBill.
 */
const open = (change: Partial<ProposalPricing> = {}): ProposalBill => {
  const pricing = { ...payment.pricing, ...change };
  return { ...openBill(noArea, { ...payment, pricing }), pricing };
};

// The payment names no customer of its own here, so openBill falls back on the stored one, and C1
// turns up in the requests.
beforeEach(() => useContact.setState({ tckn: '11111111110', externalContactNumber: 'C1' }));

test('a campaign and points stay in what is asked for next, and in the price', async () => {
  const sent = fakeNetwork({
    '/proposal/updateProposal': {
      proposalNumber: 'P1',
      revisionNumber: 2,
      paymentCacheId: 'K2',
      grossPremiumTL: 800,
      availableInstallments: [way('1', 780), way('6', 800)],
    },
  });
  const bill = open({ seller: soldBy('777'), healthInfo: { height: 170 } });
  const opening = openingPrice(bill);
  // The outer call applies the resolved function to the price that the step started from.
  const withCampaign = (await applyCampaignCode(bill, opening, campaign))(opening);
  const price = (await spendPoints(bill, withCampaign, '20', 'T1'))(withCampaign);

  // The total is that of paying at once, 780, and not the gross premium of 800. The price before
  // is the opening 900.
  expect(withCampaign).toMatchObject({ total: '780', before: '900', discount: 'none' });
  // Both requests get the same answer, so the total stays 780 while the price before is now 800.
  expect(price).toMatchObject({ total: '780', before: '800', discount: 'loyalty' });
  const [first, second] = sent.map(({ body }) => body);
  expect(first).toMatchObject({
    revisionNumber: '01',
    paymentCacheId: 'K1',
    policyHeader: {
      agencyCode: '777',
      salesChannelVORef: { extCode: '2000010' },
      campaignInfo,
    },
    healthInfo: { height: 170, weight: 0, networkCode: 'TSS_Tamamlayıcı' },
  });
  // The second request goes on from the first answer: its revision 2 is padded to '02', its key K2
  // replaces K1, and the campaign is named again beside the points.
  expect(second).toMatchObject({
    revisionNumber: '02',
    paymentCacheId: 'K2',
    moneyPointAmount: '20.00',
    policyHeader: { campaignInfo },
  });
  // What the order is priced with.
  expect(updateRequest(bill, price)).toEqual(second);
});

test('points are taken off the premium of an earthquake insurance', async () => {
  const sent = fakeNetwork({
    '/daskoperation/daskCalculatePremium': {
      data: {
        grossPremiumTl: 850,
        netPremiumTl: 900,
        conversationId: 'K2',
        installmentValuesExceptProposal: [way('1', 1), way('6', 1)],
      },
    },
  });
  const bill = openBill(noArea, { ...payment, pricing: { by: 'dask', request: daskRequest } });
  const opening = openingPrice(bill);
  const price = (await spendPoints(bill, opening, '50', 'T1'))(opening);
  // toEqual allows nothing beyond the bill's own request and the two fields for the points.
  expect(sent[0]?.body).toEqual({
    ...daskRequest,
    moneyPointAmount: '50.00',
    moneyPointTransactionId: 'T1',
  });
  // The key stays K1 although the answer brings K2 as its conversationId.
  expect(price).toMatchObject({ total: '850', before: '900', paymentCacheId: 'K1' });
  // The totals of 1 in the answer are not taken over: each way to pay gets the new premium of 850.
  expect(price.options).toEqual([way('1', 850), way('6', 850)]);
});

test('points are taken off the premium of a flight-delay insurance, which is paid at once', async () => {
  const sent = fakeNetwork({
    '/serdo/calculatePremium': { grossPremiumTl: 40, grossPremium: 45, paymentCacheId: 'K2' },
  });
  const request = {
    externalContactNum: 'C1',
    flightFromDestinationVORef: 'IST',
    flightToDestinationVORef: 'FCO',
    flightTicketDate: '01-06-2030',
    flightTicketNumber: 'XY1',
    moneyPointAmount: 0,
  };
  const bill = openBill(noArea, { ...payment, pricing: { by: 'flight', request } });
  const opening = openingPrice(bill);
  const price = (await spendPoints(bill, opening, '5.5', 'T1'))(opening);
  // The typed '5.5' is sent with two decimals in place of the 0 that the bill's request came with.
  expect(sent[0]?.body).toMatchObject({ flightTicketNumber: 'XY1', moneyPointAmount: '5.50' });
  // The price before is the answer's grossPremium of 45. The two ways to pay give way to a single
  // one, "Peşin".
  expect(price).toMatchObject({ total: '40', before: '45', options: [{ value: 'Peşin' }] });
});

test('a proposal is priced anew with all that its price depends on', () => {
  const policyHeader = { ...soldBy('555'), currency: 'TRY', campaignInfo: { campaignCode: 'X' } };
  const vdkAssetFire = { grossBuildingArea: 115 };
  // The details bring a number of their own: 'OLD' has to yield to the P1 of the price, while the
  // header and the fire data pass through unchanged.
  const bill = open({ details: { policyHeader, vdkAssetFire, proposalNumber: 'OLD' } });
  const price = { ...openingPrice(bill), points: '10.00' };
  expect(updateRequest(bill, price)).toEqual({
    policyHeader,
    vdkAssetFire,
    proposalNumber: 'P1',
    revisionNumber: '01',
    paymentCacheId: 'K1',
    numOfInstallment: '1',
    externalContactNumber: 'C1',
    moneyPointAmount: '10.00',
  });
  // A chosen campaign replaces only the campaignInfo of the header, so its seller and currency
  // stay. Without one, the 'X' from the details was kept above.
  expect(updateRequest(bill, { ...price, campaign }).policyHeader).toEqual({
    ...policyHeader,
    campaignInfo,
  });
});

// The answer brings revision 2 of proposal 17. A store that holds 17 moves on to '2', while one
// that holds 18 describes another home and stays at '1'.
test.each([
  [17, '2'],
  [18, '1'],
])('who goes back to describe home %s otherwise goes on from revision %s', async (number, last) => {
  // The store holds 17 as a number and the bill as text; the two have to count as the same
  // proposal.
  useHousingStore.setIn(noArea, {
    proposalNumberForRenewal: number,
    revisionNumberForRenewal: '1',
  });
  fakeNetwork({
    '/proposal/updateProposal': {
      proposalNumber: '17',
      revisionNumber: '2',
      paymentCacheId: 'K2',
      grossPremiumTL: 800,
    },
  });
  const bill = open({ proposalNumber: '17' });
  // The resolved function is not called here: the store has to be up to date before the new price
  // is used.
  await applyCampaignCode(bill, openingPrice(bill), campaign);
  expect(useHousingStore.in(noArea).revisionNumberForRenewal).toBe(last);
});

// Whole amounts are filled up to two decimals, and '100.555' is rounded up to '100.56'.
test.each([
  ['20', '20.00'],
  ['0', '0.00'],
  ['100.555', '100.56'],
])('%s points are sent as %s', (typed, amount) =>
  expect(roundToDecimalPlaces(typed, 2)).toBe(amount),
);
