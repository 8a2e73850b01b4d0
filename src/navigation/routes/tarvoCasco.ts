import type { IMileageReportAnswer, IPolicyTerm } from '../../services/casco';
import type { CascoRoutes } from './casco';
import type { ProfileRoutes } from './profile';

/** Where customers buy a casco that is priced by use, and report the mileage of their cars for it. */
export type TarvoCascoRoutes = {
  TarvoCascoCarousal: IStartedPurchase | undefined;
  TarvoCascoMileage: IReportedCar & {
    /** The odometer: the content of a JPEG file, in Base64. */
    photo?: string;
  };
  TarvoCascoTakeMileagePhoto: IReportedCar;
  TarvoCascoMileageSuccessPage: IReportedCar & { mileageResponse: IMileageReportAnswer };
  LoyaltyTracker: ProfileRoutes['LoyaltyTracker'];
  Home: undefined;
  TarvoCascoInsurance: { insuranceType: 'TarvoCasco' } | undefined;
  RenewPolicy: CascoRoutes['RenewPolicy'];
  ActiveCascoPolicy: CascoRoutes['ActiveCascoPolicy'];
  CarInfo: CascoRoutes['CarInfo'];
  ChoosePolicy: CascoRoutes['ChoosePolicy'];
  CollateralUpdate: CascoRoutes['CollateralUpdate'];
  Payment: CascoRoutes['Payment'];
  /** Without a car it reports on the policy of `useSelectedPolicy`. */
  KMNotificationDetailPage: IReportedCar | undefined;
};

/** The mileage reports of a car, among the pages of its policy. */
export type KmNotificationRoutes = {
  KmNotificationDetailPage: TarvoCascoRoutes['KMNotificationDetailPage'];
};

interface IStartedPurchase {
  /** The customer has been asked already whether he wants to look at an open proposal. */
  isChecked: true;
  insuranceType: 'TarvoCasco';
}

/** The policy whose mileage is reported, and the plate of its car where that is known. */
export interface IReportedCar extends IPolicyTerm {
  licencePlateCityCode?: string;
  licencePlate?: string;
}
