import { ComingSoon } from '../../Components/ComingSoon';
import type { HousingRoutes } from '../../navigation/routes/housing';
import { type PurchaseScreens, PurchaseStack } from '../../Purchase/PurchaseStack';
import Payment from '../Payment/Payment';
import { purchaseOfHome } from './purchaseOfHome';

const TITLE = 'Konut Sigortası';
const ADDRESS = { title: TITLE, step: 1 };
const OFFER = { title: TITLE, step: 2 };

const screens: PurchaseScreens<HousingRoutes> = {
  GeneralInformation: { component: ComingSoon, title: TITLE, step: 0 },
  PacketService: { component: ComingSoon, title: TITLE },
  SelectAdressType: { component: ComingSoon, ...ADDRESS },
  BuildingInfo: { component: ComingSoon, ...ADDRESS },
  HousingDetails: { component: ComingSoon, ...ADDRESS },
  CalculateBonus: { component: ComingSoon, ...OFFER },
  Guarantees: { component: ComingSoon, title: TITLE },
  HousingAdditionalGuarentees: { component: ComingSoon, ...OFFER },
  AdressUAVT: { component: ComingSoon, title: TITLE },
  AddressInfo: { component: ComingSoon, ...ADDRESS },
  PolicyInfo: { component: ComingSoon, title: TITLE },
  Brut: { component: ComingSoon, ...ADDRESS },
  DASK: { component: ComingSoon, title: TITLE },
  BankOrFinance: { component: ComingSoon, ...ADDRESS },
  ProcessChannel: { component: ComingSoon, ...OFFER },
  ProcessChannelNew: { component: ComingSoon, ...OFFER },
  RenewalPolicyInfo: { component: ComingSoon, ...OFFER },
  BuildingShortInfo: { component: ComingSoon, title: 'Dask Satın Al' },
  PaymentDask: { component: Payment, title: 'Ödeme' },
  Payment: { component: Payment, title: TITLE, step: 3 },
};

/** The purchase of a housing insurance, with the earthquake insurance that the home may need first. */
export default function HousingNavigator() {
  return (
    <PurchaseStack
      subject={purchaseOfHome}
      road={['Genel Bilgiler', 'Adres Bilgileri', 'Poliçe İşlemleri', 'Ödeme İşlemi']}
      screens={screens}
    />
  );
}
