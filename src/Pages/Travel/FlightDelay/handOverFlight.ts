import type { IPaymentRouteParams } from '../../../navigation/routes/payment';
import { handOver } from '../../../Purchase/handOver';
import { products } from '../../../products';
import { buyer, useTempSerdoStore } from '../../../stores';
import { priceRequest } from './flightPrice';

/** What the payment screen is opened with for the flight that was priced last. */
export function handOverFlight(): IPaymentRouteParams {
  const { flightInfo, premiumInfo } = useTempSerdoStore.inFront();
  const { tckn, externalContactNumber } = buyer();
  const proposal = { ...premiumInfo, proposalNumber: '' };
  return {
    ...handOver('Serdo Sigortası', proposal, products.flightDelay),
    requestData: {
      tckn,
      externalContactNumber,
      paymentCacheId: premiumInfo.paymentCacheId,
      serdoCacheDto: {
        flightTicketDate: flightInfo.flightDate,
        flightFromDestinationExtCode: flightInfo.leavedAirPort.extCode,
        flightToDestinationExtCode: flightInfo.arrivedAirPort.extCode,
        flightTicketNumber: flightInfo.flightNumber,
      },
    },
    pricing: { by: 'flight', request: priceRequest(flightInfo) },
  };
}
