import type { IPaymentRouteParams } from './payment';

/** The way to an insurance for a cat or a dog. */
export type PetRoutes = {
  /** The same page as `PetOwnerInformation`, for those who come by a link or a notification. */
  PetInsuranceInfo: undefined;
  PetOwnerInformation: undefined;
  PetCardSelection: undefined;
  PetDetails: undefined;
  PetPacketOffers: undefined;
  PetInsurancePayment: IPaymentRouteParams;
};
