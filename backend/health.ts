/*
 * Answers the steps towards health insurance: cities and towns, institutions near a point or in a
 * town, a first check of height and weight, and offers. Both proposal routes go through offersFor,
 * which repeats the check of the body, finds the customer by TCKN and hands over to offerHealth.
 * One route returns the whole list, the other its first entry.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type {
  IHealthPremiumRequest,
  INearbyInstitutionsRequest,
  ITownInstitutionsRequest,
} from '../src/services/health.ts';
import type { IHealthRequest } from '../src/stores/useHealth.ts';
import { sellerTo } from './data/agencies.ts';
import { customerWithTckn } from './data/customers.ts';
import { offerHealth, packageTypes } from './data/healthPackages.ts';
import { institutionsIn, institutionsNear, networks } from './data/institutions.ts';
import { cities, townsOf } from './data/places.ts';
import { refuse } from './refusal.ts';
import { agencyAndChannel, filledText, flag, json, number, type Shape, tckn } from './request.ts';

const named = ({ name }: { name: string }) => ({ value: name });

/**
 * Centimetres or kilograms, in whole numbers. The minimum of 1 keeps a height of zero out of the
 * division in assertInsurable.
 */
const measure = number.int().min(1).max(999);
const networkCode = z.enum(networks);

const person: Shape<IHealthPremiumRequest> = {
  height: measure,
  weight: measure,
  tckn,
  extContactNumber: filledText,
};

/**
 * Both proposal routes add packageTypeVORef themselves: createProposals accepts no value for it,
 * createProposal requires one of packageTypes. Since healthDeclared must be true, an application
 * without the declaration is rejected.
 */
const application: Shape<Omit<IHealthRequest, 'packageTypeVORef'>> = {
  ...person,
  networkCode,
  healthDeclared: z.literal(true),
  birthCoverageAdded: flag,
  ivfCoverageAdded: flag,
};

/** Complementary health insurance. It has contracted institutions everywhere. */
export const health = new Hono()
  .get('/getCitiesForNetworks', (c) => c.json(cities.map(named)))

  .get('/getDistrictsForNetworks/:cityName', (c) => {
    // The path carries the name of the city, but towns are looked up by its code.
    const city = cities.find(({ name }) => name === c.req.param('cityName'));
    return c.json(townsOf(city?.code ?? '').map(named));
  })

  .post('/calculatePremium', agencyAndChannel, json<IHealthPremiumRequest>(person), (c) => {
    assertInsurable(c.req.valid('json'));
    return c.json({});
  })

  .post(
    '/getCorporationByDistance',
    json<INearbyInstitutionsRequest>({
      distance: number.min(1).max(200),
      latitude: number,
      longitude: number,
      networkCode,
    }),
    (c) => {
      const { latitude: lat, longitude: lng, distance, networkCode } = c.req.valid('json');
      return c.json(institutionsNear({ lat, lng }, distance, networkCode));
    },
  )

  .post(
    '/getCorporationByCityCodeAndCountyCode',
    json<ITownInstitutionsRequest>({ cityName: filledText, countyName: filledText, networkCode }),
    (c) => {
      const { cityName, countyName, networkCode } = c.req.valid('json');
      return c.json(institutionsIn(cityName, countyName, networkCode));
    },
  )

  .post(
    '/createProposals',
    agencyAndChannel,
    json<IHealthRequest>({ ...application, packageTypeVORef: z.undefined().optional() }),
    (c) => c.json(offersFor(c.req.valid('json'), c.req.header('agency-code'))),
  )

  .post(
    '/createProposal',
    agencyAndChannel,
    json<IHealthRequest>({ ...application, packageTypeVORef: z.enum(packageTypes) }),
    (c) => c.json(offersFor(c.req.valid('json'), c.req.header('agency-code'))[0]),
  );

/**
 * In kilograms per square metre. Exactly 15 and exactly 40 still pass.
 */
const LEAST_BODY_MASS = 15;
const HIGHEST_BODY_MASS = 40;

/**
 * Divides the weight by the square of the height in metres. At 170 cm, 60 kg give 60 / 2.89, about
 * 20.8, and pass, while 170 kg give about 58.8 and are refused.
 */
function assertInsurable({ height, weight }: Pick<IHealthRequest, 'height' | 'weight'>) {
  const bodyMass = weight / (height / 100) ** 2;
  if (bodyMass < LEAST_BODY_MASS || bodyMass > HIGHEST_BODY_MASS) {
    refuse('Boy ve kilo bilgilerinize göre sağlık sigortası teklifi oluşturulamamaktadır.');
  }
}

/**
 * The body is checked before the customer is looked up, so a request that fails on both counts is
 * refused for height and weight.
 */
function offersFor(request: IHealthRequest, agencyCode = '') {
  assertInsurable(request);
  const owner =
    customerWithTckn(request.tckn) ??
    refuse('Bu TC Kimlik Numarası ile kayıtlı bir müşteri bulunamadı. Lütfen kayıt olunuz.', {
      exceptionCode: 'GD2000633',
    });
  return offerHealth(owner, request, sellerTo(owner, agencyCode));
}
