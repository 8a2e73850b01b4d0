/*
 * Pins down which texts count as an odometer reading and which give undefined, with commas
 * accepted only where they part thousands.
 */
import { readMileage } from './mileage';

test.each([
  ['0', 0],
  ['007', 7],
  ['12345', 12_345],
  ['12,345', 12_345],
  ['1,234,567', 1_234_567],
  ['1,234.5', 1_234.5],
  ['.5', 0.5],
  ['$1,000', 1_000],
  ['', undefined],
  ['$', undefined],
  ['12.345', undefined],
  ['12,34', undefined],
  ['0,123', undefined],
  ['1 234', undefined],
  ['-5', undefined],
  ['1234\n', undefined],
])('the reading %j is %s', (text, mileage) => {
  expect(readMileage(text)).toBe(mileage);
});
