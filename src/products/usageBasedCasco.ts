import type { IPolicy } from '../stores';
import { products } from '.';

/** A casco insurance whose price follows the mileage that the customer reports. */
export const isUsageBasedCasco = ({ policyType }: IPolicy) =>
  Number(policyType.extCode) === products.tarvoCasco.extCode;

export const isDueForRenewal = (policy: IPolicy) =>
  policy.inRenewalPeriod && isUsageBasedCasco(policy);
