import type { EventParameters } from '../platform/analytics';
import { useInsurance, usePayment } from '../stores';
import type { Area } from '../stores/areas';
import { fireBaseController } from './fireBaseController';

/** Counts what happens on the way to a policy, under the name of the product. */
export const logInPurchase = (area: Area, event: string, details?: EventParameters) =>
  fireBaseController().logEvents(event, {
    policy_name: useInsurance.in(area).product.name.toLocaleLowerCase('tr'),
    ...details,
  });

/** Counts a step that the customer has come to, together with what he chose on the first one. */
export function logPurchaseStep(area: Area, step: string, event = 'purchase_steps') {
  const { policyTransactionType } = useInsurance.in(area);
  logInPurchase(area, event, {
    step,
    ...(policyTransactionType && { transaction_type: policyTransactionType }),
  });
}

/** The product as the analytics service counts what is sold. */
export function itemOnSale(area: Area, price: number) {
  const { product, insurance } = useInsurance.in(area);
  const name = product.name.toLocaleLowerCase('tr');
  return {
    item_id: String(product.extCode),
    item_name: name,
    item_brand: 'Velmira Sigorta',
    item_category: insurance.name,
    item_category2: name,
    item_variant: `${name}-${usePayment.in(area).paymentCardPackageTitle}`,
    price,
  };
}
