/*
 * Spells one mobile number in several ways. A prefix goes only before a 5, so "0216" and "90" stay
 * whole.
 */
import { phoneNumberIn } from './phoneNumberIn';

test.each([
  ['5301111111', '5301111111'],
  ['0530 111 11 11', '5301111111'],
  ['+90 (530) 111 11 11', '5301111111'],
  ['00905301111111', '5301111111'],
  ['0', '0'],
  ['0216', '0216'],
  ['90', '90'],
])('"%s" is the number %s', (text, number) => {
  expect(phoneNumberIn(text)).toBe(number);
});
