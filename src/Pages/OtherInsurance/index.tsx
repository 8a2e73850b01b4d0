import type { OtherInsuranceRoutes } from '../../navigation/routes/accident';
import { type PurchaseScreens, PurchaseStack } from '../../Purchase/PurchaseStack';
import PaymentNavigator from '../Payment';
import { AccidentGuarantees } from './AccidentGuarantees';
import { CYBER_INSURANCE, CyberOffer } from './CyberOffer';
import { chosenItem, InsuranceDetails } from './InsuranceDetails';
import { InsuranceOffer } from './InsuranceOffer';

const screens: PurchaseScreens<OtherInsuranceRoutes> = {
  InsuranceDetails: {
    component: InsuranceDetails,
    title: ({ params }) => chosenItem(params).value,
  },
  CyberOffer: { component: CyberOffer, title: CYBER_INSURANCE },
  InsuranceOffer: { component: InsuranceOffer, title: ({ params }) => params.item.offerHeader },
  AccidentGuarantees: {
    component: AccidentGuarantees,
    title: ({ params }) => params.offer.offerHeader,
  },
  InsurancePayment: { component: PaymentNavigator },
};

/** The purchase of an accident or cyber insurance: the customer, what he is offered, and the payment. */
export default function OtherInsuranceStack() {
  // Nothing is insured but the customer himself.
  return <PurchaseStack screens={screens} />;
}
