/*
 * Checks that the search for health institutions finds more than three near the point asked for,
 * in Turkey or abroad.
 */
import { post } from './testClient.ts';

test.each([
  ['Ankara', 39.9, 32.86],
  ['Munich, where a developer may be', 48.14, 11.58],
])('there are institutions around %s', async (_, latitude, longitude) => {
  const { body } = await post('/health/getCorporationByDistance', {
    latitude,
    longitude,
    distance: 10,
    networkCode: 'TSS_Tamamlayıcı',
  });
  expect(body.length).toBeGreaterThan(3);
  for (const { parallel, meridian } of body) {
    // A tenth of a degree of latitude is about 11 km. Meridians converge, so 0.15 degrees of
    // longitude are about 13 km in Ankara and 11 km in Munich.
    expect(Math.abs(Number(parallel) - latitude)).toBeLessThan(0.1);
    expect(Math.abs(Number(meridian) - longitude)).toBeLessThan(0.15);
  }
});
