import type { GreenCardRoutes } from '../../navigation/routes/greenCard';
import { type PurchaseScreens, PurchaseStack } from '../../Purchase/PurchaseStack';
import Payment from '../Payment/Payment';
import { CarInfo } from './CarInfo';
import { GreenCard } from './GreenCard';
import { PolicyShippingAddress } from './PolicyShippingAddress';

const title = 'Yeşil Kart Sigortası';

const screens: PurchaseScreens<GreenCardRoutes> = {
  GreenCardFlow: { component: GreenCard, title },
  CarInfo: { component: CarInfo, title },
  PolicyShippingAddress: { component: PolicyShippingAddress, title },
  Payment: { component: Payment, title: 'Ödeme' },
};

/** The purchase of a green card: when and with which car abroad, where the policy is sent, the payment. */
export default function GreenCardStack() {
  return <PurchaseStack screens={screens} />;
}
