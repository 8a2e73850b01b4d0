import { fireBaseController } from '../controllers/fireBaseController';
import type { EventParameters } from '../platform/analytics';
import { useInsurance, usePolicies } from '../stores';

/** Counts what happens on the way to a policy, under the name of the product. */
export const logInPurchase = (event: string, details?: EventParameters) =>
  fireBaseController().logEvents(event, {
    policy_name: useInsurance.getState().product.name.toLocaleLowerCase('tr'),
    ...details,
  });

/** Counts a step that the customer has come to, together with what he chose on the first one. */
export function logPurchaseStep(step: string) {
  const { policyTransactionType } = usePolicies.getState();
  logInPurchase('purchase_steps', {
    step,
    ...(policyTransactionType && { transaction_type: policyTransactionType }),
  });
}
