/*
 * Checks that the first agency returned lies within 0.1 degrees of the point asked for, near or
 * far, and that the point 0, 0 gives an empty list.
 */
import { agency } from './agency.ts';

const agenciesAt = async (latitude: number, longitude: number) => {
  // X carries the longitude and Y the latitude, the reverse of this function's parameters.
  const query = `coordinateX=${longitude}&coordinateY=${latitude}`;
  return (await agency.request(`/getAgenciesByCoordinates?${query}`)).json();
};

test.each([
  ['Hakkâri', 37.57, 43.74],
  ['Munich, where a developer may be', 48.14, 11.58],
])('there are agencies around %s', async (_, latitude, longitude) => {
  const [nearest] = await agenciesAt(latitude, longitude);
  expect(Math.abs(nearest.coordinateY - latitude)).toBeLessThan(0.1);
  expect(Math.abs(nearest.coordinateX - longitude)).toBeLessThan(0.1);
});

test('there is none for a county that nobody has chosen', async () =>
  expect(await agenciesAt(0, 0)).toEqual([]));
