/*
 * Holds the clock at 20:00 on 10 May 2026 and checks both texts for days around it.
 */
import { distanceToEnd, timeLeft } from './validity';

// The last day of a proposal, at 20:00.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 10, 20) }));

// 13 May begins 52 hours later and 8 May ended 44 hours earlier; both round to 2 days.
test.each([
  ['13-05-2026', '2 gün kaldı', '2 gün sonra'],
  ['10-05-2026', '4 saat kaldı', '4 saat sonra'],
  ['09-05-2026', undefined, '20 saat önce'],
  ['08-05-2026', undefined, '2 gün önce'],
  ['', undefined, undefined],
])('a proposal that can be bought until %s', (validUntil, left, distance) => {
  expect(timeLeft(validUntil)).toBe(left);
  expect(distanceToEnd(validUntil)).toBe(distance);
});
