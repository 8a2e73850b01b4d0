/*
 * Checks which texts readDate and readTime take, that days come back as "YYYY-MM-DD", and that
 * other texts give an empty one.
 */
import { readDate, readTime } from './formDate';

test.each([
  ['05/12/1990', '1990-12-05'],
  ['05-12-1990', '1990-12-05'],
  ['1990-12-05', '1990-12-05'],
  ['1990-12-05T00:00:00', '1990-12-05'],
  ['', ''],
  ['yarın', ''],
])('the day of "%s" is "%s"', (text, day) => expect(readDate(text)).toBe(day));

test.each([
  ['09:30', '09:30'],
  ['', ''],
  ['05/12/1990', ''],
])('the time of "%s" is "%s"', (text, time) => expect(readTime(text)).toBe(time));
