import dayjs, { readDay } from '../../dayjs';
import type { IPolicyAssetDetailsResponse } from '../../services/vehicle';

/** How many days before its end the policy of a vehicle can be renewed. */
const RENEWAL_PERIOD = 30;

export const NOT_YET_RENEWABLE = 'Poliçeniz henüz yenileme dönemine girmemiştir.';

export function isInRenewalPeriod({ referencePolicy }: IPolicyAssetDetailsResponse): boolean {
  const daysLeft = readDay(referencePolicy?.policyEndDate ?? '').diff(dayjs(), 'day');
  return daysLeft >= 0 && daysLeft <= RENEWAL_PERIOD;
}
