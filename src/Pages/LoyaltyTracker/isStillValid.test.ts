/*
 * Checks that today's date still counts and yesterday's does not, that a timestamp is judged by
 * the minute, and that an empty string is refused.
 */
import dayjs from '../../dayjs';
import { isStillValid } from './isStillValid';

test.each([
  [dayjs().format('YYYY-MM-DD'), true],
  [dayjs().subtract(1, 'day').format('YYYY-MM-DD'), false],
  [dayjs().add(1, 'minute').toISOString(), true],
  [dayjs().subtract(1, 'minute').toISOString(), false],
  ['', false],
])('a code that ends %s', (expireDate, isValid) => {
  expect(isStillValid(expireDate)).toBe(isValid);
});
