/*
 * Checks how places are made from what the services answer, and the texts and addresses that are
 * derived from them.
 */
import { directionsTo, distanceBetween, placeOfAgency, placeOfService } from './places';

/**
 * The first distance is 0.031058 × 111.05, about 3.449 kilometres, just short of being rounded up
 * to 3.5. The second is 40 metres, which one decimal shows as 0.0.
 */
const start = { latitude: 41, longitude: 29 };

// Along a meridian, one degree is 111.05 kilometres there.
test.each([
  [0.031_058, '3.4 km'],
  [0.000_36, '0.0 km'],
])('%d degrees further north are %s', (degrees, text) =>
  expect(distanceBetween(start, { ...start, latitude: 41 + degrees })).toBe(text),
);

test('agencies tell their longitude first, auto services their latitude', () => {
  const place = { address: 'Moda', coordinateX: 29.03, coordinateY: 40.98 };
  const agency = { ...place, agencyTitle: 'Moda Sigorta', agencyPhone: ' 216 ' };
  expect(placeOfAgency(agency)).toMatchObject({
    phone: '216',
    position: { latitude: 40.98, longitude: 29.03 },
  });
  // The same pair of numbers as for the agency, so only the order in which they are read can make
  // the positions differ.
  const service = { ...place, title: 'Moda Oto', phone: '' };
  expect(placeOfService(service).position).toEqual({ latitude: 29.03, longitude: 40.98 });
});

// A slash in an address has to become `%2F`, or it would begin another part of the path. The start
// is empty here, hence the two slashes after `dir`.
test.each([
  ['its address, whatever is in it', 'No: 4/2 Çeşme', 'No%3A%204%2F2%20%C3%87e%C5%9Fme'],
  ['its point on the map where it has no address', '', '41%2C29'],
])('the way to a place ends at %s', (_, address, end) =>
  expect(directionsTo({ id: '1', title: '', phone: '', address, position: start }, '')).toBe(
    `https://www.google.com/maps/dir//${end}/@41,29,13z`,
  ),
);
