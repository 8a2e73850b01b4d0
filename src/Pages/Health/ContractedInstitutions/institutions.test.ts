/*
 * Pins the change of unit at exactly one kilometre and the single decimal.
 */
import { manipulateDistance } from './institutions';

test.each([
  [0.25, '250.0 m'],
  [1, '1.0 km'],
  [12.345, '12.3 km'],
])('a distance of %d km is shown as %s', (kilometres, text) =>
  expect(manipulateDistance(kilometres)).toBe(text),
);
