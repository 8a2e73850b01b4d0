/*
 * Gets a price for a flight and later tells whether that price still applies. priceFlight builds
 * the request, asks for the premium, then writes the flight with its premium to one store and the
 * request to the payment store. isPriced reads both stores back and compares them with the flight
 * and the buyer at hand.
 */
import { heard } from '../../../navigation/heard';
import { calculatePremium } from '../../../services/serdo';
import {
  buyer,
  type ISerdoPremiumRequest,
  type SerdoFlight,
  usePayment,
  useTempSerdoStore,
} from '../../../stores';
import type { Area } from '../../../stores/areas';

/** Whether the price in the store is for this flight, and for this customer: it can be paid only by him. */
export function isPriced(area: Area, flight: SerdoFlight) {
  const { externalContactNumber } = buyer(area);
  const { serdo: request } = usePayment.in(area).loyaltyPointReqDto;
  // The request names the buyer it was priced for, so a price left by another buyer fails here
  // even when the flight is the same.
  return isSameAsStore(area, flight) && request?.externalContactNum === externalContactNumber;
}

function isSameAsStore(
  area: Area,
  { flightNumber, flightDate, leavedAirPort, arrivedAirPort }: SerdoFlight,
) {
  // Airports are compared by code, because two objects for the same airport need not be the same
  // object.
  const { flightInfo } = useTempSerdoStore.in(area);
  return (
    flightInfo.flightNumber === flightNumber &&
    flightInfo.flightDate === flightDate &&
    flightInfo.leavedAirPort.extCode === leavedAirPort.extCode &&
    flightInfo.arrivedAirPort.extCode === arrivedAirPort.extCode
  );
}

export const priceRequest = (area: Area, flight: SerdoFlight): ISerdoPremiumRequest => ({
  externalContactNum: buyer(area).externalContactNumber,
  flightFromDestinationVORef: flight.leavedAirPort.extCode,
  flightToDestinationVORef: flight.arrivedAirPort.extCode,
  flightTicketDate: flight.flightDate,
  flightTicketNumber: flight.flightNumber,
  moneyPointAmount: 0,
});

/** The flight and its price are kept together or not at all. */
export async function priceFlight(area: Area, flight: SerdoFlight) {
  const request = priceRequest(area, flight);
  const premiumInfo = await heard(() => calculatePremium({ _calculatePremiumRequest: request }));
  // Without a premium both stores keep what they held, so an earlier flight still matches its own
  // price and request.
  if (!premiumInfo) return;
  useTempSerdoStore.setIn(area, { flightInfo: flight, premiumInfo });
  usePayment.in(area).setLoyaltyPointSerdoReqDto(request);
}
