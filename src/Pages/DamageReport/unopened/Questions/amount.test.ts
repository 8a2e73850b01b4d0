/*
 * Pins which typed texts `readAmount` turns into a number and which it refuses with undefined.
 */
import { readAmount } from './amount';

test.each([
  ['1000', 1000],
  ['1250,50', 1250.5],
  ['1.250,50', 1250.5],
  ['12.500', 12500],
  ['1250.5', 1250.5],
  ['', undefined],
  ['1e3', undefined],
  ['12,', undefined],
  ['bin lira', undefined],
])('"%s" is %p lira', (text, amount) => {
  expect(readAmount(text)).toBe(amount);
});
