/*
 * Drives `whileMoving` with fake timers, which move `Date.now()` along with them, to find the
 * exact millisecond at which a silent transfer ends, and to show that a jump of the clock grants a
 * new wait.
 */
import { LONGEST_SILENCE, whileMoving } from './whileMoving';

beforeEach(() => jest.useFakeTimers());

/** A transfer that gets on at these moments, and never ends by itself. */
function stalled(...moments: number[]) {
  const told = jest.fn();
  whileMoving((moved, signal) => {
    for (const moment of moments) setTimeout(moved, moment);
    signal.addEventListener('abort', () => told('aborted'));
    return new Promise(() => {});
  }).catch(() => told('failed'));
  return told;
}

// Each step starts the wait anew: after steps at 50,000 and 100,000 ms the end comes at 160,000,
// not at 60,000.
test.each([
  ['from its beginning', [], LONGEST_SILENCE],
  ['after its last step', [50_000, 100_000], 100_000 + LONGEST_SILENCE],
])('a transfer that stands still %s is ended', async (_, moments, end) => {
  const told = stalled(...moments);
  await jest.advanceTimersByTimeAsync(end - 1);
  expect(told).not.toHaveBeenCalled();

  await jest.advanceTimersByTimeAsync(1);
  // Sorted, because the order of the two does not matter here, only that each is told once.
  expect(told.mock.calls.flat().sort()).toEqual(['aborted', 'failed']);
});

test('a phone that has slept gets the time to hear what has come', async () => {
  const told = stalled();
  // This moves the clock without running timers. The first timeout then comes 600,000 ms late, far
  // beyond the 1,000 that are tolerated, and starts another full wait instead of failing.
  jest.setSystemTime(Date.now() + 10 * LONGEST_SILENCE);
  await jest.advanceTimersByTimeAsync(LONGEST_SILENCE);
  expect(told).not.toHaveBeenCalled();

  await jest.advanceTimersByTimeAsync(LONGEST_SILENCE);
  expect(told).toHaveBeenCalledWith('failed');
});
