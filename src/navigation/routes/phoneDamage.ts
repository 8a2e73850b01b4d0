/** The customer hands in a damaged phone: to a courier within Istanbul, as a parcel elsewhere. */
export type PhoneDamageRoutes = {
  DamageInfoCard: IProgressHeaderParams | undefined;
  AddressInfo: undefined;
  DeliveryDate: undefined;
  ExtraInfo: undefined;
  InfoSummary: undefined;
  CityAndCounty: undefined;
  CargoNo: undefined;
};

/** For the header alone. */
export interface IProgressHeaderParams {
  /** The name of the route, if missing. */
  title?: string;
  /** The position of the current step among the labels in `progressArr`. */
  progress: number;
  progressArr: string[];
  /** Leaves out the step bar. */
  progressHidden?: boolean;
}
