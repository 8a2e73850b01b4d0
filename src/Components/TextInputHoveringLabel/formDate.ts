import dayjs, { readFormDay } from '../../dayjs';

/**
 * The day that a form's text names, such as "05/12/1990", as "1990-12-05". Nothing where it names
 * none. A missing text stands for today.
 */
export function readDate(text = dayjs().format('YYYY-MM-DD')): string {
  const isIso = /^\d{4}-\d{2}-\d{2}/.test(text);
  const day = isIso ? dayjs(text) : readFormDay(text);
  return day.isValid() ? day.format('YYYY-MM-DD') : '';
}

/** The time that a form's text names: "HH:mm", or nothing. A missing text stands for now. */
export const readTime = (text = dayjs().format('HH:mm')): string =>
  /^([01]\d|2[0-3]):[0-5]\d$/.test(text) ? text : '';
