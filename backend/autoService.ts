/*
 * Offers the choices that lead to a garage, and finally the garages themselves. Requests repeat
 * the earlier choices, but the city list is the same for every service type and brand, and the
 * county list depends on the city alone.
 */
import { Hono } from 'hono';
import {
  brandsFor,
  citiesWithGarages,
  garagesIn,
  serviceTypes,
  townsWithGarages,
} from './data/garages.ts';
import { filledText, json, text } from './request.ts';

const garage = { serviceType: filledText, brand: filledText };

export const autoService = new Hono()
  .get('/service-types', (c) => c.json(serviceTypes))

  .post('/brands', json({ serviceType: filledText }), (c) =>
    c.json(brandsFor(c.req.valid('json').serviceType)),
  )

  .post('/cities', json(garage), (c) => c.json(citiesWithGarages))

  .post('/counties', json({ ...garage, city: filledText }), (c) =>
    c.json(townsWithGarages(c.req.valid('json').city)),
  )

  /** The place goes by other names where a speciality is wanted. */
  .post(
    '/contracted-services',
    json({
      city: text.optional(),
      county: text.optional(),
      cityCode: text.optional(),
      countyCode: text.optional(),
      brand: text.optional(),
      serviceType: text.optional(),
      specialityType: text.optional(),
    }),
    (c) => {
      // With { city: '34', cityCode: '06', specialityType: 'X' } the search runs in 06; without
      // the specialityType, or with an empty one, it runs in 34. A missing city or county becomes
      // an empty string.
      const { brand, specialityType, ...place } = c.req.valid('json');
      const [city = '', county = ''] = specialityType
        ? [place.cityCode, place.countyCode]
        : [place.city, place.county];
      return c.json(garagesIn(city, county, brand));
    },
  );
