/*
 * Serves casco insurance: a car's value, offers, additional covers, credit scores, renewal and
 * mileage reports. Each route checks its request and leaves the calculation to a data module.
 * Offer and score routes find the buyer by externalContactNumber, while renewal and mileage routes
 * need a session and look policies up for its customer. A confirmed score lowers later offers, so
 * the score routes come before the offer in a purchase that uses them.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type {
  ICascoRenewalRequest,
  ICascoVehicle,
  ICreateCascoProposalsRequest,
  IMileageCalendarRequest,
  IMileageReportAnswer,
  IMileageReportRequest,
  INotificationPeriodRequest,
  IPolicyCoverDetailsRequest,
  IScoreDecline,
  IScoreRequest,
} from '../src/services/casco.ts';
import { sellerTo } from './data/agencies.ts';
import { coversToAdd, offerCasco, offerCascoRenewal } from './data/cascoOffers.ts';
import { askForScore, confirmQuery, declineQuery } from './data/creditBureau.ts';
import { buyerWithNumber } from './data/customers.ts';
import { calendarOf, isToReport, reportMileage } from './data/mileage.ts';
import { policyOf } from './data/policies.ts';
import { vehicleModels, worthOf } from './data/vehicleModels.ts';
import { refuse } from './refusal.ts';
import {
  agencyAndChannel,
  filledText,
  flag,
  json,
  number,
  returned,
  type Shape,
  text,
  upload,
} from './request.ts';
import { signedIn } from './session.ts';
import { insuredVehicle, referencePolicy, vehicleReferences } from './vehicle.ts';

/**
 * These two fields are all that policyOf needs besides the customer; the notification period route
 * passes it nothing more.
 */
const policyTerm = { policyNumber: filledText, renewalNumber: filledText };

/**
 * Shared by the proposal and the cover requests, so that both describe the car in the same fields.
 */
const cascoVehicle: Shape<ICascoVehicle> = { ...insuredVehicle, transportationFlag: flag };

/**
 * Both proposal routes take this request. A packageType outside the four listed is turned away,
 * and so is a vehicleAmount of 0. A buyer without an earlier policy leaves referencePolicy out.
 */
const proposalRequest = json<ICreateCascoProposalsRequest>({
  ...cascoVehicle,
  packageType: z.literal([0, 2, 4, 5]),
  standingPassanger: flag,
  vehicleAmount: number.positive(),
  glassDamageCoverAdded: flag,
  increasedFinancalResponsibilityCoverAdded: flag,
  referencePolicy: referencePolicy.optional(),
});

