/** The customer hands in a damaged phone: to a courier within Istanbul, as a parcel elsewhere. */
export type PhoneDamageRoutes = {
  DamageInfoCard: undefined;
  AddressInfo: undefined;
  DeliveryDate: undefined;
  ExtraInfo: undefined;
  InfoSummary: undefined;
  CityAndCounty: undefined;
  CargoNo: undefined;
};
