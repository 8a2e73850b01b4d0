import type { IPaymentRouteParams } from '../../navigation/routes/payment';
import { fakeNetwork } from '../../services/client/fakeNetwork';
import {
  type IDaskPremiumRequest,
  type IProposal,
  useContact,
  useDaskStore,
  useHealth,
  useHousingStore,
  useInsurance,
  usePayment,
  useProposal,
} from '../../stores';
import { openBill } from './bill';
import { applyCampaignCode, roundToDecimalPlaces, spendPoints } from './discounts';
import type { ISelectedCampaign } from './PaymentCampaignCode';
import { openingPrice } from './price';
import { updateRequest } from './updateRequest';

const way = (detailValue: string, total: number) => ({
  detailValue,
  value: detailValue,
  extCode: detailValue,
  mainDescriptionExtCode: `${total}`,
});

const home: IDaskPremiumRequest = {
  uavtCode: '12',
  storeyArea: '90',
  constructionType: '1',
  constractionUsageType: '1',
  constructionDates: '1',
  constractionFloor: '1',
  constractionDamage: '1',
  insurantRole: '1',
  externalContactNumber: 'C1',
  policyStartDate: '01-06-2030',
  policyEndDate: '01-06-2031',
  salesChannel: '2000010',
  agencyCode: '10040',
  renewal: false,
};

const campaign: ISelectedCampaign = {
  campaignSale: { extCode: '5', id: 5, value: 'Dijital' },
  campaignCode: '',
  campaignId: 9,
};

function open(extCode: number, params: IPaymentRouteParams = {}, type: 'buy' | 'offer' = 'buy') {
  const { product, setProduct } = useInsurance.getState();
  setProduct({ ...product, extCode });
  usePayment.getState().setPayment({ title: '', price: '900', type });
  return openBill({
    availableInstallments: [way('1', 900), way('6', 950)],
    requestData: { proposalNumber: 'P1', paymentCacheId: 'K1', revisionNumber: '1' },
    ...params,
  });
}

const select = (proposal: Partial<IProposal>) =>
  useProposal.setState(({ selectedProposal }) => ({
    selectedProposal: { ...selectedProposal, ...proposal },
  }));

beforeEach(() => {
  useContact.setState({ tckn: '11111111110', externalContactNumber: 'C1' });
  usePayment.getState().setTransactionId('T1');
});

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
  const bill = open(956, { offerAgencyCode: '777' });
  const opening = openingPrice(bill);
  const withCampaign = (await applyCampaignCode(bill, opening, campaign))(opening);
  const price = (await spendPoints(bill, withCampaign, '20'))(withCampaign);

  expect(withCampaign).toMatchObject({ total: '780', before: '900', discount: 'none' });
  expect(price).toMatchObject({ total: '780', before: '800', discount: 'loyalty' });
  const [first, second] = sent.map(({ body }) => body);
  expect(first).toMatchObject({
    revisionNumber: '01',
    paymentCacheId: 'K1',
    policyHeader: {
      agencyCode: '777',
      salesChannelVORef: { extCode: '2000010' },
      campaignInfo: campaign,
    },
    healthInfo: { networkCode: 'TSS_Tamamlayıcı' },
  });
  expect(second).toMatchObject({
    revisionNumber: '02',
    paymentCacheId: 'K2',
    moneyPointAmount: '20.00',
    policyHeader: { campaignInfo: campaign },
  });
  // What the order is priced with.
  expect(updateRequest(bill, price)).toEqual(second);
});

test.each([
  ['the customer who pays', '11111111110', { height: 170, weight: 65, healthDeclaration: true }],
  ['somebody else', '33333333330', { height: 0, weight: 0, healthDeclaration: false }],
])(
  'what %s has declared about his health goes with a campaign only if it is his',
  async (_, tckn, healthInfo) => {
    const sent = fakeNetwork({ '/proposal/updateProposal': {} });
    useHealth.setState(({ healthRequest }) => ({
      healthRequest: { ...healthRequest, tckn, height: 170, weight: 65, healthDeclared: true },
    }));
    const bill = open(701);
    await applyCampaignCode(bill, openingPrice(bill), campaign).catch(() => undefined);
    expect(sent[0]?.body).toMatchObject({ healthInfo });
  },
);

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
  useDaskStore.setState({ renewalNumber: '2' });
  usePayment.getState().setLoyaltyPointDaskReqDto(home);
  const bill = open(800);
  const opening = openingPrice(bill);
  const price = (await spendPoints(bill, opening, '50'))(opening);
  expect(sent[0]?.body).toEqual({
    ...home,
    renewalNumber: '2',
    moneyPointAmount: '50.00',
    moneyPointTransactionId: 'T1',
  });
  expect(price).toMatchObject({ total: '850', before: '900', paymentCacheId: 'K1' });
  expect(price.options).toEqual([way('1', 850), way('6', 850)]);
});

