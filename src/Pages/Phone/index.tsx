import { ComingSoon } from '../../Components/ComingSoon';
import type { PhoneRoutes } from '../../navigation/routes/phone';
import { type PurchaseScreens, PurchaseStack } from '../../Purchase/PurchaseStack';
import { useTempPhoneStore } from '../../stores';
import Payment from '../Payment/Payment';
import PdfPage from '../PdfPage';

const title = 'Dravo Sigortası';
const TEST = { title, step: 1 };

const screens: PurchaseScreens<PhoneRoutes> = {
  DravoFlow: { component: ComingSoon, title, step: 0 },
  PhoneModel: { component: ComingSoon, ...TEST },
  InsurancePrices: { component: ComingSoon, ...TEST },
  ChooseAgency: { component: ComingSoon, ...TEST },
  ChooseDifferentAgency: { component: ComingSoon, ...TEST },
  ScreenTest: { component: ComingSoon, ...TEST },
  ScreenDamageTest: { component: ComingSoon, ...TEST },
  PolicyInfo: { component: ComingSoon, title, step: 2 },
  InsuranceCoverage: { component: ComingSoon, title },
  TestPermission: { component: ComingSoon, title },
  RequestPermissions: { component: ComingSoon, title: 'İzinler' },
  PdfPage: { component: PdfPage, title: 'Sözleşme' },
  Payment: { component: Payment, title, step: 3 },
};

/** The purchase of an insurance for the phone's screen: the phone, its price, the test of its screen. */
export default function PhoneInsuranceStack() {
  return (
    <PurchaseStack
      subject={() => useTempPhoneStore.getState().deviceInfo}
      road={['Genel Bilgiler', 'Ekran Testi', 'Poliçe Bilgileri', 'Ödeme İşlemi']}
      screens={screens}
    />
  );
}
