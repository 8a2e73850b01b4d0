import { Hono } from 'hono';
import { cities, townsOf } from './data/places.ts';

const named = ({ name }: { name: string }) => ({ value: name });

/** Where health insurance has contracted institutions: everywhere. */
export const health = new Hono()
  .get('/getCitiesForNetworks', (c) => c.json(cities.map(named)))

  .get('/getDistrictsForNetworks/:cityName', (c) => {
    const city = cities.find(({ name }) => name === c.req.param('cityName'));
    return c.json(townsOf(city?.code ?? '').map(named));
  });
