import type { IPolicy } from '../../../stores';
import { isUsageBasedCasco } from '../usageBasedCasco';

const PET = '255';

/** Green card and two kinds of policies that the customer renews elsewhere. */
const RENEWED_ELSEWHERE = ['416', '952', '957'];

const codeOf = ({ policyType }: IPolicy) => String(policyType.extCode);

/** Whether the card says that the policy is due for renewal. */
export const isRenewalDue = (policy: IPolicy) => policy.inRenewalPeriod && codeOf(policy) !== PET;

/** Whether the customer can renew the policy from its card. */
export const canRenew = (policy: IPolicy) =>
  isRenewalDue(policy) &&
  (isUsageBasedCasco(policy) ||
    (!policy.disablePolicyRenewal && !RENEWED_ELSEWHERE.includes(codeOf(policy))));

/** Pet policies are not renewed in the app. No later screen that reads one must offer it. */
export function withdrawPetRenewals(policies: IPolicy[]) {
  for (const policy of policies) {
    if (codeOf(policy) === PET) policy.inRenewalPeriod = false;
  }
}
