import type { IExtCodeRef } from '../../stores';
import type { IPaymentRouteParams } from './payment';
import type { PdfPageParams } from './pdfPage';

/** The way to an insurance for the screen of the customer's phone, which is tested first. */
export type PhoneRoutes = {
  DravoFlow: ISellingAgencyParams | undefined;
  PhoneModel: undefined;
  InsurancePrices: undefined;
  ChooseAgency: IKnownAgenciesParams | IFoundAgenciesParams;
  ChooseDifferentAgency: undefined;
  ScreenTest: undefined;
  ScreenDamageTest: undefined;
  PolicyInfo: undefined;
  InsuranceCoverage: undefined;
  TestPermission: undefined;
  RequestPermissions: undefined;
  PdfPage: PdfPageParams;
  Payment: IPaymentRouteParams;
};

/** The agency whose link the customer followed. */
export interface ISellingAgencyParams {
  /** The code of the agency. */
  ac: string;
  /** The name of the agency. */
  an: string;
}

/** The customer chooses among his own agencies. */
interface IKnownAgenciesParams {
  /** There is only the app's own agency. */
  onlyOne: boolean;
  cityChosen: false;
  city?: undefined;
  agencies?: undefined;
}

/** The customer chooses among the agencies of a city and county. */
interface IFoundAgenciesParams {
  onlyOne: false;
  cityChosen: true;
  /** The code of the city. */
  city: string;
  agencies: IExtCodeRef[];
}
