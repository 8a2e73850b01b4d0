import { Hono } from 'hono';
import { proposalWithNumber } from './data/proposals.ts';
import { filledText, json } from './request.ts';

export const callOperator = new Hono()
  /** What the call centre texts to a customer about a proposal. */
  .post('/getProposalSmsInfo', json({ proposalNumber: filledText }), (c) => {
    const { record } = proposalWithNumber(c.req.valid('json').proposalNumber);
    return c.json({
      proposalNumber: record.proposalNumber,
      message: `${record.policyName} teklifiniz hazır. Teklif no: ${record.proposalNumber}`,
    });
  });
