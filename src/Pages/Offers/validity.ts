import { readDay } from '../../dayjs';

/**
 * How far away the end of a proposal is. Its last day counts as a whole once it has come: until then
 * its beginning is what is counted to.
 */
function endOf(validUntil = '') {
  const lastDay = readDay(validUntil);
  return lastDay.isAfter(Date.now()) ? lastDay : lastDay.endOf('day');
}

/** "3 gün kaldı", and nothing once the proposal has run out. A day that cannot be read stays as it came. */
export function timeLeft(validUntil: string) {
  const end = endOf(validUntil);
  if (!end.isValid()) return validUntil || undefined;
  return end.isAfter(Date.now()) ? `${end.fromNow(true)} kaldı` : undefined;
}

/** "3 gün sonra" or "3 gün önce", and nothing for a proposal without a last day. */
export function distanceToEnd(validUntil: string) {
  const end = endOf(validUntil);
  return end.isValid() ? end.fromNow() : validUntil || undefined;
}
