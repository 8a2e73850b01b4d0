import type { IPaymentRouteParams } from './payment';

/** The way to a green card, the liability insurance for driving abroad. */
export type GreenCardRoutes = {
  GreenCardFlow: undefined;
  CarInfo: undefined;
  PolicyShippingAddress: undefined;
  Payment: IPaymentRouteParams;
};
