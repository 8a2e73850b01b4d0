/*
 * Offers the variants of one accident package to a customer, a proposal for each variant. The
 * package comes from `policyCode`, the seller from the agency header and the customer. Earlier
 * proposals of the same package are withdrawn first, so repeated requests do not pile up.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type {
  IPersonalAccidentProposal,
  IPersonalAccidentRequest,
} from '../src/services/personalAccident.ts';
import { accidentPackages } from './data/accidentPackages.ts';
import { sellerTo } from './data/agencies.ts';
import { buyerWithNumber } from './data/customers.ts';
import { offer, offered, proposalsOf, withdraw } from './data/proposals.ts';
import { agencyAndChannel, filledText, json, tckn } from './request.ts';

export const personalAccident = new Hono()
  /** Replaces what was offered of the same package before. */
  .post(
    '/createPersonalAccidentProposals',
    agencyAndChannel,
    json<IPersonalAccidentRequest & { policyCode: keyof typeof accidentPackages }>({
      extContactNumber: filledText,
      tckn,
      policyCode: z.enum(['1', '2', '3']),
      packageTypeVORef: z.literal(''),
    }),
    (c) => {
      const { extContactNumber, policyCode } = c.req.valid('json');
      const customer = buyerWithNumber(extContactNumber);
      const agency = sellerTo(customer, c.req.header('agency-code') ?? '');
      const packageName = `440/${policyCode}`;
      // This has to run before the new offers, which carry the same package name and would be
      // withdrawn with the old ones. `filter` makes its own array, so withdrawing cannot upset the
      // loop. Policy code 2 touches "440/2" and leaves the other packages alone.
      proposalsOf(customer)
        .filter((proposal) => proposal.packageName === packageName)
        .forEach(withdraw);

      const answer = accidentPackages[policyCode].map((variant): IPersonalAccidentProposal => {
        const { record } = offer(customer, {
          product: '440',
          packageName,
          agency,
          ...variant,
        });
        return {
          ...offered(record),
          covers: variant.covers.map(([, value, amount]) => ({
            value,
            extCode: amount === 0 ? '0.0' : String(amount),
          })),
        };
      });
      return c.json(answer);
    },
  );
