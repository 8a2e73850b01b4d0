import type { TrafficRoutes } from '../../navigation/routes/traffic';
import { type PurchaseScreens, PurchaseStack } from '../../Purchase/PurchaseStack';
import { useTempTrafficStore } from '../../stores';
import Payment from '../Payment/Payment';
import { CarInfo } from './CarInfo';
import { ChoosePolicy } from './ChoosePolicy';
import { ProcessChannelSelection, ProcessChannelSelectionNew } from './ProcessChannelSelection';
import { ProcessType } from './ProcessType';
import { QRReader } from './QRReader';
import { Summary } from './Summary';
import { TrafficInsurance } from './TrafficInsurance';

const CAR = { title: 'Araç Bilgileri', step: 1 };
const OFFER = { title: 'Poliçe İşlemleri', step: 2 };

const screens: PurchaseScreens<TrafficRoutes> = {
  TrafficInsurance: { component: TrafficInsurance, title: 'Trafik Sigortası', step: 0 },
  ProcessType: { component: ProcessType, ...CAR },
  QRReader: { component: QRReader },
  CarInfo: { component: CarInfo, ...CAR },
  Summary: { component: Summary, ...CAR },
  TransactionChannelSelectionNew: { component: ProcessChannelSelectionNew, ...OFFER },
  TransactionChannelSelection: { component: ProcessChannelSelection, ...OFFER },
  ChoosePolicy: { component: ChoosePolicy, ...OFFER },
  Payment: { component: Payment, title: 'Ödeme İşlemi', step: 3 },
};

/** The purchase of a traffic insurance: the customer, his car, the packages for it, and the payment. */
export default function TrafficInsuranceStack() {
  return (
    <PurchaseStack
      subject={() => useTempTrafficStore.getState().plateInfo}
      road={['Genel Bilgiler', 'Araç Bilgileri', 'Poliçe İşlemleri', 'Ödeme İşlemi']}
      screens={screens}
    />
  );
}
