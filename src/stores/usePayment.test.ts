/*
 * Checks the payment store by calling its setters and reading the state back. Nothing here resets
 * the store between the two cases, so each asserts just the field that it has itself written.
 */
import { daskRequest } from '../testing/homes';
import { noArea } from './areas';
import { type ISerdoPremiumRequest, usePayment } from './usePayment';

const flight: ISerdoPremiumRequest = {
  externalContactNum: '4711',
  flightFromDestinationVORef: 'IST',
  flightToDestinationVORef: 'FCO',
  flightTicketDate: '01-06-2030',
  flightTicketNumber: 'XY101',
  moneyPointAmount: 0,
};

test('points and their transaction are noted one by one and forgotten together', () => {
  usePayment.in(noArea).setTransactionId('T1');
  usePayment.in(noArea).setMoneyPointAmount('12.50');
  expect(usePayment.in(noArea).piggyBank).toEqual({
    moneyPointAmount: '12.50',
    transactionId: 'T1',
  });

  // One call puts both fields back to their initial values, so the amount is the number 0 again
  // and no longer a text.
  usePayment.in(noArea).clearPiggyBank();
  expect(usePayment.in(noArea).piggyBank).toEqual({ moneyPointAmount: 0, transactionId: null });
});

test('only the last price request is kept, whichever product it was for', () => {
  usePayment.in(noArea).setLoyaltyPointDaskReqDto(daskRequest);
  usePayment.in(noArea).setLoyaltyPointSerdoReqDto(flight);
  expect(usePayment.in(noArea).loyaltyPointReqDto).toEqual({ dask: null, serdo: flight });
});
