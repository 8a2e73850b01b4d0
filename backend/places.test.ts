/*
 * Checks the place routes against each other: a typed text leads to a prediction, its id to an
 * address, and the position of that address back to the same city. Turkish letters and capitals
 * are covered, and places that are not found.
 */
import { places } from './places.ts';

const ask = async (path: string, query: Record<string, string>) =>
  (await places.request(`${path}/json?${new URLSearchParams(query)}`)).json();

test.each([
  ['ığdır', 'Iğdır, Türkiye'],
  ['KADIKÖY', 'Kadıköy/İstanbul, Türkiye'],
  ['caferaga, kadikoy', expect.stringContaining('Caferağa, ')],
])('"%s" is found, and its position leads back there', async (input, address) => {
  const { predictions } = await ask('/place/autocomplete', { input });
  expect(predictions[0].description).toEqual(address);

  const { result } = await ask('/place/details', { placeid: predictions[0].place_id });
  expect(result.formatted_address).toEqual(address);
  const { lat, lng } = result.geometry.location;
  const { results } = await ask('/geocode', { latlng: `${lat},${lng}` });
  // The city stands last but one among the components, before the country. The way back is
  // compared by city alone, as the nearest address to a position may bear another name.
  const city = result.address_components.at(-2).long_name;
  expect(results[0].formatted_address).toContain(`/${city}, Türkiye`);
});

test('the middle of Kadıköy is not called after its edge', async () => {
  const { results } = await ask('/geocode', { latlng: '40.99,29.029' });
  expect(results[0].formatted_address).toMatch(/^Osmanağa, /);
});

test('what is nowhere in Turkey has no address', async () => {
  expect((await ask('/place/autocomplete', { input: 'Atlantis' })).predictions).toEqual([]);
  expect((await ask('/geocode', { latlng: '0,0' })).results).toEqual([]);
  // An unknown id is an invalid request, whereas a search without a hit gives an empty list.
  expect(await ask('/place/details', { placeid: 'x' })).toEqual({ status: 'INVALID_REQUEST' });
});
