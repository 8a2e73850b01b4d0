import dayjs from '../../dayjs';
import { isStillValid } from './isStillValid';

test.each([
  [dayjs().format('DD-MM-YYYY'), true],
  [dayjs().subtract(1, 'day').format('DD-MM-YYYY'), false],
  // Not the eleventh of a month long past.
  [dayjs().add(1, 'year').format('DD-MM-YYYYT00:00:00'), true],
  [dayjs().add(1, 'minute').toISOString(), true],
  [dayjs().subtract(1, 'minute').toISOString(), false],
  ['', false],
  [null, false],
])('a code that ends %s', (expireDate, isValid) => {
  expect(isStillValid(expireDate)).toBe(isValid);
});
