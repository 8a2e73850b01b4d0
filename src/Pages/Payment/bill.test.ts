/*
 * Checks which part of the request data becomes the id of a bill, so that coming again to the same
 * thing gives the same id.
 */
import type { IPaymentRequestData } from '../../navigation/routes/payment';
import { handOver } from '../../Purchase/handOver';
import { noArea } from '../../stores/areas';
import { openBill } from './bill';

const key = { paymentCacheId: 'K1' };
const earthQuakeModelDto = { uavtCode: 'U1' };

// The number '00' is passed over for the key K1. Instalments 2 and 3 of policy 7/1 give '7/1/2',
// from the first alone, so paying fewer or more of them keeps the id.
test.each<[string, IPaymentRequestData, string]>([
  ['a proposal', { ...key, proposalNumber: 'P1' }, 'P1'],
  ['a cyber insurance, which all have the same number', { ...key, proposalNumber: '00' }, 'K1'],
  ['an earthquake insurance', { ...key, earthQuakeModelDto }, 'K1'],
  ['the one that a home needs first', { ...key, earthQuakeModelDto, fromHousing: true }, 'DASK/U1'],
  [
    'instalments, however many',
    { policyNumber: '7', renewalNumber: '1', debtInstallmentNumberList: [2, 3] },
    '7/1/2',
  ],
])('who comes again to pay %s is known by it', (_, requestData, id) => {
  const proposal = { proposalNumber: '', grossPremiumTl: 900, paymentCacheId: '' };
  // The case's requestData replaces the one that handOver has built, so the id rests on the case
  // alone.
  expect(openBill(noArea, { ...handOver(noArea, '', proposal), requestData }).id).toBe(id);
});
