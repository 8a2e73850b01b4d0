import { daskRequest } from '../testing/homes';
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
  usePayment.inFront().setTransactionId('T1');
  usePayment.inFront().setMoneyPointAmount('12.50');
  expect(usePayment.inFront().piggyBank).toEqual({
    moneyPointAmount: '12.50',
    transactionId: 'T1',
  });

  usePayment.inFront().clearPiggyBank();
  expect(usePayment.inFront().piggyBank).toEqual({ moneyPointAmount: 0, transactionId: null });
});

test('only the last price request is kept, whichever product it was for', () => {
  usePayment.inFront().setLoyaltyPointDaskReqDto(daskRequest);
  usePayment.inFront().setLoyaltyPointSerdoReqDto(flight);
  expect(usePayment.inFront().loyaltyPointReqDto).toEqual({ dask: null, serdo: flight });
});
