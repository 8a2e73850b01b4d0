/*
 * Looks up vehicles, offers traffic insurance for them, and cancels that insurance once the car is
 * sold. The shapes for the vehicle are exported so that other proposal requests can build on them.
 * Looking up and asking for offers need no sign-in, so the buyer comes from the contact number in
 * the request; the routes about an existing policy use signedIn and search with the customer of
 * the session.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { IPolicyKey } from '../src/services/policy.ts';
import type {
  ICreateTrafficProposalsRequest,
  IInsuredVehicle,
  IPolicyAssetDetailsRequest,
  ISoldCarInfo,
  ISoldCarRequest,
  IVehicleMakeDetailsRequest,
  IVehicleReferences,
} from '../src/services/vehicle.ts';
import { sellerTo } from './data/agencies.ts';
import { buyerWithNumber } from './data/customers.ts';
import { read, today, written } from './data/dates.ts';
import { cancel, isRunning, policyOf } from './data/policies.ts';
import { offerTraffic } from './data/trafficPackages.ts';
import { nextChoices, vehicleModels } from './data/vehicleModels.ts';
import { vehicleWithPlate } from './data/vehicles.ts';
import { refuse } from './refusal.ts';
import {
  agencyAndChannel,
  day,
  filledText,
  flag,
  json,
  number,
  type Shape,
  tckn,
  text,
} from './request.ts';
import { signedIn } from './session.ts';

/** The last policy of a vehicle comes back as the look-up gave it. */
export const referencePolicy = z.record(text, z.unknown());

/** What the insurer calls a vehicle. */
export const vehicleReferences: Shape<IVehicleReferences> = {
  makeVORef: filledText,
  mainVehicleTypeVORef: filledText,
  vehicleTypeVORef: filledText,
  mainModelVORef: filledText,
  modelVORef: filledText,
};

/** The vehicle in every request for a proposal. */
export const insuredVehicle: Shape<IInsuredVehicle> = {
  ...vehicleReferences,
  externalContactNumber: filledText,
  purposeofUsageVORef: filledText,
  modelYear: number,
  motorNumber: filledText,
  vinNumber: filledText,
  ownershipDocumentDate: day,
  plateCityCode: filledText,
  plateNumber: filledText,
};

/**
 * Names one term of a policy; shared by the payment and the cancelling route, so that both ask for
 * it alike.
 */
const policyTerm = { policyNumber: filledText, renewalNumber: filledText };

export const vehicle = new Hono()
  .post(
    '/getPolicyAssetDetails',
    agencyAndChannel,
    json<IPolicyAssetDetailsRequest>({
      externalContactNumber: text,
      plateCityCode: text,
      plateNumber: text,
      policyType: z.union([filledText, number]),
      productType: filledText,
      registrySerialCode: text,
      registrySerialNumber: text,
      asbisRefNo: text,
    }),
    (c) => c.json(vehicleWithPlate(c.req.valid('json'))),
  )

  .post(
    '/getVehicleMakeDetails',
    json<IVehicleMakeDetailsRequest>({
      modelYear: number,
      makeExtCode: text,
      mainVehicleTypeExtCode: text,
      vehicleTypeExtCode: text,
      mainModelExtCode: text,
      productTypeId: number,
    }),
    (c) => c.json(nextChoices(c.req.valid('json'))),
  )

  .post(
    '/traffic/createProposals',
    agencyAndChannel,
    json<ICreateTrafficProposalsRequest>({
      ...insuredVehicle,
      ownershipDocumentDate: filledText,
      registrationDate: filledText,
      transportationFlag: z.preprocess((value) => value === true || value === 'true', flag),
      packageType: z.literal(0),
      policyStartDate: day,
      referencePolicy: referencePolicy.optional(),
    }),
    (c) => {
      // In the shape above, ownershipDocumentDate stands after the spread of insuredVehicle and so
      // replaces the day check with plain text. The transportation flag may come as the text
      // 'true'; other values than that and true count as false.
      const request = c.req.valid('json');
      const customer = buyerWithNumber(request.externalContactNumber);
      // The request carries only the code of the model, so the make is found through it. An
      // unknown code is not refused here: the make is then an empty text.
      const model = vehicleModels.find(({ model }) => model.extCode === request.modelVORef);
      return c.json(
        offerTraffic(customer, {
          licencePlateInfo: request,
          make: model?.make.value ?? '',
          policyStartDate: request.policyStartDate,
          lastPolicy: request.referencePolicy && String(request.referencePolicy.policyNumber),
          agency: sellerTo(customer, c.req.header('agency-code') ?? ''),
        }),
      );
    },
  )

  .post(
    '/traffic/getVsosPaymentInfo',
    signedIn,
    json<IPolicyKey>({
      nationalityId: tckn,
      ...policyTerm,
      policyTypeExtCode: filledText,
      productTypeExtCode: filledText,
    }),
    (c) => {
      // Searching with the customer of the session ties the policy to him, whatever key the
      // request gives.
      const { isPaidByCard } = policyOf(c.var.customer, c.req.valid('json'));
      return c.json({ collectionMethod: isPaidByCard ? '4' : '1' });
    },
  )

  /** The seller of a car gets back what is left of its traffic insurance. */
  .post(
    '/traffic/cancelPolicy',
    signedIn,
    json<ISoldCarRequest>({ justCalculatePremium: flag, ...policyTerm }),
    (c) => {
      const request = c.req.valid('json');
      // This request names no person, so signedIn has nothing to compare; that the policy belongs
      // to the customer rests on passing him here.
      const policy = policyOf(c.var.customer, request);
      // Has to come before the sum, which makes sense only while days are left.
      if (!isRunning(policy)) refuse('Bu poliçe artık yürürlükte değildir.');
      // The default is evaluated only when soldOn is undefined, so a car without a date of sale
      // ends the request here, before anything is cancelled.
      const { record, soldOn = refuse('Araç satış bilgisine ulaşılamadı.') } = policy;
      const daysLeft = read(record.endDate).diff(today(), 'day');
      // The premium is shared out over 365 days and the rest is negative, being money paid back: a
      // premium of 3650 with 100 days left gives -1000. The days count from today and not from the
      // day of the sale.
      const answer: ISoldCarInfo = {
        vehicleSaleDate: written(soldOn),
        grossPremiumTl: -Math.round((policy.premium * daysLeft) / 365),
      };
      // With justCalculatePremium the customer only sees the sum, and the policy stays. The answer
      // is made before cancelling, so both ways report it from the policy as it was.
      if (!request.justCalculatePremium) cancel(policy);
      return c.json(answer);
    },
  );
