import { Hono } from 'hono';
import { z } from 'zod';
import type { IDaskPremiumResult, IDaskRenewalInfo } from '../src/services/daskOperation.ts';
import { dwellingWithCode } from './data/addressRegister.ts';
import { type Customer, customerWithNumber } from './data/customers.ts';
import { read, written } from './data/dates.ts';
import { assertAffordable } from './data/points.ts';
import { type Policy, policiesOf, type Terms } from './data/policies.ts';
import { quote } from './data/quotes.ts';
import { inCents, waysToPayFixedPrice } from './data/waysToPay.ts';
import { refuse } from './refusal.ts';
import { agencyAndChannel, day, filledText, json, points, text } from './request.ts';
import { signedIn } from './session.ts';

export const daskOperation = new Hono()
  .get('/getAgencyCodeForDaskPolicyRenewal', signedIn, (c) =>
    c.text(daskOf(c.var.customer, c.req.query('policyNumber')).record.agentNumber),
  )

  .get('/checkDaskPolicyIsRenewal', agencyAndChannel, signedIn, (c) => {
    const policy = daskOf(c.var.customer, c.req.query('policyNumber'));
    const { assets, agentNumber, endDate, renewalNumber } = policy.record;
    const terms = renewalOf(policy);
    const data: IDaskRenewalInfo = {
      uavtCode: assets.uavtAddressCode ?? '',
      insurantRole: '1',
      policyHolderText: 'MALİK',
      constructionUsageTypeText: 'MESKEN',
      constructionType: '1',
      constructionTypeText: 'BETONARME',
      constructionDates: '4',
      constructionDateText: '2000 - 2006',
      constractionFloor: '2',
      constractionFloorText: '4 - 7 ARASI',
      constractionDamage: '1',
      constructionDamageText: 'HASARSIZ',
      storeyArea: '115',
      agencyCode: agentNumber.slice(0, -4),
      policyStartDate: endDate,
      policyEndDate: written(read(endDate).add(1, 'year')),
      grossPremiumTl: terms.premium,
      renewalDiscount: 10,
      renewalNumber: String(Number(renewalNumber) + 1),
      conversationId: quoteDask(policy.owner, terms),
      installmentValuesExceptProposal: waysToPayFixedPrice(terms.premium),
    };
    return c.json({ data });
  })

  .post(
    '/daskCalculatePremium',
    agencyAndChannel,
    json({
      uavtCode: filledText,
      storeyArea: z.string().regex(/^\d+$/),
      externalContactNumber: filledText,
      policyStartDate: day,
      policyNumber: text.optional(),
      moneyPointAmount: points,
    }),
    (c) => {
      const request = c.req.valid('json');
      const owner =
        customerWithNumber(request.externalContactNumber) ?? refuse('Müşteri kaydı bulunamadı.');
      const spent = request.moneyPointAmount ?? 0;
      assertAffordable(owner, 'vsPoint', spent);

      const terms: Terms = request.policyNumber
        ? renewalOf(daskOf(owner, request.policyNumber))
        : {
            product: '800',
            starts: read(request.policyStartDate),
            premium: 12 * Number(request.storeyArea),
            assets: {
              address: addressOf(owner, request.uavtCode),
              uavtAddressCode: request.uavtCode,
            },
          };
      const conversationId = quoteDask(owner, terms);
      const grossPremiumTl = inCents(terms.premium - spent);
      const data: IDaskPremiumResult = {
        grossPremiumTl,
        netPremiumTl: terms.premium,
        conversationId,
        paymentCacheId: conversationId,
        uavtCode: request.uavtCode,
        installmentValuesExceptProposal: waysToPayFixedPrice(grossPremiumTl),
      };
      return c.json({ data });
    },
  );

const quoteDask = (owner: Customer, terms: Terms) =>
  quote({ owner, terms, waysToPay: waysToPayFixedPrice, detailsIn: 'earthQuakeModelDto' });

function renewalOf(policy: Policy): Terms {
  const { isRenewed, endDate, amount, assets } = policy.record;
  if (isRenewed) refuse('DASK poliçeniz daha önce yenilenmiştir.');
  return {
    product: '800',
    starts: read(endDate),
    premium: Math.round(amount * 1.25),
    assets,
    renews: policy,
  };
}

const daskOf = (owner: Customer, policyNumber?: string) =>
  policiesOf(owner).find(
    ({ record }) => record.policyType.extCode === '800' && record.policyNumber === policyNumber,
  ) ??
  refuse('Yenilenecek DASK poliçesi bulunamadı.', {
    mistake: `${owner.record.tckn} has no earthquake insurance ${policyNumber}`,
  });

function addressOf({ record }: Customer, uavtCode: string) {
  const known = record.addresses?.find((address) => address.uavtCode === uavtCode);
  if (known) return known.freeFormatAddress;
  const dwelling = dwellingWithCode(uavtCode);
  const { quarterNameText, streetNameText, outerDoorNum, innerDoorNum } = dwelling;
  const { districtNameText, cityNameText } = dwelling;
  return `${quarterNameText} ${streetNameText} No: ${outerDoorNum} D: ${innerDoorNum} ${districtNameText} / ${cityNameText}`;
}
