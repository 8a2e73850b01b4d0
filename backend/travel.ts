/*
 * Sells travel insurance: the routes check the age of the buyer, look for a policy that overlaps
 * the journey, and make offers. The shapes refuse a bad request before a handler runs, and known
 * then turns the identity number into a customer or refuses. Both proposal routes share offersFor
 * and differ in the package type they accept and in how much of the list they return.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { ICreateTravelProposalsRequest, ITravelPeriod } from '../src/services/travel.ts';
import { sellerTo } from './data/agencies.ts';
import { countries } from './data/countries.ts';
import { type Customer, customerWithNumber, customerWithTckn } from './data/customers.ts';
import { read, today } from './data/dates.ts';
import { forVisitors } from './data/masks.ts';
import { policiesOf } from './data/policies.ts';
import { offerTravel, packageTypes } from './data/travelPackages.ts';
import { refuse } from './refusal.ts';
import {
  agencyAndChannel,
  day,
  filledText,
  flag,
  json,
  returned,
  type Shape,
  tckn,
} from './request.ts';

const period: Shape<ITravelPeriod> = { tckn, travelStartDate: day, travelEndDate: day };

/**
 * Shared by both proposal routes, which add their own package type and covid flag. The country
 * must be in the list that getCountryList hands out, and at least one traveller is needed, each
 * with the contact number of a known customer.
 */
const journey: Shape<Omit<ICreateTravelProposalsRequest, 'packageType' | 'covidCoverageAdded'>> = {
  ...period,
  firstCountryToBeVisitedVORef: z
    .object({
      extCode: returned,
      value: filledText,
      mainDescriptionExtCode: returned.nullable(),
    })
    .refine(({ extCode }) => countries.some((country) => country.extCode === extCode)),
  individualCoverageAdded: flag,
  productTypeVORef: z.literal('2000027'),
  skiingCoverageAdded: flag,
  travellerContactNumbers: z
    .array(z.string().refine((number) => customerWithNumber(number) !== undefined))
    .min(1),
};

/**
 * Both limits are included: 18 and 85 may buy, 17 and 86 are refused.
 */
const YOUNGEST = 18;
const OLDEST = 85;

/** Travel insurance for journeys abroad. */
export const travel = new Hono()
  .get('/getCountryList', (c) => c.json(countries))

  .post('/checkAge/', json<{ tckn: string }>({ tckn }), (c) => {
    const { dateOfBirth } = known(c.req.valid('json').tckn).record;
    const age = today().diff(read(dateOfBirth ?? ''), 'year');
    if (age < YOUNGEST || age > OLDEST) {
      refuse(`Seyahat sigortasını ${YOUNGEST} - ${OLDEST} yaş arasındaki kişiler satın alabilir.`);
    }
    // Nothing to tell: the app learns the result from not being refused.
    return c.json({});
  })

  .post('/checkExistingTravelPolicy', json<ITravelPeriod>(period), (c) => {
    const request = c.req.valid('json');
    // Both comparisons are strict, so touching days do not overlap. With a policy from day 47 to
    // day 56, a journey from 40 to 48 collides, as 56 is after 40 and 47 is before 48; one from 56
    // to 60 does not, as 56 is not after 56.
    const isInsured = policiesOf(known(request.tckn)).some(
      ({ record }) =>
        record.policyType.extCode === '710' &&
        read(record.endDate).isAfter(read(request.travelStartDate)) &&
        read(record.startDate).isBefore(read(request.travelEndDate)),
    );
    return c.text(isInsured ? 'active_policy' : 'no_policy');
  })

  .post('/getContactByTckn', json<{ tckn: string }>({ tckn }), (c) =>
    c.json(forVisitors(known(c.req.valid('json').tckn).record)),
  )

  .post(
    '/createTravelProposals',
    agencyAndChannel,
    json<ICreateTravelProposalsRequest>({
      ...journey,
      packageType: z.literal(''),
      covidCoverageAdded: z.undefined().optional(),
    }),
    (c) => c.json(offersFor(c.req.valid('json'), c.req.header('agency-code'))),
  )

  .post(
    '/createTravelProposal',
    agencyAndChannel,
    json<ICreateTravelProposalsRequest>({
      ...journey,
      packageType: z.literal(packageTypes),
      covidCoverageAdded: flag,
    }),
    (c) => c.json(offersFor(c.req.valid('json'), c.req.header('agency-code'))[0]),
  );

/**
 * Returns a list even when one package is asked for; createTravelProposal takes its first entry.
 */
function offersFor(request: ICreateTravelProposalsRequest, agencyCode = '') {
  const owner = known(request.tckn);
  return offerTravel(owner, request, sellerTo(owner, agencyCode));
}

/**
 * The refusal throws, so callers can use the result without checking it. Being a const below the
 * routes is no problem, since it is first called when a request comes in.
 */
const known = (tckn: string): Customer =>
  customerWithTckn(tckn) ??
  refuse('Bu TC Kimlik Numarası ile kayıtlı bir müşteri bulunamadı. Lütfen kayıt olunuz.', {
    exceptionCode: 'GD2000633',
  });
