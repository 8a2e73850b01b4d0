import type { IPolicy } from '../../stores';

/** A casco insurance whose price follows the mileage that the customer reports. */
export const isUsageBasedCasco = ({ policyType }: IPolicy) => String(policyType.extCode) === '762';

export const isDueForRenewal = (policy: IPolicy) =>
  policy.inRenewalPeriod && isUsageBasedCasco(policy);
