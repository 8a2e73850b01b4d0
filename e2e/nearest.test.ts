/*
 * Looks for agencies first by the position of the browser, then by a chosen city and county, and
 * last by a marker on the map.
 */
import { expect } from '@playwright/test';
import { skipOnboarding } from './app.ts';
import { choose, control } from './purchase.ts';
import { test } from './test.ts';

test.use({
  permissions: ['geolocation'],
  geolocation: { latitude: 39.9, longitude: 32.86 },
});

test('somebody finds an agency near him, and one where he spends his holidays', async ({
  page,
}) => {
  await skipOnboarding(page);
  await page.getByLabel('Menü').click();
  await page.getByText('En Yakın', { exact: true }).click();
  await control(page, 'TheNearest:acente').click();
  const nearest = control(page, 'Agency:agency/0');
  // Wants the city first and a distance after it. The locator is used again below, where the
  // filter has put another agency in first place.
  await expect(nearest).toContainText(/Ankara.* km/);

  await control(page, 'Agency:filter').click();
  await choose(page, 'Agency:city', 'İzmir');
  await choose(page, 'Agency:county', 'Çeşme');
  await control(page, 'Agency:filterButton').click();
  await expect(nearest).toContainText('Çeşme / İzmir');

  // Markers and agencies share their numbering: pressing marker 1 must bring agency 1 into view
  // completely.
  await control(page, 'Agency:marker/1').click();
  await expect(control(page, 'Agency:agency/1')).toBeInViewport({ ratio: 1 });
  await expect(control(page, 'Agency:directions')).toBeInViewport({ ratio: 1 });
});
