import type { TarvoCascoRoutes } from '../../navigation/routes/tarvoCasco';
import { type PurchaseScreens, PurchaseStack } from '../../Purchase/PurchaseStack';
import { useTempCascoStore } from '../../stores';
import { ActiveCascoPolicy } from '../Casco/ActiveCascoPolicy';
import { CarInfo } from '../Casco/CarInfo';
import { ChoosePolicy } from '../Casco/ChoosePolicy';
import { CollateralUpdate } from '../Casco/CollateralUpdate';
import { RenewPolicy } from '../Casco/RenewPolicy';
import { Home } from '../Home';
import { LoyaltyTracker } from '../LoyaltyTracker';
import Payment from '../Payment/Payment';
import { KmNotificationDetailPage } from './KmNotificationDetailPage';
import { TarvoCascoCarousal } from './TarvoCascoCarousal';
import { TarvoCascoInsurance } from './TarvoCascoInsurance';
import { TarvoCascoMileage } from './TarvoCascoMileage';
import { TarvoCascoMileageSuccessPage } from './TarvoCascoMileageSuccessPage';
import { TarvoCascoTakeMileagePhoto } from './TarvoCascoTakeMileagePhoto';

const START = { title: 'Kasko Sigortası', step: 0 };
const CAR = { title: 'Araç Bilgileri', step: 1 };
const OFFER = { title: 'Poliçe İşlemleri', step: 2 };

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
    isIndependent: true,
  },
  RenewPolicy: { component: RenewPolicy, ...START },
  ActiveCascoPolicy: { component: ActiveCascoPolicy, ...CAR },
  CarInfo: { component: CarInfo, ...CAR },
  ChoosePolicy: { component: ChoosePolicy, ...OFFER },
  CollateralUpdate: { component: CollateralUpdate, ...OFFER },
  Payment: { component: Payment, title: 'Ödeme İşlemi', step: 3 },
  KMNotificationDetailPage: {
    component: KmNotificationDetailPage,
    title: 'Sürüş Raporu',
    isPersonal: true,
  },
};

/** The casco that is priced by use: its purchase, and the mileage that its customers report. */
export default function TarvoCascoInsuranceStack() {
  return (
    <PurchaseStack
      subject={() => useTempCascoStore.getState().processTypeInfo}
      road={['Genel Bilgiler', 'Araç Bilgileri', 'Poliçe İşlemleri', 'Ödeme İşlemi']}
      screens={screens}
    />
  );
}
