/*
 * Turns the papers of a car's sale into an issue reported for the customer. The upload is split
 * into files and details, and the customer and the policy are looked up before report runs, so a
 * refused request leaves no issue behind. The answer names the number of the new issue in a
 * sentence.
 */
import { Hono } from 'hono';
import type {
  ITrafficCancelIssueAnswer,
  ITrafficCancelIssueRequest,
} from '../src/services/issueRequest.ts';
import { customerWithTckn } from './data/customers.ts';
import { report } from './data/issues.ts';
import { policyOf } from './data/policies.ts';
import { refuse } from './refusal.ts';
import { agencyAndChannel, filledText, tckn, text, upload } from './request.ts';

const CANCELLATION = 118;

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
      // The files are counted here and go no further; the issue consists of its category, text and
      // date.
      if (files.length === 0) refuse('Lütfen araç satış belgesini ekleyiniz.');
      const customer =
        customerWithTckn(details.customerTckn) ?? refuse('Müşteri kaydı bulunamadı.');
      // Found by the details of the request. The text of the issue then takes the policy number
      // from the record.
      const { record } = policyOf(customer, details);
      const { issueID } = report(customer, {
        categoryId: CANCELLATION,
        text: `${record.policyNumber} numaralı poliçemin iptali için araç satış belgesini gönderiyorum.`,
        date: new Date().toISOString(),
      });
      const answer: ITrafficCancelIssueAnswer = {
        opResult: true,
        resultMessage: `${issueID} numaralı talebiniz oluşturuldu.`,
      };
      return c.json(answer);
    },
  );
