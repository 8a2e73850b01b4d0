/*
 * Checks how the start of a cover moves and limits its end, with the clock held at 20 May 2027.
 */
import { possibleEnds, withStart } from './greenCardFields';

beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 4, 20, 9, 30) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['31/05/2027', '10/06/2027', '10/06/2027'],
  ['10/06/2027', '10/06/2027', '11/06/2027'],
  ['31/12/2027', '10/06/2027', '01/01/2028'],
])('a start on %s leaves or moves the end of %s: %s', (startDate, endDate, moved) => {
  expect(withStart(startDate, endDate)).toEqual({ startDate, endDate: moved });
});

// Sixty days from 20 May is 19 July, the latest end. A start on 1 September lies beyond it, which
// leaves 2 September alone.
test.each([
  ['31/05/2027', new Date(2027, 5, 1), new Date(2027, 6, 19)],
  ['01/09/2027', new Date(2027, 8, 2), new Date(2027, 8, 2)],
])('a cover from %s ends after it, and within sixty days where it can', (start, first, last) => {
  expect(possibleEnds(start)).toEqual({ first, last });
});
