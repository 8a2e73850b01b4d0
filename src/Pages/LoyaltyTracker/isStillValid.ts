import dayjs, { readMoment } from '../../dayjs';

/** A code that ends on a day can be used until the day is over. */
export function isStillValid(expireDate: string): boolean {
  const end = readMoment(expireDate);
  const isDay = expireDate.length === 'YYYY-MM-DD'.length;
  return (isDay ? end.endOf('day') : end).isAfter(dayjs());
}
