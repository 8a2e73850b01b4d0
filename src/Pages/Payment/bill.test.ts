import type { IPaymentRouteParams } from '../../navigation/routes/payment';
import {
  type IPaymentInfo,
  type IProposal,
  useAgency,
  useHousingAndDaskStore,
  useInsurance,
  usePayment,
  useProposal,
  useTempPetStore,
} from '../../stores';
import { type Bill, openBill } from './bill';

const installments = (total: string) =>
  ['1', '6'].map((count) => ({
    detailValue: count,
    value: count,
    extCode: count,
    mainDescriptionExtCode: total,
  }));

const select = (proposal: Partial<IProposal>) =>
  useProposal.setState(({ selectedProposal }) => ({
    selectedProposal: { ...selectedProposal, ...proposal },
  }));

function open(extCode: number, payment: Partial<IPaymentInfo>, params: IPaymentRouteParams): Bill {
  const { product, setProduct } = useInsurance.getState();
  setProduct({ ...product, extCode });
  usePayment.getState().setPayment({ title: '', price: '900', type: 'buy', ...payment });
  return openBill(params);
}

beforeEach(() => {
  useProposal.getState().resetProposal();
  usePayment.setState({ paymentCacheId: '', revisionNumber: '00' });
});

const casco = { proposalNumber: 'P1', revisionNumber: '3', paymentCacheId: 'K1' };

describe('each road brings what is paid in its own way', () => {
  const total = (mainDescriptionExtCode: string) =>
    expect.objectContaining({ mainDescriptionExtCode });

  test.each<[string, number, Partial<IPaymentInfo>, IPaymentRouteParams, Partial<Bill>]>([
    [
      'casco',
      701,
      {},
      { requestData: casco, availableInstallments: installments('900.0') },
      { id: 'P1', pricedBy: 'proposal', proposalNumber: 'P1', revisionNumber: '03' },
    ],
    [
      'housing',
      732,
      {},
      { requestData: { paymentCacheId: 'K1' }, proposalNumber: 'P1', revisionNumber: 2 },
      { pricedBy: 'proposal', proposalNumber: 'P1', revisionNumber: '02' },
    ],
    [
      'green card without totals',
      416,
      {},
      { requestData: casco, availableInstallments: installments('null'), price: '777' },
      { options: [total('777'), total('777')] },
    ],
    [
      'DASK',
      800,
      {},
      { requestData: { policyTypeExtCode: '800', paymentCacheId: 'K1' } },
      { id: 'K1', pricedBy: 'dask', options: [total('900'), total('900')], leadsToHousing: false },
    ],
    [
      'DASK for a home that is insured next',
      732,
      {},
      { requestData: { fromHousing: true, policyTypeExtCode: '800', paymentCacheId: 'K1' } },
      { pricedBy: 'dask', leadsToHousing: true },
    ],
    [
      'flight delay, whose price is elsewhere',
      486,
      { price: '' },
      { requestData: { paymentCacheId: 'K1' }, price: '55' },
      { pricedBy: 'flight', options: [total('55')] },
    ],
    [
      'cyber, which all have the same number',
      483,
      {},
      { requestData: { proposalNumber: '00', paymentCacheId: 'K1' } },
      { id: 'K1', pricedBy: 'nobody' },
    ],
    [
      'debt',
      701,
      { type: 'debt' },
      { requestData: { policyNumber: '7', renewalNumber: '1', debtInstallmentNumberList: [2, 3] } },
      { id: '7/1/2', pricedBy: 'nobody', options: [total('900')] },
    ],
    [
      'debt of a DASK, after the price of another one',
      800,
      { type: 'debt' },
      { requestData: { policyNumber: '7', renewalNumber: '1', debtInstallmentNumberList: [1] } },
      { options: [expect.objectContaining({ value: 'Peşin', mainDescriptionExtCode: '900' })] },
    ],
    [
      'open traffic proposal',
      410,
      { type: 'offer' },
      { requestData: casco },
      { salesChannelExtCode: '2000010' },
    ],
    [
      "a call operator's open traffic proposal",
      410,
      { type: 'offer' },
      { requestData: casco, type: 'salesFromLink', operationId: 'S1' },
      { salesChannelExtCode: '2000013', smsId: 'S1' },
    ],
  ])('%s', (_, extCode, payment, params, expected) => {
    useHousingAndDaskStore.getState().setInstallmentValuesExceptProposal(installments('1'));
    expect(open(extCode, payment, params)).toMatchObject(expected);
  });
});

test.each([
  ['renewal', 'P1', undefined],
  ['offer', 'OLD', 'OLD'],
] as const)('of a proposal that was looked at, a payment of type "%s" pays %s', (type, ...paid) => {
  select({ proposalNumber: 'OLD', financeInfo: { extCode: '1', value: 'Banka' } });
  const { proposalNumber, offer } = open(701, { type }, { requestData: casco });
  expect([proposalNumber, offer?.proposalNumber]).toEqual(paid);
});

test('the earthquake insurance that an open proposal waits for is not that proposal', () => {
  select({ proposalNumber: 'HOME' });
  const dask = { fromHousing: true, policyTypeExtCode: '800', paymentCacheId: 'K1' };
  const { id, offer } = open(732, { type: 'offer' }, { requestData: dask });
  expect([id, offer]).toEqual(['K1', undefined]);
  expect(open(732, { type: 'offer' }, { requestData: casco }).id).toBe('HOME');
});

test('the selected proposal counts where it is the very one that is paid', () => {
  select({ proposalNumber: 'P1' });
  expect(open(701, { type: 'renewal' }, { requestData: casco }).offer?.proposalNumber).toBe('P1');
});

test.each([
  ['nothing', '', 'buy', '03'],
  ['another pricing', 'K0', 'buy', '03'],
  ['this pricing', 'K1', 'buy', '07'],
  ['this pricing', 'K1', 'offer', '03'],
] as const)('after a payment of %s ("%s"), type "%s" has revision %s', (_, key, type, revision) => {
  usePayment.setState({ paymentCacheId: key, revisionNumber: '07' });
  expect(open(701, { type }, { requestData: casco }).revisionNumber).toBe(revision);
});

test.each<[IPaymentInfo['type'], IPaymentRouteParams, string]>([
  ['buy', {}, '10555'],
  ['renewal', {}, '10555'],
  ['buy', { offerAgencyCode: '777' }, '777'],
  ['offer', {}, '10040'],
  ['debt', {}, '10040'],
])('with an agency chosen for a purchase, type "%s" (%j) uses %s', (type, params, agencyCode) => {
  useAgency.getState().setSelectedAgency({ agencyName: '', agencyNumber: '10555' });
  expect(open(701, { type }, params).agencyCode).toBe(agencyCode);
});

test('the pet card counts for pets alone', () => {
  useTempPetStore.setState({ hasPetCard: true, giftAvailable: true, proposalNumber: 'PET' });
  expect(open(701, {}, { requestData: casco }).petCard).toBeUndefined();
  expect(open(255, {}, { requestData: casco }).petCard).toMatchObject({ isGift: true });
});
