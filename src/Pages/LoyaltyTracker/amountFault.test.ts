/*
 * Tries every refusal and both edges of the allowed range, 1 and 100, for a balance of 100.
 */
import { amountFault } from './amountFault';

test.each([
  ['', /değeri giriniz/],
  ['on', /geçerli/],
  ['1e2', /geçerli/],
  ['-5', /geçerli/],
  ['2.5', /geçerli/],
  ['0', /0'dan farklı/],
  ['1', undefined],
  ['100', undefined],
  ['101', /daha düşük/],
])('of a balance of 100, "%s"', (amount, fault) => {
  if (fault) expect(amountFault(amount, 100)).toMatch(fault);
  else expect(amountFault(amount, 100)).toBeUndefined();
});
