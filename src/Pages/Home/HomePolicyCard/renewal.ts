import { renewalOf } from '../../../products';
import { isUsageBasedCasco } from '../../../products/usageBasedCasco';
import type { IPolicy } from '../../../stores';

/** Whether the customer can renew a policy that is due from its card. */
export const canRenew = (policy: IPolicy) =>
  isUsageBasedCasco(policy) || (!policy.disablePolicyRenewal && renewalOf(policy) !== undefined);
