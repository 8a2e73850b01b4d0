import { readDay } from '../../../dayjs';
import type { IPolicy } from '../../../stores';

/** Cyber insurances number their endorsements without a leading zero. */
const CYBER = '483';

/** The policy itself, and each change that has been made to it since. */
export function endorsementsOf({ endorsementNumber, policyType }: IPolicy) {
  const last = Number.parseInt(endorsementNumber, 10);
  return Array.from({ length: last + 1 }, (_, index) => ({
    endorsementNumber: String(index).padStart(policyType.extCode === CYBER ? 1 : 2, '0'),
    label: index === 0 ? 'Ana Poliçe' : `Ek ${index}`,
  }));
}

/** The insurer looks for such policies elsewhere. One that ends today has ended. */
export const isExpiredOrFuture = ({ startDate, endDate }: IPolicy) =>
  readDay(endDate).isBefore(Date.now()) || readDay(startDate).isAfter(Date.now());
