import { Hono } from 'hono';
import { z } from 'zod';
import type {
  IActiveProposalsRequest,
  IExistingProposalRequest,
  IModularRepricing,
  IModularRepricingRequest,
  IRepricing,
} from '../src/services/proposal.ts';
import { customerWithTckn } from './data/customers.ts';
import { isRunning, policiesOf } from './data/policies.ts';
import { type Proposal, proposalsOf, proposalWithNumber, reprice } from './data/proposals.ts';
import { refuse } from './refusal.ts';
import { filledText, json, ref, tckn, text } from './request.ts';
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
      proposalNumber: filledText,
      revisionNumber: filledText,
      numOfInstallment: filledText,
      paymentCacheId: text,
      policyHeader: z.looseObject({ policyStartDate: text, salesChannelVORef: ref }),
    }),
    (c) => c.json(repriced(proposalWithNumber(c.req.valid('json').proposalNumber))),
  )

  /** Renews a modular housing policy at the conditions of the partner bank's branch. */
  .put(
    '/updateProposalModularBsmv',
    signedIn,
    json<IModularRepricingRequest>({
      agencyCode: filledText,
      salesChannelExtCode: filledText,
      paymentCacheId: text,
      policyNumber: filledText,
      buildingConstructionYear: filledText,
    }),
    (c) => {
      const { policyNumber } = c.req.valid('json');
      const renewal =
        proposalsOf(c.var.customer).find(({ record }) => record.policyNumber === policyNumber) ??
        refuse('Poliçenize ait yenileme teklifi bulunamadı.');
      const answer: IModularRepricing = {
        ...repriced(renewal),
        renewalNumber: '1',
        affinityName: 'Tulvar Bankası Çalışanları',
        affinityDiscount: renewal.record.affinityDiscountRate,
        discountRate: 0,
        covers: renewal.record.coverList.map(({ coverExtCode, coverInsuranceAmountSystem }) => ({
          extCode: coverExtCode.extCode,
          value: coverInsuranceAmountSystem,
          mainDescriptionExtCode: coverExtCode.value,
        })),
      };
      return c.json(answer);
    },
  );

function proposalsOfPerson(tckn: string) {
  const customer = customerWithTckn(tckn);
  return customer ? proposalsOf(customer).map(({ record }) => record) : [];
}

function repriced(proposal: Proposal): IRepricing {
  const record = reprice(proposal);
  return {
    proposalNumber: record.proposalNumber,
    revisionNumber: record.revisionNumber,
    paymentCacheId: record.paymentCacheId,
    grossPremium: record.grossPremium,
    grossPremiumTL: record.grossPremium,
    availableInstallments: record.availableInstallments,
    daskPolicyStatus: record.proposalGroup === 'RESIDENCE' && !hasDask(proposal),
  };
}

/** No home is insured without the compulsory earthquake insurance. */
const hasDask = ({ owner, record }: Proposal) =>
  policiesOf(owner)
    .filter(isRunning)
    .some(
      (policy) =>
        policy.record.policyType.extCode === '800' &&
        policy.record.assets.uavtAddressCode === record.uavt,
    );
