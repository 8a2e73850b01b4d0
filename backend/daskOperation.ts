/*
 * Renews earthquake insurance and prices new policies of that kind. A renewal starts with
 * checkDaskPolicyIsRenewal, which finds the customer's policy, derives the new terms and quotes
 * them. daskCalculatePremium then works out whether a request is such a renewal or a new policy,
 * and quotes it again with any points taken off. Both routes get renewal terms from renewalOf, so
 * the price before points stays the same between them.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { IDaskPremiumResult, IDaskRenewalInfo } from '../src/services/daskOperation.ts';
import { dwellingWithCode } from './data/addressRegister.ts';
import { buildingChoices, describedAs } from './data/buildings.ts';
import { buyerWithNumber, type Customer } from './data/customers.ts';
import { read, written } from './data/dates.ts';
import { assertAffordable } from './data/points.ts';
import { type Policy, policiesOf, type Terms } from './data/policies.ts';
import { quote } from './data/quotes.ts';
import { inCents, waysToPayFixedPrice } from './data/waysToPay.ts';
import { refuse } from './refusal.ts';
import { agencyAndChannel, day, filledText, flag, json, points, text } from './request.ts';
import { signedIn } from './session.ts';

export const daskOperation = new Hono()
  .get('/get-building-information', (c) => c.json({ data: buildingChoices }))

  .get('/getAgencyCodeForDaskPolicyRenewal', signedIn, (c) =>
    c.json(daskOf(c.var.customer, c.req.query('policyNumber')).record.agentNumber),
  )

  .get('/checkDaskPolicyIsRenewal', agencyAndChannel, signedIn, (c) => {
    const policy = daskOf(c.var.customer, c.req.query('policyNumber'));
    const { assets, agentNumber, endDate } = policy.record;
    // Comes before the quote, because renewalOf refuses a policy that has been renewed already.
    const terms = renewalOf(policy);
    // The new period begins on the day the old one ends and lasts a year. The agency code is the
    // agent number without its last four characters.
    const data: IDaskRenewalInfo = {
      uavtCode: assets.uavtAddressCode ?? '',
      riskAddress: assets.address ?? '',
      renewal: true,
      ...building,
      policyHolderText: describedAs('InsurerRoles', building.insurantRole),
      constructionUsageTypeText: 'MESKEN',
      constructionTypeText: describedAs('BuildingType', building.constructionType),
      constructionDateText: describedAs('BuildingYears', building.constructionDates),
      constractionFloorText: describedAs('BuildingFloorSize', building.constractionFloor),
      constructionDamageText: describedAs('BuildingStatus', building.constractionDamage),
      agencyCode: agentNumber.slice(0, -4),
      policyStartDate: endDate,
      policyEndDate: written(read(endDate).add(1, 'year')),
      grossPremiumTl: terms.premium,
      renewalDiscount: 10,
      renewalNumber: nextRenewal(policy.record),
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
      renewalNumber: text.optional(),
      otherCompany: flag.optional(),
      moneyPointAmount: points,
    }),
    (c) => {
      const request = c.req.valid('json');
      const owner = buyerWithNumber(request.externalContactNumber);
      // No points in the request count as zero. Whether the customer has enough is settled before
      // anything is quoted.
      const spent = request.moneyPointAmount ?? 0;
      assertAffordable(owner, 'vsPoint', spent);

      const policy = policyToRenew(owner, request);
      // A renewal takes its start, price and home from the old policy and ignores the date and
      // area in the request. A new policy costs 12 per unit of area, so an area of 100 gives 1200.
      const terms: Terms = policy
        ? renewalOf(policy)
        : {
            product: '800',
            starts: read(request.policyStartDate),
            premium: 12 * Number(request.storeyArea),
            assets: {
              address: addressOf(owner, request.uavtCode),
              uavtAddressCode: request.uavtCode,
            },
          };
      // Quotes the full premium; the points lower just the figures of this answer.
      const conversationId = quoteDask(owner, terms);
      // What is left to pay after the points, while netPremiumTl keeps the full price: a premium
      // of 1380 with 10 points gives 1370 gross and 1380 net. The instalments are worked out from
      // the lower figure.
      const grossPremiumTl = inCents(terms.premium - spent);
      const data: IDaskPremiumResult = {
        grossPremiumTl,
        netPremiumTl: terms.premium,
        conversationId,
        uavtCode: request.uavtCode,
        installmentValuesExceptProposal: waysToPayFixedPrice(grossPremiumTl),
      };
      return c.json({ data });
    },
  );

/** What the insurer knows of every building that it has insured before. */
const building = {
  insurantRole: '01',
  constructionType: '4',
  constructionDates: '3',
  constractionFloor: '2',
  constractionDamage: '1',
  storeyArea: '115',
};

