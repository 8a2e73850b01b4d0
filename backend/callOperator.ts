/*
 * Gives the text of a proposal's SMS, finds the proposal behind an operationId, and takes reports
 * of how far a customer has come. A report is checked against the list of statuses and answered
 * with an empty object; nothing is stored.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { ICallOperatorStatusUpdate } from '../src/services/callOperator.ts';
import { proposalWithNumber } from './data/proposals.ts';
import { sentAs } from './data/sentProposals.ts';
import { filledText, json } from './request.ts';

export const callOperator = new Hono()
  /** What the call centre texts to a customer about a proposal. */
  .post('/getProposalSmsInfo', json({ proposalNumber: filledText }), (c) => {
    // A policyName of "Kasko" with proposal number 12 gives "Kasko teklifiniz hazır. Teklif no:
    // 12".
    const { record } = proposalWithNumber(c.req.valid('json').proposalNumber);
    return c.json({
      proposalNumber: record.proposalNumber,
      message: `${record.policyName} teklifiniz hazır. Teklif no: ${record.proposalNumber}`,
    });
  })

  /** What a call operator has talked about with the customer. */
  .get('/get-call-operator-proposal-value/:operationId', (c) => {
    // The first proposal sent under this id counts. If there is none, proposalNumber is undefined
    // and the answer is { data: {} }, not an error.
    const [proposal] = sentAs(c.req.param('operationId'));
    return c.json({ data: { proposalNumber: proposal?.record.proposalNumber } });
  })

  .post(
    '/updateCallOperatorProposalStatus',
    json<ICallOperatorStatusUpdate>({
      smsId: filledText,
      status: z.enum([
        'LINK_CLICKED',
        'TCKN_ENTERED',
        'TCKN_NOT_FOUND',
        'INVALID_TCKN_FOR_PROPOSAL',
        'VALID_TCKN_FOR_PROPOSAL',
        'PROPOSAL_FOUND',
        'PROPOSAL_DETAIL_FOUND',
        'REDIRECTED_TO_PAYMENT_PAGE',
        'REDIRECTED_TO_BANK',
        'BANK_SUCCESS',
        'POLICY_CREATED_SUCCESSFULLY',
        'BANK_FAIL',
      ]),
    }),
    (c) => c.json({}),
  );
