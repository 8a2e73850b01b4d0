/*
 * Checks the three place lookups against a mocked fetch, with no network. Each test first sets the
 * next answer, then calls a lookup and compares its result, or the query and options that fetch
 * received last. The places are put together from a few shared components, so that a case can
 * leave one out or give one twice.
 */
import {
  getAddressDetailsFromLocation,
  getAddressWithPlacesAPI,
  getCoordinatesFromAddress,
} from './places';

/**
 * One Response object serves each call of this helper and its body can be read only once, so every
 * lookup needs an answer of its own.
 */
const answerWith = (body: unknown, status = 200) =>
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json(body, { status }));

const sent = () => {
  const [address, options] = jest.mocked(fetch).mock.lastCall ?? [];
  return { query: new URL(String(address)).searchParams, options };
};

const part = (long_name: string, ...types: string[]) => ({ long_name, types });
const street = part('Moda Cd.', 'route');
const number = part('12', 'street_number');
const county = part('Kadıköy', 'administrative_area_level_2', 'political');
const city = part('İstanbul', 'administrative_area_level_1', 'political');
const country = part('Türkiye', 'country', 'political');

const place = (...address_components: object[]) => ({
  geometry: { location: { lat: 40.98, lng: 29.02 } },
  formatted_address: 'Caferağa, Moda Cd. No:12, 34710 Kadıköy/İstanbul, Türkiye',
  address_components,
});

test('a typed text arrives as one value, and nothing of the customer with it', async () => {
  answerWith({ predictions: [{ place_id: 'p1' }] });
  const { predictions } = await getAddressWithPlacesAPI('Şişli & Moda=1');

  expect(predictions).toEqual([{ place_id: 'p1' }]);
  expect(sent().query.get('input')).toBe('Şişli & Moda=1');
  expect(sent().query.get('components')).toBe('country:tr');
  expect(sent().options).not.toHaveProperty('headers');
});

// With all parts, "Kadıköy/İstanbul," and "Türkiye" are cut out, and the spaces around them stay
// as two. Without a county the first component, the street, stands in; "Moda Cd./İstanbul," is not
// in the address, so only the country goes.
test.each([
  [
    'all parts',
    [street, part('Üsküdar', 'administrative_area_level_2'), county, city, country],
    { county: 'Kadıköy', city: 'İstanbul', formatted_address: 'Caferağa, Moda Cd. No:12, 34710  ' },
  ],
  [
    'no county',
    [street, city, country],
    {
      county: 'Moda Cd.',
      city: 'İstanbul',
      formatted_address: 'Caferağa, Moda Cd. No:12, 34710 Kadıköy/İstanbul, ',
    },
  ],
])('a place with %s', async (_, components, expected) => {
  answerWith({ result: place(...components) });
  expect(await getCoordinatesFromAddress('p1')).toEqual({
    location: { lat: 40.98, lng: 29.02 },
    ...expected,
  });
});

test('a position becomes address records', async () => {
  answerWith({ results: [place(street, number, county, city, country), place(city)] });
  const [best, next] = await getAddressDetailsFromLocation({ lat: 40.98, lng: 29.02 });

  expect(sent().query.get('latlng')).toBe('40.98,29.02');
  expect(best).toEqual({
    formattedAddress: 'Caferağa, Moda Cd. No:12, 34710 Kadıköy/İstanbul, Türkiye',
    streetName: 'Moda Cd.',
    streetNumber: '12',
    locality: 'Kadıköy',
    adminArea: 'İstanbul',
  });
  expect(next).toMatchObject({ streetName: '', locality: '', adminArea: 'İstanbul' });
});

test('a refused or empty answer is a failure', async () => {
  answerWith({}, 403);
  await expect(getAddressWithPlacesAPI('Moda')).rejects.toThrow('403');
  // The status is 200 here, so it is the missing result that must make the lookup reject.
  answerWith({ status: 'INVALID_REQUEST' });
  await expect(getCoordinatesFromAddress('p1')).rejects.toThrow();
});