const quoteDask = (owner: Customer, terms: Terms) =>
  quote({ owner, terms, waysToPay: waysToPayFixedPrice, detailsIn: 'earthQuakeModelDto' });

/**
 * Raises the old premium by a quarter and rounds to a whole number: 1000 becomes 1250, and 1150
 * becomes 1438 (from 1437.5). The old policy goes along in renews.
 */
function renewalOf(policy: Policy): Terms {
  const { endDate, assets } = policy.record;
  if (policy.isRenewed) refuse('DASK poliçeniz daha önce yenilenmiştir.');
  return {
    product: '800',
    starts: read(endDate),
    premium: Math.round(policy.premium * 1.25),
    assets,
    renews: policy,
  };
}

interface PremiumRequest {
  uavtCode: string;
  policyNumber?: string;
  renewalNumber?: string;
  otherCompany?: boolean;
}

/**
 * Nothing for a new policy, or one that continues the policy of another insurer. When points are spent
 * on a renewal, only the home and the number of the renewal tell that it is one.
 */
function policyToRenew(
  owner: Customer,
  { uavtCode, policyNumber, renewalNumber, otherCompany }: PremiumRequest,
) {
  // This flag wins over the numbers, so a policy number sent along with it is not looked up here.
  if (otherCompany) return undefined;
  // A given policy number has to be found among the owner's policies; if it is not, the request is
  // refused and not priced as new.
  if (policyNumber) return daskOf(owner, policyNumber);
  // An empty or absent renewal number matches nothing, since nextRenewal never gives an empty
  // text. The request then counts as a new policy.
  return policiesOf(owner).find(
    ({ record }) =>
      record.policyType.extCode === '800' &&
      record.assets.uavtAddressCode === uavtCode &&
      nextRenewal(record) === renewalNumber,
  );
}

/**
 * Counts up from the number on the policy, so "0" gives "1". The offer and the later search must
 * both use this, or a renewal would not be recognised.
 */
const nextRenewal = ({ renewalNumber }: Policy['record']) => String(Number(renewalNumber) + 1);

/**
 * Looks only among the owner's policies with type code 800. A missing number finds none and is
 * refused too.
 */
const daskOf = (owner: Customer, policyNumber?: string) =>
  policiesOf(owner).find(
    ({ record }) => record.policyType.extCode === '800' && record.policyNumber === policyNumber,
  ) ??
  refuse('Yenilenecek DASK poliçesi bulunamadı.', {
    mistake: `${owner.record.tckn} has no earthquake insurance ${policyNumber}`,
  });

/**
 * Prefers the customer's own address as it was written down, and otherwise composes one from the
 * register, which refuses a code it does not know.
 */
function addressOf({ record }: Customer, uavtCode: string) {
  const known = record.addresses.find((address) => address.uavtCode === uavtCode);
  if (known) return known.freeFormatAddress;
  const dwelling = dwellingWithCode(uavtCode);
  const { quarterNameText, streetNameText, outerDoorNum, innerDoorNum } = dwelling;
  const { districtNameText, cityNameText } = dwelling;
  return `${quarterNameText} ${streetNameText} No: ${outerDoorNum} D: ${innerDoorNum} ${districtNameText} / ${cityNameText}`;
}
