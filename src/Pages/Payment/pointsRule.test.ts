/*
 * Checks amounts of points against a maximum of 1250.5, which may itself be used, and against the
 * minimum of 1 that holds for product 710 but not for 701.
 */
import { faultOfPoints } from './pointsRule';

test.each([
  ['', 701, undefined],
  ['0', 701, undefined],
  ['1250.5', 701, undefined],
  ['1250.51', 701, 'Maksimum kullanılabilen miktar 1250.5 puandır'],
  ['1.2.3', 701, 'Ondalık ayırıcı olarak nokta kullanınız'],
  ['.', 701, 'Ondalık ayırıcı olarak nokta kullanınız'],
  ['0.5', 710, 'Minimum kullanılabilen miktar 1 puandır'],
  ['0.5', 701, undefined],
])('%s points for product %i: %s', (amount, productCode, fault) => {
  expect(faultOfPoints(amount, { productCode, maximum: 1250.5 })).toBe(fault);
});
