/*
 * Lists cities, the towns of a city, and the agencies of a county or around a point. The town list
 * takes its city code from the path or from the query. Coordinates arrive as text and become
 * numbers, Y as latitude and X as longitude.
 */
import { Hono } from 'hono';
import { agenciesIn, agenciesNear, cities, townsOf } from './data/places.ts';

export const agency = new Hono()
  .get('/getTurkishCities', (c) => c.json({ cities }))

  .get('/getTownListByCode/:cityCode', (c) => c.json({ towns: townsOf(c.req.param('cityCode')) }))

  .get('/getTownListByCode', (c) => c.json({ towns: townsOf(c.req.query('cityCode') ?? '') }))

  .get('/getAgencyByCityCodeAndCountyCode', (c) =>
    c.json(agenciesIn(c.req.query('countyCode') ?? '')),
  )

  .get('/getAgenciesByCoordinates', (c) =>
    c.json(
      agenciesNear({
        lat: Number(c.req.query('coordinateY')),
        lng: Number(c.req.query('coordinateX')),
      }),
    ),
  );
