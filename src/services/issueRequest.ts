import { getHeadersForAgencyAndSalesChannel } from './agencyAndChannel';
import { expected, fileParts, type IUploadFile, path, record, upload } from './client';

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
  resultMessage?: string | null;
}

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
  return expected(record<ITrafficCancelIssueAnswer>(answer.json()));
}
