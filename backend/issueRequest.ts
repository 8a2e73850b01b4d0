import { Hono } from 'hono';
import type {
  ITrafficCancelIssueAnswer,
  ITrafficCancelIssueRequest,
} from '../src/services/issueRequest.ts';
import { customerWithTckn } from './data/customers.ts';
import { nextIssueNumber } from './data/numbers.ts';
import { policyOf } from './data/policies.ts';
import { refuse } from './refusal.ts';
import { agencyAndChannel, filledText, tckn, text, upload } from './request.ts';

export const issueRequest = new Hono()
  /** The documents of a car's sale, after which the insurer cancels its traffic policy. */
  .post(
    '/createTrafficCancelIssueRequest',
    agencyAndChannel,
    upload<ITrafficCancelIssueRequest>(
      { files: 'files', details: 'request' },
      {
        policyNumber: filledText,
        renewalNumber: filledText,
        customerTckn: tckn,
        customerName: filledText,
        customerSurname: filledText,
        externalContactNumber: filledText,
        errorMessage: text,
      },
    ),
    (c) => {
      const { files, details } = c.req.valid('form');
      if (files.length === 0) refuse('Lütfen araç satış belgesini ekleyiniz.');
      const customer =
        customerWithTckn(details.customerTckn) ?? refuse('Müşteri kaydı bulunamadı.');
      policyOf(customer, details);
      const answer: ITrafficCancelIssueAnswer = {
        opResult: true,
        resultMessage: `${nextIssueNumber()} numaralı talebiniz oluşturuldu.`,
      };
      return c.json(answer);
    },
  );
