import { Hono } from 'hono';
import { z } from 'zod';
import type {
  IActiveProposalsRequest,
  IExistingProposalRequest,
  IModularRepricing,
  IModularRepricingRequest,
} from '../src/services/proposal.ts';
import { sellerTo } from './data/agencies.ts';
import { customerWithTckn } from './data/customers.ts';
import { coversIn, describeAnew, needsDask, renewalDiscountOf } from './data/housing.ts';
import { assertUnsold, expectSame, refuseOrder } from './data/payables.ts';
import { chosenCampaign } from './data/paymentCampaigns.ts';
import { assertAffordable } from './data/points.ts';
import {
  type PaymentTerms,
  type Pricing,
  type Proposal,
  price,
  proposalsOf,
  proposalWithNumber,
} from './data/proposals.ts';
import { refuse } from './refusal.ts';
import { dwelling, filledText, flag, json, points, returned, tckn, text } from './request.ts';
import { refuseVisitor, signedIn, whoAsks } from './session.ts';

export const proposal = new Hono()
  /** Who knows a proposal's number, from a link for instance, sees it without signing in. */
  .post(
    '/activeProposals',
    json<IActiveProposalsRequest>({ nationalId: tckn, proposalNumber: text.optional() }),
    async (c) => {
      const { nationalId, proposalNumber } = c.req.valid('json');
      if (!proposalNumber && !(await whoAsks(c))) refuseVisitor();
      const wanted = proposalsOfPerson(nationalId).filter(
        (record) => !proposalNumber || record.proposalNumber === proposalNumber,
      );
      return c.json({ proposalMap: Object.groupBy(wanted, ({ proposalGroup }) => proposalGroup) });
    },
  )

  .post(
    '/hasAlreadyProposal',
    json<IExistingProposalRequest>({
      nationalId: tckn,
      externalContactNumber: text.optional(),
      policyTypeExtCode: filledText,
      uavtCode: text.optional(),
    }),
    (c) => {
      const { nationalId, policyTypeExtCode, uavtCode } = c.req.valid('json');
      const last = proposalsOfPerson(nationalId).findLast(
        ({ policyType, uavt }) =>
          policyType.extCode === policyTypeExtCode && (!uavtCode || uavt === uavtCode),
      );
      return c.json({
        hasAlreadyProposal: last !== undefined,
        lastProposalNumber: last?.proposalNumber ?? null,
      });
    },
  )

  .put(
    '/updateProposal',
    json({
      proposalNumber: returned,
      revisionNumber: returned,
      numOfInstallment: filledText,
      paymentCacheId: returned,
      externalContactNumber: text.optional(),
      moneyPointAmount: points,
      policyHeader: z
        .object({
          agencyCode: returned.nullish(),
          campaignInfo: z
            .object({
              campaignSale: z.object({ extCode: returned.nullish() }).nullish(),
              campaignCode: returned.nullish(),
            })
            .nullish(),
        })
        .nullish(),
      vdkAssetFire: z.object(dwelling).optional(),
      thereAreHomeAccidentsAndOthers: flag.optional(),
      thereAreLiftAndOthers: flag.optional(),
    }),
    (c) => {
      const request = c.req.valid('json');
      const proposal = proposalWithNumber(request.proposalNumber);
      const { owner } = proposal;
      assertUnsold(proposal);
      expectSame(
        'externalContactNumber',
        request.externalContactNumber,
        owner.record.externalContactNumber,
      );
      const base = pricingToGoOnFrom(proposal, request);
      const { vdkAssetFire, thereAreHomeAccidentsAndOthers, thereAreLiftAndOthers } = request;
      if (vdkAssetFire && thereAreHomeAccidentsAndOthers !== undefined) {
        describeAnew(
          proposal,
          {
            ...vdkAssetFire,
            thereAreHomeAccidentsAndOthers,
            thereAreLiftAndOthers: thereAreLiftAndOthers === true,
          },
          sellerTo(owner, request.policyHeader?.agencyCode ?? ''),
        );
      }
      const choice = request.policyHeader?.campaignInfo;
      const terms: PaymentTerms = {
        campaign:
          chosenCampaign(choice?.campaignSale?.extCode, choice?.campaignCode) ?? base.campaign,
        points: request.moneyPointAmount ?? 0,
      };
      assertAffordable(owner, 'vsPoint', terms.points);
      return c.json(repriced(proposal, terms, Number(request.numOfInstallment)));
    },
  )

  /** Renews a modular housing policy at the conditions of the partner bank's branch. */
  .put(
    '/updateProposalModularBsmv',
    signedIn,
    json<IModularRepricingRequest>({
      agencyCode: filledText,
      salesChannelExtCode: filledText,
      paymentCacheId: text,
      policyNumber: returned,
      buildingConstructionYear: returned,
    }),
    (c) => {
      const { policyNumber } = c.req.valid('json');
      const renewal =
        proposalsOf(c.var.customer).find(({ record }) => record.policyNumber === policyNumber) ??
        refuse('Poliçenize ait yenileme teklifi bulunamadı.');
      const answer: IModularRepricing = {
        ...repriced(renewal),
        affinityName: 'Tulvar Bankası Çalışanları',
        affinityDiscount: renewal.record.affinityDiscountRate,
        discountRate: 0,
      };
      return c.json(answer);
    },
  );

function proposalsOfPerson(tckn: string) {
  const customer = customerWithTckn(tckn);
  return customer ? proposalsOf(customer).map(({ record }) => record) : [];
}

/** The app goes on from the pricing that it has in hand, and says its revision or the latest. */
function pricingToGoOnFrom(
  { pricings }: Proposal,
  { paymentCacheId, revisionNumber }: { paymentCacheId: string; revisionNumber: string },
): Pricing {
  const [latest] = pricings;
  const pricing = paymentCacheId
    ? (pricings.find((known) => known.paymentCacheId === paymentCacheId) ??
      refuseOrder('the payment key belongs to another proposal'))
    : latest;
  const revision = Number(revisionNumber);
  if (revision !== latest.revisionNumber) {
    expectSame('revisionNumber', revision, pricing.revisionNumber);
  }
  return pricing;
}

function repriced(
  proposal: Proposal,
  terms?: PaymentTerms,
  instalments?: number,
): IModularRepricing {
  const { record } = proposal;
  const pricing = price(proposal, terms, instalments);
  return {
    proposalNumber: record.proposalNumber,
    revisionNumber: String(pricing.revisionNumber),
    paymentCacheId: pricing.paymentCacheId,
    grossPremium: pricing.grossPremium,
    grossPremiumTL: pricing.grossPremium,
    availableInstallments: pricing.waysToPay,
    daskPolicyStatus: needsDask(proposal),
    covers: record.proposalGroup === 'RESIDENCE' ? coversIn(record) : [],
    discountRate: renewalDiscountOf(record),
  };
}
