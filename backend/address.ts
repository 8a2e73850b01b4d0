/*
 * Answers the lookups that lead from a city down to a single dwelling, each taking a code that an
 * earlier step returned, and lists banks, their branches and finance companies. Cities, towns,
 * villages and quarters go out as an object of names by code, the rest as the data modules give
 * it. A missing query parameter is looked up as an empty code. The last route alone needs a
 * session.
 */
import { Hono } from 'hono';
import type { IPlace } from '../src/services/agency.ts';
import {
  buildingsOf,
  dwellingsOf,
  dwellingWithCode,
  quartersOf,
  streetsOf,
  villagesOf,
} from './data/addressRegister.ts';
import { banks, branchesOf, financeCompanies } from './data/creditors.ts';
import { daskFor } from './data/housing.ts';
import { cities, townsOf } from './data/places.ts';
import { refuse } from './refusal.ts';
import { filledText, json, tckn } from './request.ts';
import { signedIn } from './session.ts';

/**
 * Two places with the same code would leave only the later one. JavaScript puts keys such as 34
 * first, in rising order, whatever the order of the list, while a key such as 01 follows after
 * them.
 */
const namesByCode = (places: IPlace[]) =>
  Object.fromEntries(places.map(({ code, name }) => [code, name]));

/** Places of the national address register, and creditors. */
export const address = new Hono()
  .get('/getCities', (c) => c.json({ data: namesByCode(cities) }))

  .get('/getDistricts', (c) =>
    c.json({ data: namesByCode(townsOf(c.req.query('cityCode') ?? '')) }),
  )

  .get('/getVillages', (c) =>
    c.json({ data: namesByCode(villagesOf(c.req.query('districtCode') ?? '')) }),
  )

  .get('/getQuarters', (c) =>
    c.json({ data: namesByCode(quartersOf(c.req.query('villageCode') ?? '')) }),
  )

  .get('/getQuarterStreets', (c) => c.json({ data: streetsOf(c.req.query('quarterCode') ?? '') }))

  .get('/getBuildingByStreet', (c) =>
    c.json({ data: buildingsOf(c.req.query('streetCode') ?? '') }),
  )

  .get('/getUavtCodes', (c) => c.json({ data: dwellingsOf(c.req.query('buildingCode') ?? '') }))

  .get('/getUavtAddressCodeDetail', (c) =>
    c.json({ data: dwellingWithCode(c.req.query('uavtCode') ?? '') }),
  )

  .get('/getBanks', (c) => c.json({ data: banks }))

  .get('/getBanksBranch', (c) => c.json({ data: branchesOf(c.req.query('bankCode') ?? '') }))

  .get('/getFinance', (c) => c.json({ data: financeCompanies }))

  .post('/get-policies-with-uavt-and-tckn', signedIn, json({ uavtCode: filledText, tckn }), (c) => {
    const { uavtCode } = c.req.valid('json');
    // The search goes by the customer of the session, not by the tckn in the body.
    const earthquakePolicy = daskFor(c.var.customer, uavtCode);
    return earthquakePolicy
      ? c.json(earthquakePolicy.record.policyNumber)
      : refuse('Bu adrese ait DASK poliçeniz bulunmamaktadır.');
  });
