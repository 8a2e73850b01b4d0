/*
 * Checks the order of coverLabel's rules: an amount of 0 beats the class, so 1000571 gives
 * nothing, and the class beats an amount of 15.
 */
import { coverLabel } from './covers';

test.each([
  ['1000571', 15, 'Üst Segment'],
  ['1000570', 7, 'Normal Segment'],
  ['1000571', 0, undefined],
  ['1', 9999999999, 'Sınırsız'],
  ['1', 99999999, 'Sınırsız'],
  ['1', 1234.5, '1,234.5 ₺'],
])('a cover %s of %s', (extCode, coverInsuranceAmountSystem, label) => {
  const coverExtCode = { extCode, value: 'Teminat' };
  expect(coverLabel({ coverExtCode, coverInsuranceAmountSystem })).toBe(label);
});
