/*
 * Runs isRefusal over five failures, from a bare 400 to no answer at all, and pins which of them
 * count as refusals.
 */
import { isRefusal } from './backend.types';

const withCode = { exceptionCode: 'GD2000633' };

test.each([
  ['400', { status: 400, data: '' }, true],
  ['500 with a reason', { status: 500, data: withCode }, true],
  ['500', { status: 500, data: '<html>' }, false],
  ['503, when all is out of order,', { status: 503, data: withCode }, false],
  ['nothing', undefined, false],
])('an answer of %s is a refusal or not', (_, failure, isRefused) => {
  expect(isRefusal(failure)).toBe(isRefused);
});
