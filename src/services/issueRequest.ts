import { getHeadersForAgencyAndSalesChannel } from './agencyAndChannel';
import { fileParts, type IUploadFile, path, upload } from './client';
import { contentOf, flag, maybe, record, text } from './client/schemas';

export interface ITrafficCancelIssueRequest {
  policyNumber: string;
  renewalNumber: string;
  customerTckn: string;
  customerName: string;
  customerSurname: string;
  externalContactNumber: string;
  /** Why the policy could not be cancelled at once. */
  errorMessage: string;
}

export interface ITrafficCancelIssueAnswer {
  opResult: boolean;
  resultMessage?: string;
}

const cancelIssueAnswer = record<ITrafficCancelIssueAnswer>({
  opResult: flag,
  resultMessage: maybe(text),
});

/** Hands the documents of a car's sale to the insurer, who then cancels its traffic policy. */
export async function createCancelTrafficIssue(
  files: IUploadFile[],
  request: ITrafficCancelIssueRequest,
) {
  const answer = await upload(
    path`/isssue-request/createTrafficCancelIssueRequest`,
    [...fileParts('files', files), { name: 'request', json: request }],
    getHeadersForAgencyAndSalesChannel().headers,
  );
  if (answer.status !== 200) return Promise.reject(answer.json());
  return contentOf(cancelIssueAnswer, answer.json());
}
