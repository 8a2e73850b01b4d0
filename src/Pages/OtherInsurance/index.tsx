/*
 * Joins the screens of the accident and cyber purchase to one PurchaseStack, with the customer's
 * form first and the payment last. Titles are fixed for cyber and otherwise read from the route
 * params, so the offer that a screen was opened with also names it.
 */
import type { OtherInsuranceRoutes } from '../../navigation/routes/accident';
import { type PurchaseScreens, PurchaseStack } from '../../Purchase/PurchaseStack';
import { type ChosenProduct, useInsurance } from '../../stores';
import PaymentNavigator from '../Payment';
import { AccidentGuarantees } from './AccidentGuarantees';
import { CYBER_INSURANCE, CyberOffer } from './CyberOffer';
import { InsuranceDetails } from './InsuranceDetails';
import { InsuranceOffer } from './InsuranceOffer';

const screensFor = (product: ChosenProduct): PurchaseScreens<OtherInsuranceRoutes> => ({
  InsuranceDetails: {
    component: InsuranceDetails,
    // The form can be opened without params. It then falls back on the stored product, just as
    // InsuranceDetails does.
    title: ({ params }) => (params?.item ?? product).value,
  },
  CyberOffer: { component: CyberOffer, title: CYBER_INSURANCE },
  InsuranceOffer: { component: InsuranceOffer, title: ({ params }) => params.item.offerHeader },
  AccidentGuarantees: {
    component: AccidentGuarantees,
    title: ({ params }) => params.offer.offerHeader,
  },
  InsurancePayment: { component: PaymentNavigator },
});

/** The purchase of an accident or cyber insurance: the customer, what he is offered, and the payment. */
export default function OtherInsuranceStack() {
  const { product } = useInsurance();
  return <PurchaseStack screens={screensFor(product)} />;
}
