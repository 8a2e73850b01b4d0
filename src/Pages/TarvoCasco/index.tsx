/*
 * Lists the screens of the usage-based casco and hands them to the shared purchase stack, together
 * with the steps of a vehicle purchase. Pages of the ordinary casco are reused for the middle of
 * the purchase, while the carousel, the first form and the mileage pages belong to this product.
 * The titles and step settings are spread in from shared constants, so that screens of the same
 * step agree.
 */
import type { TarvoCascoRoutes } from '../../navigation/routes/tarvoCasco';
import { type PurchaseScreens, PurchaseStack } from '../../Purchase/PurchaseStack';
import { OFFER, PAYMENT, VEHICLE, vehicleSteps } from '../../Purchase/Vehicle/steps';
import { ActiveCascoPolicy } from '../Casco/ActiveCascoPolicy';
import { CarInfo } from '../Casco/CarInfo';
import { ChoosePolicy } from '../Casco/ChoosePolicy';
import { CollateralUpdate } from '../Casco/CollateralUpdate';
import { RenewPolicy } from '../Casco/unopened/RenewPolicy';
import { Home } from '../Home';
import { LoyaltyTracker } from '../LoyaltyTracker';
import Payment from '../Payment/Payment';
import { KmNotificationDetailPage } from './KmNotificationDetailPage';
import { TarvoCascoCarousal } from './TarvoCascoCarousal';
import { TarvoCascoInsurance } from './TarvoCascoInsurance';
import { TarvoCascoMileage } from './TarvoCascoMileage';
import { TarvoCascoMileageSuccessPage } from './TarvoCascoMileageSuccessPage';
import { TarvoCascoTakeMileagePhoto } from './TarvoCascoTakeMileagePhoto';

/**
 * Shared by the two screens on which a purchase can start, the new policy and the renewal.
 */
const START = { title: 'Kasko Sigortası', step: 0 };

/**
 * The keys are the route names that navigate is called with. Mind the drive report: its route is
 * spelled KMNotificationDetailPage here, but its component KmNotificationDetailPage.
 */
const screens: PurchaseScreens<TarvoCascoRoutes> = {
  TarvoCascoCarousal: { component: TarvoCascoCarousal },
  TarvoCascoMileage: {
    component: TarvoCascoMileage,
    title: 'Km Bildirimi Yap',
    isPersonal: true,
  },
  TarvoCascoTakeMileagePhoto: { component: TarvoCascoTakeMileagePhoto, isPersonal: true },
  TarvoCascoMileageSuccessPage: { component: TarvoCascoMileageSuccessPage, isPersonal: true },
  LoyaltyTracker: { component: LoyaltyTracker, title: 'Cüzdanım', isPersonal: true },
  Home: { component: Home, isPersonal: true },
  TarvoCascoInsurance: {
    component: TarvoCascoInsurance,
    ...START,
    backTo: 'Offer',
    isBeginning: true,
  },
  RenewPolicy: { component: RenewPolicy, ...START },
  ActiveCascoPolicy: { component: ActiveCascoPolicy, ...VEHICLE },
  CarInfo: { component: CarInfo, ...VEHICLE },
  ChoosePolicy: { component: ChoosePolicy, ...OFFER },
  CollateralUpdate: { component: CollateralUpdate, ...OFFER },
  Payment: { component: Payment, ...PAYMENT },
  KMNotificationDetailPage: {
    component: KmNotificationDetailPage,
    title: 'Sürüş Raporu',
    isPersonal: true,
  },
};

/** The casco that is priced by use: its purchase, and the mileage that its customers report. */
export default function TarvoCascoInsuranceStack() {
  return <PurchaseStack steps={vehicleSteps} screens={screens} canBeSwiped={false} />;
}
