import type { IPaymentRouteParams } from './payment';

/** The ways to an insurance for a journey abroad and, from `Serdo` on, for a delayed flight. */
export type TravelRoutes = {
  TravelAbroad: undefined;
  TravelerInformation: undefined;
  DateAndCountry: undefined;
  AddTraveller: undefined;
  PersonAndTravelInfo: undefined;
  ChoosePolicy: undefined;
  AdditionalGuarantee: undefined;
  Payment: IPaymentRouteParams;
  Serdo: undefined;
  FlightInfo: undefined;
  IbanInfo: undefined;
  GuaranteeInfo: undefined;
  OfferAfterPayment: undefined;
};
