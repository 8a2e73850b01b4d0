import dayjs, { readDay } from '../../dayjs';

/** A code that ends on a day can be used until the day is over. */
export function isStillValid(expireDate?: string | null): boolean {
  const [day] = expireDate?.match(/^\d{2}-\d{2}-\d{4}/) ?? [];
  const end = day ? readDay(day).endOf('day') : dayjs(expireDate);
  return end.isAfter(dayjs());
}
