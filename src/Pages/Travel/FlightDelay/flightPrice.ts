import { heard } from '../../../navigation/heard';
import { calculatePremium } from '../../../services/serdo';
import {
  buyer,
  type ISerdoPremiumRequest,
  type SerdoFlight,
  usePayment,
  useTempSerdoStore,
} from '../../../stores';

/** Whether the price in the store is for this flight, and for this customer: it can be paid only by him. */
export function isPriced(flight: SerdoFlight) {
  const { externalContactNumber } = buyer();
  const { serdo: request } = usePayment.inFront().loyaltyPointReqDto;
  return isSameAsStore(flight) && request?.externalContactNum === externalContactNumber;
}

function isSameAsStore({ flightNumber, flightDate, leavedAirPort, arrivedAirPort }: SerdoFlight) {
  const { flightInfo } = useTempSerdoStore.inFront();
  return (
    flightInfo.flightNumber === flightNumber &&
    flightInfo.flightDate === flightDate &&
    flightInfo.leavedAirPort.extCode === leavedAirPort.extCode &&
    flightInfo.arrivedAirPort.extCode === arrivedAirPort.extCode
  );
}

export const priceRequest = (flight: SerdoFlight): ISerdoPremiumRequest => ({
  externalContactNum: buyer().externalContactNumber,
  flightFromDestinationVORef: flight.leavedAirPort.extCode,
  flightToDestinationVORef: flight.arrivedAirPort.extCode,
  flightTicketDate: flight.flightDate,
  flightTicketNumber: flight.flightNumber,
  moneyPointAmount: 0,
});

/** The flight and its price are kept together or not at all. */
export async function priceFlight(flight: SerdoFlight) {
  const request = priceRequest(flight);
  const premiumInfo = await heard(() => calculatePremium({ _calculatePremiumRequest: request }));
  if (!premiumInfo) return;
  useTempSerdoStore.setInFront({ flightInfo: flight, premiumInfo });
  usePayment.inFront().setLoyaltyPointSerdoReqDto(request);
}
