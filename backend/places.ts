/*
 * Looks up Turkish addresses by text, by id and by position. The id of a prediction is what the
 * details route expects, and `described` shapes the address in all three answers.
 */
import { Hono } from 'hono';
import { addressAt, addressesLike, addressWithId, described } from './data/addresses.ts';

/** Answers as the maps platform does, which no developer's machine needs a key for then. */
export const places = new Hono()
  .get('/place/autocomplete/json', (c) => {
    // At most five predictions are answered, in the order of `addressesLike`.
    const predictions = addressesLike(c.req.query('input') ?? '')
      .slice(0, 5)
      .map((address) => ({
        place_id: address.id,
        description: described(address).formatted_address,
      }));
    return c.json({ status: predictions.length > 0 ? 'OK' : 'ZERO_RESULTS', predictions });
  })

  .get('/place/details/json', (c) => {
    const address = addressWithId(c.req.query('placeid') ?? '');
    return c.json(
      address ? { status: 'OK', result: described(address) } : { status: 'INVALID_REQUEST' },
    );
  })

  .get('/geocode/json', (c) => {
    // A missing part becomes NaN instead of undefined: "40.99" gives that latitude and no usable
    // longitude.
    const [lat = Number.NaN, lng = Number.NaN] = (c.req.query('latlng') ?? '')
      .split(',')
      .map(Number);
    const address = addressAt({ lat, lng });
    return c.json(
      address
        ? { status: 'OK', results: [described(address)] }
        : { status: 'ZERO_RESULTS', results: [] },
    );
  });
