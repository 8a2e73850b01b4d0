import { Hono } from 'hono';
import { z } from 'zod';
import type { IPolicyMailRequest, IPolicyPdfRequest } from '../src/services/policyOperations.ts';
import type { ILinkVisit } from '../src/services/profile.ts';
import { claimNumbered } from './data/claims.ts';
import { denialLetter, policyDocument } from './data/documents.ts';
import { keepFile } from './data/files.ts';
import { policyOf } from './data/policies.ts';
import { sentAs } from './data/sentProposals.ts';
import { refuse } from './refusal.ts';
import { agencyAndChannel, filledText, flag, json, tckn, text } from './request.ts';
import { signedIn } from './session.ts';

const policyOfCustomer = {
  tckn,
  policyNumber: filledText,
  renewalNumber: filledText,
  endorsementNumber: z.string().regex(/^\d+$/),
};

export const policyOperations = new Hono()
  .post(
    '/getPdf',
    signedIn,
    json<IPolicyPdfRequest>({ ...policyOfCustomer, checkExpiredAndFuturePolicies: flag }),
    (c) => {
      const request = c.req.valid('json');
      const policy = policyOf(c.var.customer, request);
      const content = policyDocument(policy, request.endorsementNumber);
      return c.json(new URL(keepFile({ type: 'application/pdf', content }), c.req.url).href);
    },
  )

  .post(
    '/sendPolicyByEmail',
    signedIn,
    json<IPolicyMailRequest>({
      ...policyOfCustomer,
      checkExpiredAndFuturePolicies: flag,
      email: z.email(),
      policyChannel: z.enum(['AS400', 'idit']),
      productCode: z.enum(['762', '710']),
    }),
    (c) => {
      policyOf(c.var.customer, c.req.valid('json'));
      return c.json({});
    },
  )

  /** The customer asks to cancel a policy. The insurer decides, so the policy stays for now. */
  .post(
    '/sendPolicyRepailMail',
    signedIn,
    json({
      ...policyOfCustomer,
      policyTypeExtCode: text.optional(),
      cancelReason: text.optional(),
    }),
    (c) => {
      const request = c.req.valid('json');
      policyOf(c.var.customer, request);
      if (!request.policyTypeExtCode && !request.cancelReason) {
        refuse('Lütfen iptal nedeninizi yazınız.');
      }
      return c.json({});
    },
  )

  .get('/getProposalBySmsId/:smsId', (c) => {
    const proposalList = sentAs(c.req.param('smsId')).map(({ record }) => record.proposalNumber);
    return c.json({ data: { proposalList } });
  })

  .get('/getDenialLetterByClaimNumber/:claimNumber', (c) => {
    const claim = claimNumbered(c.req.param('claimNumber'));
    if (!claim.denial) return c.json({ data: '' });
    const letter = keepFile({ type: 'application/pdf', content: denialLetter(claim) });
    return c.json({ data: new URL(letter, c.req.url).href });
  })

  .post(
    '/savePolicyLogFromLink',
    agencyAndChannel,
    json<ILinkVisit>({ externalContactNumber: filledText, productName: text }),
    (c) => c.json({}),
  );
