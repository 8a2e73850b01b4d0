/*
 * Pins how full, timed, unpadded and absent dates are shown, the day as written.
 */
import { formatDate } from './formatDate';

test.each([
  ['2027-01-05', '05/01/2027'],
  ['2027-01-05T23:30:00+03:00', '05/01/2027'],
  ['2027-1-5', '05/01/2027'],
  ['', ''],
  [null, ''],
])('%s is shown as "%s"', (date, expected) => {
  expect(formatDate(date)).toBe(expected);
});
