/*
 * Checks caretIn on pairs of typed and shown text. The bar marks the caret and is removed before
 * the call: "4111|1" is "41111" with caret 4.
 */
import { caretIn } from './caretIn';

test.each([
  ['41112| 111', '4111 2|111'],
  ['4111 23|4 1', '4111 23|41'],
  ['4111|1', '4111| 1'],
  ['41x|11 1', '41|11 1'],
  ['5| / 30', '05| / 30'],
  ['34 ab|c', '34AB|C'],
])('the caret of "%s" stands so: "%s"', (before, after) => {
  const at = (text: string) => ({ text: text.replace('|', ''), caret: text.indexOf('|') });
  const typed = at(before);
  const shown = at(after);
  expect(caretIn(shown.text, typed.text, typed.caret)).toBe(shown.caret);
});
