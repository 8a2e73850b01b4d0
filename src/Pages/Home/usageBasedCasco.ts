import { type IPolicy, USAGE_BASED_CASCO } from '../../stores';

/** A casco insurance whose price follows the mileage that the customer reports. */
export const isUsageBasedCasco = ({ policyType }: IPolicy) =>
  Number(policyType.extCode) === USAGE_BASED_CASCO;

export const isDueForRenewal = (policy: IPolicy) =>
  policy.inRenewalPeriod && isUsageBasedCasco(policy);
