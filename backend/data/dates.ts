import dayjs, { type Dayjs } from 'dayjs';

export const today = () => dayjs().startOf('day');

export const inDays = (days: number) => today().add(days, 'day');
export const inMonths = (months: number) => today().add(months, 'month');

/** "DD-MM-YYYY", as the insurer writes days. */
export const written = (day: Dayjs) => day.format('DD-MM-YYYY');

/** "DD/MM/YYYY", for what the app shows as it comes. */
export const shown = (day: Dayjs) => day.format('DD/MM/YYYY');

export const read = (day: string) => dayjs(day.slice(0, 10).split('-').reverse().join('-'));
