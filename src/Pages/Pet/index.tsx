import type { PetRoutes } from '../../navigation/routes/pet';
import { type PurchaseScreens, PurchaseStack } from '../../Purchase/PurchaseStack';
import Payment from '../Payment/Payment';
import { PetDetails } from './PetDetails';
import { PetOwnerInformation } from './PetOwnerInformation';
import { PetPacketOffers } from './PetPacketOffers';
import { PET_INSURANCE } from './plans';
import { PetCardSelection } from './unopened/PetCardSelection';

const steps = ['Genel Bilgiler', 'Evcil Hayvan Bilgileri', 'Poliçe Seçimi', 'Ödeme İşlemi'];

const screens: PurchaseScreens<PetRoutes> = {
  PetInsuranceInfo: { component: PetOwnerInformation, title: PET_INSURANCE },
  PetOwnerInformation: {
    component: PetOwnerInformation,
    title: PET_INSURANCE,
    step: 0,
    isBeginning: true,
  },
  PetCardSelection: { component: PetCardSelection, title: 'Genel Bilgiler', step: 0 },
  PetDetails: { component: PetDetails, title: 'Evcil Hayvan Bilgileri', step: 1 },
  PetPacketOffers: { component: PetPacketOffers, title: 'Poliçe Seçimi', step: 2 },
  PetInsurancePayment: { component: Payment, title: 'Ödeme İşlemi', step: 3 },
};

/** The purchase of an insurance for a cat or a dog. */
export default function PetInsuranceNavigator() {
  return <PurchaseStack steps={steps} screens={screens} />;
}