test('points are taken off the premium of a flight-delay insurance, which is paid at once', async () => {
  const sent = fakeNetwork({
    '/serdo/calculatePremium': { grossPremiumTl: 40, grossPremium: 45, paymentCacheId: 'K2' },
  });
  usePayment.getState().setLoyaltyPointSerdoReqDto({
    externalContactNum: 'C1',
    flightFromDestinationVORef: 'IST',
    flightToDestinationVORef: 'FCO',
    flightTicketDate: '01-06-2030',
    flightTicketNumber: 'XY1',
    moneyPointAmount: 0,
  });
  const bill = open(486);
  const opening = openingPrice(bill);
  const price = (await spendPoints(bill, opening, '5.5'))(opening);
  expect(sent[0]?.body).toMatchObject({ flightTicketNumber: 'XY1', moneyPointAmount: '5.50' });
  expect(price).toMatchObject({ total: '40', before: '45', options: [{ value: 'Peşin' }] });
});

describe('a proposal is priced anew', () => {
  const creditor = { bankInfo: { extCode: '1', value: 'Banka' }, loanAgreementNumber: '5' };

  test.each([
    ['P1', { mortgageFlag: true, ...creditor }],
    ['OLD', {}],
  ])('with the creditor of proposal %s', (proposalNumber, expected) => {
    select({ proposalNumber, ...creditor });
    const request = updateRequest(open(701), openingPrice(open(701)));
    const { mortgageFlag, bankInfo, loanAgreementNumber } = request;
    expect(JSON.parse(JSON.stringify({ mortgageFlag, bankInfo, loanAgreementNumber }))).toEqual(
      expected,
    );
  });

  test('as the customer describes a new home, or as the open proposal does', () => {
    select({ proposalNumber: 'P1' });
    useHousingStore.getState().setStoreyArea('115');
    const newHome = open(732);
    expect(updateRequest(newHome, { ...openingPrice(newHome), points: '10.00' })).toMatchObject({
      vdkAssetFire: { grossBuildingArea: 115 },
      policyHeader: { policyTypeVORef: { extCode: '732' } },
      moneyPointAmount: '10.00',
    });
    const offer = open(732, {}, 'offer');
    expect(updateRequest(offer, openingPrice(offer))).toMatchObject({
      policyHeader: useProposal.getState().selectedProposal.policyHeader,
    });
  });

  test("for a pet of the partner bank's customer under his branch", () => {
    useContact.getState().setKormoBranch({ branchCode: '555', branchName: '' });
    const bill = open(255);
    expect(updateRequest(bill, openingPrice(bill)).policyHeader).toEqual({
      agencyCode: '555',
      salesChannelVORef: { extCode: '2000021', id: 0, value: '' },
    });
  });
});

test.each([
  ['P1', '2'],
  ['P2', '1'],
])('who goes back to describe home %s otherwise goes on from revision %s', async (number, last) => {
  useHousingStore.setState({ proposalNumberForRenewal: number, revisionNumberForRenewal: '1' });
  fakeNetwork({
    '/proposal/updateProposal': { proposalNumber: 'P1', revisionNumber: 2, grossPremiumTL: 800 },
  });
  const bill = open(732);
  await applyCampaignCode(bill, openingPrice(bill), campaign);
  expect(useHousingStore.getState().revisionNumberForRenewal).toBe(last);
});

test.each([
  ['20', '20.00'],
  ['0', '0.00'],
  ['100.555', '100.56'],
])('%s points are sent as %s', (typed, amount) =>
  expect(roundToDecimalPlaces(typed, 2)).toBe(amount),
);
