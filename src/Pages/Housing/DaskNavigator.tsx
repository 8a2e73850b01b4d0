import { ComingSoon } from '../../Components/ComingSoon';
import type { DaskRoutes } from '../../navigation/routes/dask';
import { type PurchaseScreens, PurchaseStack } from '../../Purchase/PurchaseStack';
import Payment from '../Payment/Payment';
import PdfPage from '../PdfPage';
import { BankOrFinance } from './BankOrFinance';
import { purchaseOfHome } from './purchaseOfHome';
import { RenewalPolicyInfo } from './RenewalPolicyInfo';

const TITLE = 'DASK Sigortası';
const HOME = { title: TITLE, step: 1 };
const OFFER = { title: TITLE, step: 2 };

const screens: PurchaseScreens<DaskRoutes> = {
  GeneralInformation: { component: ComingSoon, title: TITLE, step: 0 },
  SelectAdressType: { component: ComingSoon, ...HOME },
  SelectPolicy: { component: ComingSoon, ...HOME },
  RenewalPolicyInfo: { component: RenewalPolicyInfo, ...OFFER },
  ProcessChannelDaskNew: { component: ComingSoon, ...OFFER },
  Payment: { component: Payment, title: TITLE, step: 3 },
  PdfPage: { component: PdfPage, title: '' },
  OfferAfterPayment: { component: ComingSoon },
  AddressInfo: { component: ComingSoon, ...HOME },
  BuildingInfo: { component: ComingSoon, ...HOME },
  PolicyNumber: { component: ComingSoon, ...HOME },
  BankOrFinance: { component: BankOrFinance, ...HOME },
};

/** The purchase or renewal of the compulsory earthquake insurance. */
export default function DaskNavigator() {
  return (
    <PurchaseStack
      subject={purchaseOfHome}
      road={['Genel Bilgiler', 'Adres-Bina Bilgileri', 'Poliçe İşlemleri', 'Ödeme İşlemi']}
      screens={screens}
    />
  );
}
