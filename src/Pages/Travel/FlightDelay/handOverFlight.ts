import type { IPaymentRouteParams } from '../../../navigation/routes/payment';
import { useContact, usePayment, useTempSerdoStore } from '../../../stores';

/** What the payment screen is opened with for the flight that was priced last. */
export function handOverFlight(): IPaymentRouteParams {
  const { flightInfo, premiumInfo } = useTempSerdoStore.getState();
  const { setPayment, setPaymentCardPackageTitle } = usePayment.getState();
  setPayment({
    title: 'Serdo Sigortası',
    price: String(premiumInfo.grossPremiumTl),
    type: 'buy',
  });
  // The journey that the customer has just insured had one.
  setPaymentCardPackageTitle('');
  return {
    requestData: {
      createPolicySerdoDto: {
        flightTicketDate: flightInfo.flightDate,
        flightFromDestinationExtCode: flightInfo.leavedAirPort.extCode,
        flightToDestinationExtCode: flightInfo.arrivedAirPort.extCode,
        flightTicketNumber: flightInfo.flightNumber,
      },
      externalContactNumber: useContact.getState().externalContactNumber,
      paymentCacheId: premiumInfo.paymentCacheId,
    },
  };
}
