import { readDay } from './dayjs';
import type { IPolicy, IPolicyAssets, IPolicyGroupMap } from './stores';

/**
 * A policy that has not begun is shown with its first day, every other one with its last. Of a day that
 * cannot be read, there is nothing to show.
 */
function shownDay(startDate: string, endDate: string) {
  const start = readDay(startDate);
  return start.isAfter(Date.now()) ? start : readDay(endDate);
}

export function getMonthName(startDate: string, endDate: string): string {
  const day = shownDay(startDate, endDate);
  return day.isValid() ? day.format('MMM') : '';
}

export function getPolicyDate(startDate: string, endDate: string): number | undefined {
  return shownDay(startDate, endDate).date() || undefined;
}

/** Such as "3 ay sonra". */
export function humanizeDate(startDate: string, endDate: string): string {
  const day = shownDay(startDate, endDate);
  return day.isValid() ? day.fromNow() : '';
}

/** How much of a policy's term has passed: 0 before it begins, more than 100 after it has ended. */
export function calculatePercantageBetweeenTwoDates(startDate: string, endDate: string): number {
  const start = readDay(startDate).valueOf();
  const end = readDay(endDate).valueOf();
  const passed = ((Date.now() - start) / (end - start)) * 100;
  return Number.isNaN(passed) ? 100 : Math.max(0, passed);
}

/** Of an insured car: "34 ABC123". */
export const plateOfPolicy = ({ licencePlateCityCode, licencePlate }: IPolicyAssets): string =>
  [licencePlateCityCode, licencePlate].filter(Boolean).join(' ');

const EARTH_RADIUS = 6371;

/** Great-circle distance in kilometres between two points in degrees. */
export function calculateDistanceBetweenTwoCoordinates(
  lat1: number,
  lon1: number,
  lat2: number,
  lon2: number,
): number {
  const halfLatitude = toRad(lat2 - lat1) / 2;
  const halfLongitude = toRad(lon2 - lon1) / 2;
  const a =
    Math.sin(halfLatitude) ** 2 +
    Math.sin(halfLongitude) ** 2 * Math.cos(toRad(lat1)) * Math.cos(toRad(lat2));
  return EARTH_RADIUS * 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a));
}

export const toRad = (degrees: number) => (degrees * Math.PI) / 180;

export const capitalizeFirstLetters = (text: string) =>
  text
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ');

/** What a link says under a name: "" when it only names it, null when it does not. */
export function getParameterByName(name: string, url: string): string | null {
  // A "?" ends no search: parameters of an address inside the address are found, too.
  for (const { 0: match, 1: found, index } of url.matchAll(/[?&]([^?=&#]*)(?=[=&#]|$)/g)) {
    if (found !== name) continue;
    const [, value = ''] = url.slice(index + match.length).match(/^=([^&#]*)/) ?? [];
    return decoded(value);
  }
  return null;
}

function decoded(value: string): string {
  try {
    return decodeURIComponent(value.replaceAll('+', ' '));
  } catch {
    return value;
  }
}

/** When a policy ends, to sort by. One whose last day cannot be read comes after all others. */
const endOf = ({ endDate }: IPolicy) => readDay(endDate).valueOf() || Number.POSITIVE_INFINITY;

/** All policies in one list: those due for renewal first, then by the day on which they end. */
export const convertActivePoliciesToArray = (policies: IPolicyGroupMap): IPolicy[] =>
  Object.values(policies)
    .flat()
    .sort((a, b) => Number(b.inRenewalPeriod) - Number(a.inRenewalPeriod) || endOf(a) - endOf(b));
