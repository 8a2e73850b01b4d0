/*
 * Works out the monthly windows in which a customer can report the mileage of a policy, and what
 * each reading is worth. The windows aren't stored: they are derived anew from the start date, and
 * the policy's `mileages` map, keyed by notification number, is the only state. Reporting writes a
 * reading to that map, and the calendar and the results are read back from it. A reading is judged
 * by its distance from the latest earlier one.
 */
import type { Dayjs } from 'dayjs';
import type { IMileageCalendar } from '../../src/services/casco.ts';
import { refuse } from '../refusal.ts';
import { read, today, written } from './dates.ts';
import { earn } from './points.ts';
import { isRunning, type Policy } from './policies.ts';

/** Who drives fewer kilometres in a month earns points. */
const limit = 1_200;
const pointsOfMonth = 150;
const daysToReport = 10;

interface Period {
  /** 0 is the reading with which the policy begins. One more follows each month. */
  notificationNumber: number;
  start: Dayjs;
  end: Dayjs;
}

/**
 * Makes thirteen periods, numbers 0 to 12. Each start is counted from the start date and not from
 * the period before, so a policy of 31 January gets 28 or 29 February and then 31 March again.
 */
const periodsOf = ({ record }: Policy): Period[] =>
  Array.from({ length: 13 }, (_, notificationNumber) => {
    const start = read(record.startDate).add(notificationNumber, 'month');
    return { notificationNumber, start, end: start.add(daysToReport, 'day') };
  });

/**
 * A period ends in two ways: its reading is there, or its last day has gone by. The first is what
 * stops a second report, and so a second reward, in the same window.
 */
const isOver = ({ mileages }: Policy, { notificationNumber, end }: Period) =>
  mileages.has(notificationNumber) || end.isBefore(today());

/** The month for which the customer can report the mileage today. */
const openPeriod = (policy: Policy) =>
  periodsOf(policy).find((period) => !isOver(policy, period) && !period.start.isAfter(today()));

export const isToReport = (policy: Policy) =>
  policy.record.policyType.extCode === '762' &&
  isRunning(policy) &&
  openPeriod(policy) !== undefined;

export function calendarOf(policy: Policy): IMileageCalendar {
  const periods = periodsOf(policy);
  // Empty once no period is left. The next start and end dates are then undefined.
  const coming = periods.filter((period) => !isOver(policy, period));
  return {
    maxMileage: limit,
    lastMileageInform: mileageBefore(policy, periods.length),
    nextMileageInformStartDate: coming[0] && written(coming[0].start),
    nextMileageInformEndDate: coming[0] && written(coming[0].end),
    nextNotificationList: coming.map(({ notificationNumber, start, end }) => ({
      notificationNumber,
      startDate: written(start),
      endDate: written(end),
    })),
    pastNotificationList: periods
      .filter((period) => isOver(policy, period))
      .map(({ notificationNumber, start }) => {
        const { statusCode, message } = resultOf(policy, notificationNumber);
        return {
          notificationNumber,
          startDate: written(start),
          statusCode: String(statusCode),
          monthStatusMessage: message,
          contactMileage: policy.mileages.get(notificationNumber),
        };
      }),
  };
}

/** Takes the reading for the current month and pays out the points that it earns. */
export function reportMileage(policy: Policy, mileage: number) {
  const { notificationNumber } =
    openPeriod(policy) ?? refuse('Şu anda kilometre bildirim döneminde değilsiniz.');
  // Without an earlier reading the floor is 0, so the first one can be any mileage that isn't
  // negative.
  const last = mileageBefore(policy, notificationNumber) ?? 0;
  if (mileage < last) {
    refuse(`Girdiğiniz kilometre, son bildiriminizden (${last} km) düşük olamaz.`);
  }
  // The reading has to be stored first, because `resultOf` looks it up in the map.
  policy.mileages.set(notificationNumber, mileage);
  const result = resultOf(policy, notificationNumber);
  if (result.point > 0) {
    earn(policy.owner, 'tarvoCascoPoint', result.point, 'Tarvo Kasko kilometre bildirimi');
  }
  return result;
}

/**
 * The order of the checks counts: no reading, then nothing to compare it with, then the distance.
 * After 10,000 km, a reading of 11,199 earns 150 points, while 11,200 is exactly at the limit and
 * earns none. If a month was skipped, the distance since the last reading is still held against
 * the limit of one month.
 */
function resultOf(policy: Policy, month: number) {
  const mileage = policy.mileages.get(month);
  const last = mileageBefore(policy, month);
  if (mileage === undefined) {
    return { statusCode: 1, message: 'Kilometre bildirimi yapılmadı.', point: 0 };
  }
  if (last === undefined) {
    return { statusCode: 6, message: 'Başlangıç bildirimi yapıldı.', point: 0 };
  }
  return mileage - last < limit
    ? { statusCode: 0, message: `${pointsOfMonth} puan kazandınız.`, point: pointsOfMonth }
    : { statusCode: 2, message: 'Kilometre sınırını aştınız.', point: 0 };
}

/**
 * Looks through the months before `month`, without that month itself, and takes the latest that
 * has a reading. Month 0 has none before it, so the result is undefined.
 */
const mileageBefore = ({ mileages }: Policy, month: number) =>
  Array.from({ length: month }, (_, earlier) => mileages.get(earlier)).findLast(
    (mileage) => mileage !== undefined,
  );
