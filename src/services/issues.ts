import { getHeadersForAgencyAndSalesChannel } from './agencyAndChannel';
import {
  fileParts,
  get,
  type IUploadFile,
  listWith,
  path,
  post,
  record,
  recordWith,
  upload,
} from './client';

/** What a customer asked the insurer for, outside of a purchase. */
export interface IIssue {
  issueID: string | number;
  issueDate: string | null;
  category: IIssueCategory | null;
  customerResolutionStatus: {
    customerResolutionStatusName: string;
    /** What the customer reads of it. */
    customerResolutionStatusDescription: string;
  } | null;
  /** The customer's own words. */
  issuerDescription: string | null;
}

export interface IIssueCategory {
  categoryID: string | number;
  categoryName: string;
}

export const isClosed = ({ customerResolutionStatus }: IIssue) =>
  customerResolutionStatus?.customerResolutionStatusName === 'Kapatıldı';

export interface ICreateIssueRequest {
  categoryId: string | number;
  customerTckn: string;
  customerName: string;
  customerSurname: string;
  customerEmail?: string;
  customerPhoneNumber?: string;
  issueDescription: string;
  externalContactNumber?: string;

  /** For a message: what its sender is to the insured, by `getIssueRelations`. */
  contactDetailId?: string;

  /** For a replacement car that is needed for longer: the reason, the days and the claim. */
  vehicleDetailId?: string;
  requestedDaysOfCarExtension?: string | number;
  alternativePhoneNumber?: string;
  claimNumber?: string;
}

interface ICreateIssueAnswer {
  issueCreated: true;
  issueID: string | number;
}

/**
 * Brings a request to the insurer, with the customer's files. It fails with the answer when no issue
 * has come of it, whatever the answer's status: the screen tells the customer.
 */
export async function createIssue(files: IUploadFile[], request: ICreateIssueRequest) {
  const answer = await upload(
    path`/contact-us/createIssueForCustomer`,
    [...fileParts('files', files), { name: 'request', json: request }],
    getHeadersForAgencyAndSalesChannel().headers,
  );
  const body = answer.json();
  const created = record<{ issueCreated?: unknown }>(body)?.issueCreated === true;
  return created ? (body as ICreateIssueAnswer) : Promise.reject(body);
}

/** All requests of a customer but those on his health. */
export const getAllIssues = (customer: { tckn: string }) =>
  post(path`/ded4edi/issues-without-health`, customer, listWith<IIssue>('issueID'));

export const getIssue = (issue: { issueId: string; tckn: string }) =>
  post(path`/ded4edi/issues`, issue, recordWith<IIssue>('issueID'));

/** What a message to the insurer can be about. */
export const getMainMipCategories = () =>
  get(path`/ded4edi/main-categories`, listWith<IIssueCategory>('categoryID', 'categoryName'));

/** What the sender of a message can be to the insured, by id. The page has a list of its own, too. */
export const getIssueRelations = () =>
  get(path`/ded4edi/issue-relations`, record<Record<string, string>>, { isQuiet: true });
