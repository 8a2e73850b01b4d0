/** Where anybody finds the insurer's agencies and contracted auto services near him. */
export type NearestRoutes = {
  TheNearest: undefined;
  Agency: undefined;
  ContractedAutoServices: undefined;
  AutoServices: IAutoServicesParams;
};

/** The auto services to show on the map, as the customer narrowed them down. */
export interface IAutoServicesParams {
  routeFrom: 'home';
  request: {
    cityCode: string;
    countyCode: string;
    /** The code of the service type. */
    serviceType: string;
    /** The name of the brand, not its code. */
    brand: string;
    /** Empty for services of every speciality. */
    specialityType: string;
  };
}
