/*
 * Checks that a permission already granted answers alone: the faked getCurrentPosition never calls
 * back, so waiting for it would hang.
 */
import { askForExactLocation } from './location.web';

test('who lets the page know his place already does not wait for it twice', async () => {
  const geolocation = { getCurrentPosition: () => {} };
  const permissions = { query: async () => ({ state: 'granted' }) };
  Object.assign(navigator, { geolocation, permissions });
  expect(await askForExactLocation()).toBe(true);
});
