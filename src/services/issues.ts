import type { InsurerKey, KnownPerson } from '../stores';
import { getHeadersForAgencyAndSalesChannel } from './agencyAndChannel';
import { fileParts, get, type IUploadFile, path, post, upload } from './client';
import {
  byName,
  choices,
  contentOf,
  flag,
  list,
  maybe,
  moment,
  record,
  text,
  where,
} from './client/schemas';

/** What a customer asked the insurer for, outside of a purchase. */
export interface IIssue {
  issueID: string;
  issueDate?: string;
  category?: IIssueCategory;
  customerResolutionStatus?: IIssueStatus;
  /** The customer's own words. */
  issuerDescription?: string;
}

export interface IIssueCategory {
  categoryID: string;
  categoryName: string;
}

interface IIssueStatus {
  /** Empty while it has none. */
  customerResolutionStatusName: string;
  /** What the customer reads of it. */
  customerResolutionStatusDescription?: string;
}

const category = record<IIssueCategory>({ categoryID: text, categoryName: text });

const issue = record<IIssue>({
  issueID: maybe(text, ''),
  issueDate: maybe(moment),
  category: maybe(
    record<IIssueCategory>({ categoryID: maybe(text, ''), categoryName: maybe(text, '') }),
  ),
  customerResolutionStatus: maybe(
    record<IIssueStatus>({
      customerResolutionStatusName: maybe(text, ''),
      customerResolutionStatusDescription: maybe(text),
    }),
  ),
  issuerDescription: maybe(text),
});

export const isClosed = ({ customerResolutionStatus }: IIssue) =>
  customerResolutionStatus?.customerResolutionStatusName === 'Kapatıldı';

export interface ICreateIssueRequest {
  categoryId: InsurerKey;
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

/** Who asks, as his record or he himself has it. */
export interface ISender {
  tckn: string;
  name: string;
  lastName: string;
  /** Empty where the insurer has none on record, like the e-mail address. */
  phoneNumber: string;
  email: string;
  externalContactNumber: string;
}

/** Only of somebody whose record has come: nobody could answer the empty texts that stand for it before. */
export const senderOf = (
  record: Omit<KnownPerson, 'campaignList'>,
  tckn = record.tckn,
): ISender => ({
  tckn,
  name: record.name,
  lastName: record.lastName,
  phoneNumber: record.phoneNumber?.phoneNumber ?? '',
  email: record.email?.email ?? '',
  externalContactNumber: record.externalContactNumber,
});

/** The part of a request that names him. What he does not have is left out. */
export const sentBy = ({ tckn, name, lastName, phoneNumber, email }: ISender) => ({
  customerTckn: tckn,
  customerName: name,
  customerSurname: lastName,
  customerPhoneNumber: phoneNumber || undefined,
  customerEmail: email || undefined,
});

const createdIssue = record({
  issueCreated: where(flag, (isCreated) => isCreated),
  issueID: maybe(text, ''),
});

/**
 * Brings a request to the insurer, with the customer's files. It fails when no issue has come of it,
 * whatever the answer's status: the screen tells the customer.
 */
export async function createIssue(files: IUploadFile[], request: ICreateIssueRequest) {
  const answer = await upload(
    path`/contact-us/createIssueForCustomer`,
    [...fileParts('files', files), { name: 'request', json: request }],
    getHeadersForAgencyAndSalesChannel().headers,
  );
  return contentOf(createdIssue, answer.json());
}

/** All requests of a customer but those on his health. */
export const getAllIssues = (customer: { tckn: string }) =>
  post(path`/ded4edi/issues-without-health`, customer, list(issue));

export const getIssue = (wanted: { issueId: string; tckn: string }) =>
  post(
    path`/ded4edi/issues`,
    wanted,
    where(issue, ({ issueID }) => issueID !== ''),
  );

/** What a message to the insurer can be about. */
export const getMainMipCategories = () => get(path`/ded4edi/main-categories`, choices(category));

/** What the sender of a message can be to the insured, by id. The page has a list of its own, too. */
export const getIssueRelations = () =>
  get(path`/ded4edi/issue-relations`, byName(text), { isQuiet: true });