export const casco = new Hono()
  .post(
    '/casco/getVehicleAmount',
    json<{ modelExtCode: string; modelYear: number }>({
      modelExtCode: filledText,
      modelYear: number,
    }),
    (c) => {
      const { modelExtCode, modelYear } = c.req.valid('json');
      // Inside the callback, model is the field of a list entry. The outer model is the whole
      // entry, which worthOf needs.
      const model = vehicleModels.find(({ model }) => model.extCode === modelExtCode);
      return c.json(worthOf(model ?? refuse('Aracınızın değerine ulaşılamadı.'), modelYear));
    },
  )

  .post('/casco/createProposals', agencyAndChannel, proposalRequest, (c) => {
    const request = c.req.valid('json');
    const customer = buyerWithNumber(request.externalContactNumber);
    // A request without the agency-code header reaches sellerTo with an empty string, and sellerTo
    // settles which agency sells.
    const agency = sellerTo(customer, c.req.header('agency-code') ?? '');
    return c.json(offerCasco(customer, request, agency));
  })

  .post('/casco/createProposal', agencyAndChannel, proposalRequest, (c) => {
    const request = c.req.valid('json');
    const customer = buyerWithNumber(request.externalContactNumber);
    const agency = sellerTo(customer, c.req.header('agency-code') ?? '');
    // The calculation is the same as for createProposals, but the first offer alone is returned,
    // so the order of offerCasco's list decides which one the caller gets.
    return c.json(offerCasco(customer, request, agency)[0]);
  })

  .post(
    '/casco/getPolicyCoverDetails',
    agencyAndChannel,
    json<IPolicyCoverDetailsRequest>({
      ...cascoVehicle,
      standingPassengers: flag,
      policyType: filledText,
    }),
    (c) => c.json({ policyCoverList: coversToAdd(c.req.valid('json')) }),
  )

  .post(
    '/getKKBFindeksScore',
    agencyAndChannel,
    json<IScoreRequest>({
      ...vehicleReferences,
      externalContactNumber: filledText,
      purposeOfUsageVORef: filledText,
      policyTypeExtCode: z.literal('701'),
      productType: z.literal('1000032'),
      mode: z.literal([1, 3]),
      pinVerify: text.optional(),
      requestId: returned.optional(),
    }),
    (c) => {
      // requestId and pinVerify are optional in the schema because mode 1 has neither yet. In mode
      // 3 they can therefore be missing too, and confirmQuery has to deal with that.
      const { mode, requestId, pinVerify, externalContactNumber } = c.req.valid('json');
      const customer = buyerWithNumber(externalContactNumber);
      // If no query was opened, requestId is undefined, JSON drops it and the answer is {}.
      if (mode === 1) return c.json({ requestId: askForScore(customer) });
      confirmQuery(customer, requestId, pinVerify);
      return c.json({});
    },
  )

  .post(
    '/saveKKBFindeksScoreLog',
    agencyAndChannel,
    json<IScoreDecline>({ externalContactNumber: filledText, policyTypeExtCode: z.literal('701') }),
    (c) => {
      // The decline is tied to the customer, since this request carries no requestId.
      declineQuery(buyerWithNumber(c.req.valid('json').externalContactNumber));
      return c.json({});
    },
  )

  .post(
    '/casco/createProposalByPolicyNumber',
    signedIn,
    json<ICascoRenewalRequest>({
      endorsementNumber: filledText,
      externalContactNumber: filledText,
      packageType: z.literal(5),
      ...policyTerm,
    }),
    (c) => c.json(offerCascoRenewal(policyOf(c.var.customer, c.req.valid('json')))),
  )

  .post(
    '/casco/isInNotificationPeriod',
    signedIn,
    json<INotificationPeriodRequest>({
      contactNumber: filledText,
      notificationPeriodRequestList: z.array(z.object(policyTerm)),
    }),
    (c) => {
      const { notificationPeriodRequestList } = c.req.valid('json');
      // The answer keeps the order of the request and repeats each term beside its result, so the
      // two can be matched. An empty list gives an empty list. policyOf runs for every term, so if
      // it refuses one, the whole request fails.
      return c.json({
        notificationPeriodResponseList: notificationPeriodRequestList.map((term) => ({
          ...term,
          inNotificationPeriod: isToReport(policyOf(c.var.customer, term)),
        })),
      });
    },
  )

  .post(
    '/casco/getNotificationCalendar',
    signedIn,
    json<IMileageCalendarRequest>({ contactNumber: filledText, ...policyTerm }),
    (c) => c.json({ data: calendarOf(policyOf(c.var.customer, c.req.valid('json'))) }),
  )

  .post(
    '/casco/saveMileageNotification',
    signedIn,
    upload<IMileageReportRequest>(
      { files: 'file', details: 'request' },
      { contactNumber: filledText, ...policyTerm, mileage: number.nonnegative() },
    ),
    (c) => {
      const { files, details } = c.req.valid('form');
      // The form can arrive without a file, so the check is made here, before reportMileage
      // records a reading that has no photo.
      if (files.length === 0) refuse('Lütfen kilometre göstergesinin fotoğrafını ekleyiniz.');
      const { statusCode, message, point } = reportMileage(
        policyOf(c.var.customer, details),
        details.mileage,
      );
      // The message of the report goes out under the name description; statusCode and point keep
      // theirs.
      const answer: IMileageReportAnswer = {
        data: { statusCode, description: message, point },
      };
      return c.json(answer);
    },
  );
