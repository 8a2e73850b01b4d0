import type { CascoRoutes } from '../../navigation/routes/casco';
import { type PurchaseScreens, PurchaseStack } from '../../Purchase/PurchaseStack';
import { useTempCascoStore } from '../../stores';
import Payment from '../Payment/Payment';
import { ActiveCascoPolicy } from './ActiveCascoPolicy';
import { CarInfo } from './CarInfo';
import { CascoInsurance } from './CascoInsurance';
import { ChoosePolicy } from './ChoosePolicy';
import { CollateralUpdate } from './CollateralUpdate';
import { KKBScoreInfoPage } from './KKBScoreInfoPage';
import { KKBScoreOtp } from './KKBScoreOtp';
import { KKBScorePage } from './KKBScorePage';
import { ProcessChannelSelection, ProcessChannelSelectionNew } from './ProcessChannelSelection';
import { RenewPolicy } from './RenewPolicy';

const CAR = { title: 'Araç Bilgileri', step: 1 };
const OFFER = { title: 'Poliçe İşlemleri', step: 2 };

const screens: PurchaseScreens<CascoRoutes> = {
  CascoInsurance: { component: CascoInsurance, title: 'Kasko Sigortası', step: 0 },
  RenewPolicy: { component: RenewPolicy, title: 'Kasko Sigortası', step: 0 },
  ActiveCascoPolicy: { component: ActiveCascoPolicy, ...CAR },
  CarInfo: { component: CarInfo, ...CAR },
  ProcessChannelSelection: { component: ProcessChannelSelection, ...CAR },
  ProcessChannelSelectionNew: { component: ProcessChannelSelectionNew, ...CAR },
  KKBScorePage: { component: KKBScorePage, title: 'Findex Puan Sorgulama', step: 2 },
  KKBScoreInfoPage: { component: KKBScoreInfoPage },
  KKBScoreOtp: { component: KKBScoreOtp, title: 'Sms Doğrulama', step: 2 },
  ChoosePolicy: { component: ChoosePolicy, ...OFFER },
  CollateralUpdate: { component: CollateralUpdate, ...OFFER },
  Payment: { component: Payment, title: 'Ödeme İşlemi', step: 3 },
};

/** The purchase of a casco: the customer, his vehicle, the proposals for it, and the payment. */
export default function CascoInsuranceStack() {
  return (
    <PurchaseStack
      subject={() => useTempCascoStore.getState().processTypeInfo}
      road={['Genel Bilgiler', 'Araç Bilgileri', 'Poliçe İşlemleri', 'Ödeme İşlemi']}
      screens={screens}
    />
  );
}
