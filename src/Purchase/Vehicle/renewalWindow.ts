import dayjs, { readDay } from '../../dayjs';
import type { IPolicyAssetDetailsResponse } from '../../services/vehicle';

/** How many days before its end the policy of a vehicle can be renewed. */
const RENEWAL_PERIOD = 30;

/** Why the policy of a vehicle cannot be renewed now; nothing when it can. */
export function refusalOfRenewal({
  referencePolicy,
}: IPolicyAssetDetailsResponse): string | undefined {
  const end = readDay(referencePolicy?.policyEndDate ?? '');
  if (!end.isValid()) {
    return 'Poliçenizin bitiş tarihi öğrenilemedi. Lütfen daha sonra tekrar deneyiniz.';
  }
  const daysLeft = end.diff(dayjs(), 'day');
  return daysLeft >= 0 && daysLeft <= RENEWAL_PERIOD
    ? undefined
    : 'Poliçeniz henüz yenileme dönemine girmemiştir.';
}
