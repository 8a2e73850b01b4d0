/*
 * Finds the vehicle for a green card by its plate, prices the card for a buyer, and accepts an
 * address. The first two routes share the fields in cover and pass agencyAndChannel before their
 * body is read. A proposal needs dates in the right order and a buyer before offerGreenCard runs.
 * The address is checked for its fields and answered with an empty object.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type {
  ICreateGreenCardRequest,
  IGreenCardAddressRequest,
  IGreenCardCover,
  IGreenCardVehicleRequest,
} from '../src/services/greenCard.ts';
import { buyerWithNumber } from './data/customers.ts';
import { read } from './data/dates.ts';
import { offerGreenCard } from './data/greenCard.ts';
import { vehicleModels } from './data/vehicleModels.ts';
import { vehicleWithPlate } from './data/vehicles.ts';
import { refuse } from './refusal.ts';
import { agencyAndChannel, day, filledText, flag, json, type Shape } from './request.ts';
import { insuredVehicle } from './vehicle.ts';

/**
 * Spread into both requests below, so the look-up of the vehicle already demands the dates that
 * the proposal will carry. The literals reject any other policy or product type.
 */
const cover: Shape<IGreenCardCover> = {
  velmiraAssistance: flag,
  policyStartDate: day,
  policyEndDate: day,
  policyType: z.literal('410'),
  productType: z.literal('1000031'),
};

export const greenCard = new Hono()
  .post(
    '/getPolicyAssetDetails',
    agencyAndChannel,
    json<IGreenCardVehicleRequest>({
      ...cover,
      externalContactNumber: filledText,
      plateCityCode: filledText,
      plateNumber: filledText,
    }),
    (c) => {
      // vehicleWithPlate is also given the fields of a registration document. This request has
      // none, so they go in as empty strings.
      const document = { asbisRefNo: '', registrySerialCode: '', registrySerialNumber: '' };
      return c.json(vehicleWithPlate({ ...c.req.valid('json'), ...document }));
    },
  )

  .post(
    '/createProposal',
    agencyAndChannel,
    json<ICreateGreenCardRequest>({
      ...insuredVehicle,
      ...cover,
      registrationDate: day,
      transportationFlag: z.literal(['true', 'false']),
      packageType: z.literal(0),
    }),
    (c) => {
      const request = c.req.valid('json');
      const { policyStartDate, policyEndDate, velmiraAssistance } = request;
      // The comparison is strict: a card that ends on the day it starts is refused, too.
      if (!read(policyEndDate).isAfter(read(policyStartDate))) {
        refuse('Bitiş tarihi başlangıç tarihinden sonra olmalıdır.');
      }
      const customer = buyerWithNumber(request.externalContactNumber);
      // The request names the model by its code, while the offer takes the make. A code that is
      // not in the list gives an empty make and does not stop the proposal.
      const model = vehicleModels.find(({ model }) => model.extCode === request.modelVORef);
      return c.json(
        offerGreenCard(customer, {
          licencePlateInfo: request,
          make: model?.make.value ?? '',
          policyStartDate,
          policyEndDate,
          velmiraAssistance,
        }),
      );
    },
  )

  .post(
    '/saveGreenCardAddress',
    json<IGreenCardAddressRequest>({
      externalContactNumber: filledText,
      address: filledText,
      city: filledText,
      county: filledText,
    }),
    (c) => c.json({}),
  );
