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
  usePayment.getState().setTransactionId('T1');
  usePayment.getState().setMoneyPointAmount('12.50');
  expect(usePayment.getState().piggyBank).toEqual({
    moneyPointAmount: '12.50',
    transactionId: 'T1',
  });

  usePayment.getState().clearPiggyBank();
  expect(usePayment.getState().piggyBank).toEqual({ moneyPointAmount: 0, transactionId: null });
});

test('only the last price request is kept, whichever product it was for', () => {
  const home = {
    uavtCode: '1234567890',
    storeyArea: '90',
    constructionType: '1',
    constractionUsageType: '1',
    constructionDates: '1',
    constractionFloor: '1',
    constractionDamage: '1',
    insurantRole: '1',
    externalContactNumber: '4711',
    policyStartDate: '01-06-2030',
    policyEndDate: '01-06-2031',
    salesChannel: '2000010',
    agencyCode: '10040',
    renewal: false,
  };
  usePayment.getState().setLoyaltyPointDaskReqDto(home);
  usePayment.getState().setLoyaltyPointSerdoReqDto(flight);
  expect(usePayment.getState().loyaltyPointReqDto).toEqual({ dask: null, serdo: flight });
});
