/*
 * Lists phones, prices the insurance of their screens and turns a price into a proposal. The same
 * device data goes to the calculation and to the proposal, and both get the premium from
 * `screenPremium`, so they agree for the same device. The proposal route answers with the ids that
 * a payment needs.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { IDeviceListRequest, IDevicePremium, IInsuredDevice } from '../src/services/phone.ts';
import type { IExtCodeRef } from '../src/stores/extCodeRef.ts';
import { agencyOfAyse, sellerTo } from './data/agencies.ts';
import { ayse, buyerWithNumber } from './data/customers.ts';
import { listedMakers, listedModels, screenPremium } from './data/phones.ts';
import { offer, unlimited } from './data/proposals.ts';
import { inInstalments } from './data/waysToPay.ts';
import { refuse } from './refusal.ts';
import { agencyAndChannel, filledText, json, number, returned, text } from './request.ts';

const device = json<IInsuredDevice>({
  deviceCapacity: filledText,
  deviceImei: text,
  deviceManufacture: filledText,
  deviceModel: filledText,
  deviceUID: text,
  externalContactNumber: filledText,
  numberOfInstallment: number,
});

/** Insurance for the screens of phones. */
export const phone = new Hono()
  /** Ayşe has an agency. Everybody else buys from whom he likes. */
  .get('/getAgencyForContact/:externalContactNumber', (c) => {
    // The number in the path is compared with Ayşe's own, so one that belongs to nobody is
    // answered like any other customer's instead of being refused.
    const isAyse = c.req.param('externalContactNumber') === ayse.record.externalContactNumber;
    const { agencyCode, agencyName } = isAyse ? agencyOfAyse : { agencyCode: '', agencyName: '' };
    const answer: IExtCodeRef = { extCode: agencyCode, value: agencyName };
    return c.json(answer);
  })

  .post(
    '/get-phone-devices',
    json<IDeviceListRequest>({ deviceModelId: z.literal(''), manufacId: returned.optional() }),
    (c) => {
      const { manufacId } = c.req.valid('json');
      // One route serves both steps of the choice: `manufacId` decides between the list of makers
      // and the models of one maker.
      return c.json(manufacId === '' ? listedMakers() : listedModels(manufacId));
    },
  )

  .post('/calculateMobileDeviceInsurancePremium', agencyAndChannel, device, (c) => {
    const premium = screenPremium(c.req.valid('json'));
    // The second price is what `inInstalments` makes of the first for twelve instalments, so both
    // rest on one calculation.
    const answer: IDevicePremium = {
      oneInstallmentPremium: premium,
      twelveInstallmentPremium: inInstalments(12, premium),
    };
    return c.json(answer);
  })

  .post('/createMobileDeviceInsuranceProposal', agencyAndChannel, device, (c) => {
    const request = c.req.valid('json');
    // The device schema accepts a missing IMEI as an empty text, because a price can be asked
    // without one. A proposal cannot, and this check comes before anything is offered.
    if (!request.deviceImei) refuse('Lütfen önce ekran testini tamamlayınız.');
    const owner = buyerWithNumber(request.externalContactNumber);
    const premium = screenPremium(request);
    // The proposal keeps the premium for paying at once. The answer below gives it for the chosen
    // number of instalments, so the two amounts can differ.
    const { record } = offer(owner, {
      product: '463',
      premium,
      covers: [['1000463', 'Ekran Kırılması', unlimited]],
      agency: sellerTo(owner, c.req.header('agency-code') ?? ''),
    });
    return c.json({
      grossPremiumTl: inInstalments(request.numberOfInstallment, premium),
      proposalNumber: record.proposalNumber,
      revisionNumber: record.revisionNumber,
      paymentCacheId: record.paymentCacheId,
    });
  });
