/*
 * Checks which refusals yield the service's own text and which fall back to the general one.
 */
import { giftCodeRefusal } from './giftCodeRefusal';

const DEFAULT = 'İşleminiz tamamlanamadı. Lütfen daha sonra tekrar deneyiniz.';
const soldOut = '{"errors":{"errorDescription":"Kodlar tükendi [2/2]."}}';

// The first text has brackets of its own, so the cut must fall at the first bracket. In the second
// row nothing wraps the JSON, and the cut falls inside the description. In the third there is no
// bracket: indexOf gives -1, so the slice starts at 0 and drops the final stop.
test.each([
  [`400 Bad Request: [${soldOut}]`, 'Kodlar tükendi [2/2].'],
  [`${soldOut};`, DEFAULT],
  ['{"errors":{"errorDescription":"Kodlar tükendi."}}.', 'Kodlar tükendi.'],
  ['400 Bad Request: [{"errors":{"errorDescription":null}}]', DEFAULT],
  ['400 Bad Request: [{"errors":null}]', DEFAULT],
  ['400 Bad Request: [null]', DEFAULT],
  ['Kampanya bulunamadı.', DEFAULT],
  ['', DEFAULT],
])('the refusal "%s" is told as "%s"', (exceptionMsg, message) => {
  expect(giftCodeRefusal({ status: 400, data: { exceptionMsg } })).toBe(message);
});

test('without an answer there is a text, too', () => {
  expect(giftCodeRefusal(undefined)).toBe(DEFAULT);
});
