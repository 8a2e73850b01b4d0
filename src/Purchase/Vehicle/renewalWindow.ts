import dayjs, { readDay } from '../../dayjs';
import type { IPolicyAssetDetailsResponse } from '../../services/vehicle';

/** How many days before its end the policy of a vehicle can be renewed. */
const RENEWAL_PERIOD = 30;

/** Why the policy of a vehicle cannot be renewed now; nothing when it can. */
export function refusalOfRenewal({
  referencePolicy,
}: IPolicyAssetDetailsResponse): string | undefined {
  if (!referencePolicy?.policyEndDate) {
    return 'Poliçenizin bitiş tarihi öğrenilemedi. Lütfen daha sonra tekrar deneyiniz.';
  }
  const daysLeft = readDay(referencePolicy.policyEndDate).diff(dayjs(), 'day');
  return daysLeft >= 0 && daysLeft <= RENEWAL_PERIOD
    ? undefined
    : 'Poliçeniz henüz yenileme dönemine girmemiştir.';
}
