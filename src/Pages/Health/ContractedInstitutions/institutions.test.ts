import { manipulateDistance, placeOf } from './institutions';

test.each([
  [0.25, '250.0 m'],
  [1, '1.0 km'],
  [12.345, '12.3 km'],
])('a distance of %d km is shown as %s', (kilometres, text) =>
  expect(manipulateDistance(kilometres)).toBe(text),
);

test.each([
  [
    { parallel: '41.01', meridian: 28.9 },
    { latitude: 41.01, longitude: 28.9 },
  ],
  [{ parallel: '', meridian: '28.9' }, undefined],
  [{ parallel: null, meridian: null }, undefined],
])('an institution is on the map where its record says so: %j', (place, expected) =>
  // @ts-expect-error: the back-end may leave a place empty.
  expect(placeOf(place)).toEqual(expected),
);
