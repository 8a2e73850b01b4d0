/*
 * Turns the flight and premium in the store into the parameters of the payment route. handOver
 * supplies the common part, to which the buyer, the flight and the request behind the price are
 * added. It has to run after priceFlight has filled the store.
 */
import type { IPaymentRouteParams } from '../../../navigation/routes/payment';
import { handOver } from '../../../Purchase/handOver';
import { products } from '../../../products';
import { buyer, useTempSerdoStore } from '../../../stores';
import type { Area } from '../../../stores/areas';
import { priceRequest } from './flightPrice';

/** What the payment screen is opened with for the flight that was priced last. */
export function handOverFlight(area: Area): IPaymentRouteParams {
  // The flight is read together with its premium and not taken from the caller, so the two cannot
  // come from different pricings.
  const { flightInfo, premiumInfo } = useTempSerdoStore.in(area);
  const { tckn, externalContactNumber } = buyer(area);
  // The empty number stands after the spread, so it wins over one that the premium may carry.
  const proposal = { ...premiumInfo, proposalNumber: '' };
  return {
    ...handOver(area, 'Serdo Sigortası', proposal, products.flightDelay),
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
    pricing: { by: 'flight', request: priceRequest(area, flightInfo) },
  };
}
