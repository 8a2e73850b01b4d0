/*
 * Answers what a customer has insured, with its instalments and documents, and decides how he may
 * choose an agency. Policies are sorted by date into running, ended and future ones. Routes about
 * a customer's own policies take him from the session, while the campaigns, the proposal document
 * and the agency rules work without a sign-in. The agency rules are put together from the
 * customer's policies or, where these name no agency, from his TCKN.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { IPaymentCampaignsRequest } from '../src/services/payment.ts';
import type {
  IAgentRules,
  IAgentRulesRequest,
  IPaymentReceiptsRequest,
  IPolicyInstallments,
  IPolicyKey,
} from '../src/services/policy.ts';
import { closedAgency, digitalAgency } from './data/agencies.ts';
import { customerWithTckn } from './data/customers.ts';
import { proposalDocument, receiptsOf } from './data/documents.ts';
import { campaignsFor } from './data/paymentCampaigns.ts';
import { byGroup, hasBegun, hasEnded, isRunning, policiesOf, policyOf } from './data/policies.ts';
import { proposalsOf, proposalWithNumber } from './data/proposals.ts';
import { agencyAndChannel, filledText, json, number, returned, tckn, text } from './request.ts';
import { signedIn } from './session.ts';

/**
 * The policy is looked up among those of the signed-in customer, so `nationalityId` has to be well
 * formed but does not choose whose policies are searched.
 */
const policyKey = json<IPolicyKey>({
  nationalityId: tckn,
  policyNumber: filledText,
  renewalNumber: filledText,
  policyTypeExtCode: filledText,
  productTypeExtCode: filledText,
});

export const policy = new Hono()
  .post('/getActivePolicies', signedIn, json({ nationalId: tckn }), (c) =>
    c.json({ activePoliciesMap: byGroup(policiesOf(c.var.customer).filter(isRunning)) }),
  )

  .post('/getPassivePolicies', signedIn, json({ nationalId: tckn }), (c) => {
    const policies = policiesOf(c.var.customer);
    // Running policies are in neither map; the app gets them from `/getActivePolicies`. A policy
    // that has not begun belongs to the future ones.
    return c.json({
      passivePoliciesMap: byGroup(policies.filter(hasEnded)),
      futurePoliciesMap: byGroup(policies.filter((policy) => !hasBegun(policy))),
    });
  })

  .post('/getAs400Installments', agencyAndChannel, signedIn, policyKey, (c) =>
    c.json(policyOf(c.var.customer, c.req.valid('json')).installments),
  )

  .post('/getVsosInstallments', agencyAndChannel, signedIn, policyKey, (c) => {
    // The same instalments as in the route above, here together with the `paymentCacheId` that an
    // order for a debt has to name.
    const { installments, paymentCacheId } = policyOf(c.var.customer, c.req.valid('json'));
    const answer: IPolicyInstallments = {
      policyInstallmentDtoList: installments,
      paymentCacheId,
    };
    return c.json(answer);
  })

  .post(
    '/getDocumentPdfByDocumentType',
    signedIn,
    json<IPaymentReceiptsRequest>({
      documentTypeId: z.array(number),
      policyNumber: filledText,
      renewalNumber: filledText,
      endorsementNumber: filledText,
    }),
    (c) => c.json(receiptsOf(policyOf(c.var.customer, c.req.valid('json')))),
  )

  .post('/getProposalPdf', json({ proposalNumber: returned, revisionNumber: returned }), (c) => {
    const { record } = proposalWithNumber(c.req.valid('json').proposalNumber);
    return c.json(proposalDocument(record).toString('base64'));
  })

  .post(
    '/isContactDeletableByPolicyAndProposalHistory',
    signedIn,
    json({ nationalId: tckn }),
    (c) => {
      // Not ended also includes policies that have yet to begin, so a future policy blocks the
      // deletion just as a running one does. A single proposal blocks it, too.
      const isInsured = policiesOf(c.var.customer).some((policy) => !hasEnded(policy));
      const hasOffers = proposalsOf(c.var.customer).length > 0;
      const deletable = !isInsured && !hasOffers;
      const message =
        'Devam eden poliçeniz veya teklifiniz bulunduğu için kişisel bilgileriniz silinemez.';
      return c.json({ deletable, message: deletable ? null : message });
    },
  )

  /** What the payment screen offers beside the price. */
  .post(
    '/campaigns',
    json<IPaymentCampaignsRequest>({
      nationalId: tckn,
      policyType: filledText,
      salesChannel: z.literal('2000010'),
      proposalNumber: returned.nullable(),
      revisionNumber: filledText.nullable(),
    }),
    (c) => c.json(campaignsFor(c.req.valid('json').policyType)),
  )

  .post(
    '/getAgentRules',
    agencyAndChannel,
    json<IAgentRulesRequest>({
      policyTypeExtCode: filledText,
      proposalType: z.enum(['NEW', 'RENEWAL']),
      tckn,
      policyAgentCode: text.optional(),
    }),
    (c) => {
      const { tckn, policyAgentCode = '' } = c.req.valid('json');
      const customer = customerWithTckn(tckn);
      // A TCKN without a customer is treated like a customer without policies: no agencies, and
      // the rules by TCKN apply.
      const existingAgents = customer ? agenciesOf(policiesOf(customer)) : {};
      const [agent, ...otherAgents] = Object.keys(existingAgents);
      // Just one agency makes that agency the usual one. With none, or with two or more, there is
      // no clear choice and it is "internet".
      const usualAgent = otherAgents.length === 0 && agent ? agent : 'internet';
      // Any agency among the policies gives free choice. The agency of the policy at hand is
      // preferred for `agentCode`, but only if it is among the customer's own: with 10040 alone,
      // 10040 is kept and an unknown code falls back to the usual agent, which is 10040 as well.
      const rules: IAgentRules = {
        ...(agent ? free : rulesWithoutAgency(tckn)),
        agentCode: policyAgentCode in existingAgents ? policyAgentCode : usualAgent,
        existingAgents,
        blockingAgent: closedAgency.agencyCode,
        blockingMessage: `${closedAgency.agencyName} kapanmıştır. Lütfen farklı bir acente seçin.`,
      };
      return c.json(rules);
    },
  );

/**
 * The part of the rules that depends on whether the customer has an agency; the handler adds the
 * rest.
 */
type Choice = Pick<IAgentRules, 'showAgentScreen' | 'agentSelectionOptions'>;

const free: Choice = {
  showAgentScreen: true,
  agentSelectionOptions: ['internet', 'current-agent', 'select-agent'],
};
const onlyInternet: Choice = { showAgentScreen: true, agentSelectionOptions: ['internet'] };
const unasked: Choice = { showAgentScreen: false, agentSelectionOptions: ['internet'] };

/** The TCKN decides, so that all rules can be tried: 3… chooses freely, 5… has one option. */
const rulesWithoutAgency = (tckn: string) =>
  tckn.startsWith('3') ? free : tckn.startsWith('5') ? onlyInternet : unasked;

/**
 * Maps agency codes to names. An agent number is the agency code with four more characters, so
 * 100400001 gives 10040. Several policies of one agency become one entry, with the name from the
 * last of them, and this is why the handler can count agencies by keys. The digital agency is left
 * out, so a customer who bought only there counts as having none.
 */
const agenciesOf = (policies: ReturnType<typeof policiesOf>): Record<string, string> =>
  Object.fromEntries(
    policies
      .map(({ record }) => [record.agentNumber.slice(0, -4), record.agentName])
      .filter(([agencyCode]) => agencyCode !== digitalAgency.agencyCode),
  );
