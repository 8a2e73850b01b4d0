import { isOneOf, products } from '../../../products';
import { isUsageBasedCasco } from '../../../products/usageBasedCasco';
import type { IPolicy } from '../../../stores';

const isPet = ({ policyType }: IPolicy) => Number(policyType.extCode) === products.pet.extCode;

/** Whether the card says that the policy is due for renewal. */
export const isRenewalDue = (policy: IPolicy) => policy.inRenewalPeriod && !isPet(policy);

/** Whether the customer can renew the policy from its card. */
export const canRenew = (policy: IPolicy) =>
  isRenewalDue(policy) &&
  (isUsageBasedCasco(policy) ||
    (!policy.disablePolicyRenewal && !isOneOf('renewedElsewhere', policy.policyType.extCode)));

/** Pet policies are not renewed in the app. No later screen that reads one must offer it. */
export function withdrawPetRenewals(policies: IPolicy[]) {
  for (const policy of policies) {
    if (isPet(policy)) policy.inRenewalPeriod = false;
  }
}
