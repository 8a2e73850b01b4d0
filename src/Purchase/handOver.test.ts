/*
 * Checks what is handed over to the payment for a proposal: its revision, its agency and the line
 * that names the package. These depend on the payment, agency, contact and insurance stores, so
 * each test fills those before calling.
 */
import { useAgency, useContact, useInsurance, usePayment } from '../stores';
import { noArea } from '../stores/areas';
import { handOver } from './handOver';

const proposal = {
  proposalNumber: 'P1',
  revisionNumber: '3',
  grossPremiumTl: 900,
  paymentCacheId: '17',
};

// The revision 07 left by a payment replaces the proposal's 3 only if its cache id is that of this
// pricing, 17. The id may be a number or a string.
test.each([
  ['nothing', '', '3'],
  ['another pricing', '16', '3'],
  ['this pricing', '17', '07'],
  ['this pricing, known by a number', 17, '07'],
])('after a payment of %s ("%s") the proposal has revision %s', (_, paymentCacheId, revision) => {
  usePayment.setIn(noArea, { paymentCacheId, revisionNumber: '07' });
  expect(handOver(noArea, '', proposal)).toMatchObject({
    requestData: { revisionNumber: revision },
    pricing: { revisionNumber: revision },
  });
});

// The steps build on each other: each later setting outranks the one before it, so their order
// matters.
test('the agency is that of the customer, of his choice, or the own one of the app', () => {
  const agency = () => handOver(noArea, '', proposal).agencyCode;
  expect(agency()).toBe('10040');
  useAgency.in(noArea).setSelectedAgency({ agencyName: '', agencyNumber: '10555' });
  expect(agency()).toBe('10555');
  useContact.getState().setKormoBranch({ branchCode: '555', branchName: '' });
  expect(agency()).toBe('555');
});

// The same package title is stored in both cases. Product 701 takes it over, while 416 has a name
// of its own and ignores it.
test.each([
  [701, 'Dar Kasko'],
  [416, 'Yeşil Kart'],
])('product %i is paid for as "%s"', (extCode, line) => {
  usePayment.in(noArea).setPaymentCardPackageTitle('Dar Kasko');
  const { product } = useInsurance.getInitialState();
  useInsurance.in(noArea).setProduct({ ...product, extCode });
  expect(handOver(noArea, '', proposal)).toMatchObject({ productCode: extCode, packageLine: line });
});
