import dayjs, { type ConfigType } from 'dayjs';
import 'dayjs/locale/tr';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(customParseFormat);
dayjs.extend(relativeTime);
dayjs.locale('tr');

/** The date library as the whole app uses it: in Turkish. */
export default dayjs;

/** Reads "05-12-1990", as the insurer writes days: the day's first moment on this device. */
export const readDay = (day: string) =>
  dayjs(day.slice(0, 10).replaceAll('/', '-'), 'DD-MM-YYYY', true);

/**
 * Reads a moment as the insurer writes it, such as "2026-12-31T10:00:00Z". At other texts each engine
 * makes a guess of its own.
 */
export const readMoment = (moment: string) =>
  dayjs(/^\d{4}-\d\d-\d\d/.test(moment) ? moment : Number.NaN);

/** Sorts moments. One that cannot be read counts as the oldest. */
export const newestFirst = (one: string, other: string) =>
  (readMoment(other).valueOf() || 0) - (readMoment(one).valueOf() || 0);

/** A day or a moment, for the customer. One that cannot be read is shown as it came. */
export function shownDate(came: string, form = 'DD.MM.YYYY'): string {
  const date = [readDay(came), readMoment(came)].find((read) => read.isValid());
  return date ? date.format(form) : came;
}

/** Reads "05/12/1990", as forms hold days. */
export const readFormDay = (day: string) => dayjs(day, FORM_DAY);

const FORM_DAY = 'DD/MM/YYYY';

/** "05/12/1990", for a form. */
export const formDay = (day?: ConfigType) => dayjs(day).format(FORM_DAY);

/** A form's "05/12/1990" as the insurer writes it: "05-12-1990". */
export const dayForInsurer = (day: string) => day.replaceAll('/', '-');

/** A form's "05/12/1990" as the insurer writes a day of birth, with a time: "05-12-1990T00:00:00". */
export const birthForInsurer = (day: string) => `${dayForInsurer(day)}T00:00:00`;

/** The insurer's "05-12-1990" as a form holds it: "05/12/1990". */
export const dayFromInsurer = (day: string) => day.replaceAll('-', '/');

/** The term of a policy that begins now. */
export const yearFromToday = () => ({
  policyStartDate: dayjs().format('DD-MM-YYYY'),
  policyEndDate: dayjs().add(1, 'year').format('DD-MM-YYYY'),
});

/** "15 TEM", or nothing for a day that the insurer left open. */
export const shortDay = (day: string | null) =>
  shownDate(day ?? '', 'DD MMM').toLocaleUpperCase('tr');
