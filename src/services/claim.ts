import {
  fileParts,
  get,
  type IUploadFile,
  innerList,
  list,
  path,
  post,
  record,
  recordWith,
  text,
  uploadSignedIn,
} from './client';

/** One of a customer's claim files. */
export interface IClaimListItem {
  claimNumber: string;
  /** Its name may end in a part in parentheses. */
  policyType: string;
  category?: string;
  /** "AÇIK" for an open one. */
  claimStatus: string;
  /** "DD-MM-YYYY HH:mm:ss" */
  lossDate: string;
}

export const getClaimListByTckn = (customer: { tckn: string }) =>
  post(path`/claim/getClaimListByTckn`, customer, list<IClaimListItem>);

export const getClaimListByPolicyNo = (policy: { policyNo: string }) =>
  post(path`/claim/getClaimListByPolicyNo`, policy, list<IClaimListItem>);

/** A line of a claim, as the list behind a notification shows it. */
export interface IClaimLineDetails {
  /** "Kapatıldı" for a closed one. */
  lineStatus?: string;
  claimNumber?: string;
  policyNumber?: string;
  /** In ISO form. */
  dateOfIncident?: string;
  claimReason?: string;
  /** In lira. Missing where nothing was paid. */
  paymentAllTotalAmount?: number | null;
}

export const getClaimDetailsByClaimNumber = (claim: { claimNumber: string }) =>
  post(
    path`/claim/getClaimDetailsByClaimNumber`,
    claim,
    recordWith<{ lineDetails: IClaimLineDetails[] }>('lineDetails'),
  );

export const getAllClaimDetailsByClaimNumber = (request: object) =>
  post(path`/claim/getAllClaimDetailsByClaimNumber`, request, record);

/** What the insurer still needs to settle a claim. */
export interface IMissingDocuments {
  claimNumber: string;
  missingDocumentDtoList: IMissingDocument[];
}

export interface IMissingDocument {
  /** The note in the claim file that asks for the document. */
  fileNoteID: string | number;
  docName: string;
  description: string;
}

/** The list may be missing where the insurer has all he needs. */
export const getMissingDocument = (claim: { claimNumber: string }) =>
  post(path`/claim/getMissingDocument`, claim, record<Partial<IMissingDocuments>>);

export interface IMissingDocumentUpload {
  /** Missing where a link has led a visitor to the claim. */
  tckn?: string;
  fileNoteId: string | number;
  docName: string;
  description: string;
}

/** Fails with the answer, which may say why, when the insurer has not taken the document. */
export async function uploadMissingFile(
  files: IUploadFile[],
  request: IMissingDocumentUpload,
  token: string,
) {
  const answer = await uploadSignedIn(
    path`/claim/addMissingDocument`,
    [...fileParts('file', files), { name: 'request', json: request }],
    token,
  );
  const body = answer.json();
  const isTaken = record<{ status?: unknown }>(body)?.status === true;
  return isTaken ? body : Promise.reject(body);
}

/** Why the insurer has not taken the document. An answer says so in one of two places, or not at all. */
export function reasonForRefusal(failure: unknown): string | undefined {
  const { resultMessage, exceptionMsg } = record<Record<string, unknown>>(failure) ?? {};
  return [resultMessage, exceptionMsg].map(text).find(Boolean);
}

/** How far a line of a claim is. */
export interface IClaimProgress {
  /** The code of the current step. */
  progressStep?: string;
  shortDescription?: string;
  longDescription?: string;
  /** Says more than the long description where the insurer has written it. */
  information?: string | null;
  progressStepList?: IClaimStep[] | null;
}

export interface IClaimStep {
  progressStepCode: string;
  longDescription: string;
  sortOrder: number | string;
}

export const getClaimProgressStepByClaimNumber = (line: { claimNumber: string; lineId: string }) =>
  post(path`/claim/getClaimProgressStepByClaimNumber`, line, record<IClaimProgress>);

/** A claim file: what happened, and the lines that it is settled by. */
export interface IClaimStatus {
  claimFileNumber: string;
  /** The TCKN of whom the file belongs to. */
  identityNumber?: string;
  policyName?: string;
  lossDate?: string;
  reportDate?: string;
  lossAddress?: string;
  /** Line of business, "OTOMOBİL" for a car. */
  lob?: string;
  claimFileCloseReason?: string | null;
  lineDetails?: IClaimLine[] | null;
}

/** What is settled for one person or firm under one cover. */
export interface IClaimLine {
  lineId?: string;
  cover: string;
  fullName: string;
  estimatedRepairTime?: string | null;
}

/** Who asks for a claim. */
export interface IClaimRequest {
  claimNumber: string;
  tckn?: string;
  /** The part that somebody has in the claim, by which a link names it. */
  involvementRoleId: string | null;
}

/** Without the number of the file, nothing else can be asked for. */
const claimStatus = recordWith<IClaimStatus>('claimFileNumber');

export const getClaimStatus = (request: IClaimRequest) =>
  post(path`/claim/getClaimStatus`, request, claimStatus);

export const getClaimForLink = (request: { involvementRoleId: string }) =>
  post(path`/claim/getClaimForLink`, request, claimStatus);

/** The address of the PDF in which the insurer explains why he does not pay. Empty without one. */
export const getDenialLetterByClaimNumber = (claimNumber: string) =>
  get(
    path`/policyOperations/getDenialLetterByClaimNumber/${claimNumber}`,
    record<{ data?: string | null }>,
  );

interface IClaimLineRequest extends IClaimRequest {
  lineId: string;
}

export interface IClaimPayments {
  paymentGrandTotalAmount?: string | number;
  claimAllPaymentDetails?: IClaimPayment[] | null;
}

export interface IClaimPayment {
  /** "YYYY-MM-DD", perhaps with a time. */
  paymentPostDate?: string | null;
  /** An IBAN. */
  bankAccountNumber?: string;
  payeeName?: string;
  paymentStatus?: string;
  paymentTotalAmount?: string | number;
  claimPaymentDetails?: IClaimPaymentItem[] | null;
}

export interface IClaimPaymentItem {
  paymentDetailReason?: string;
  paymentDetailAmount?: string | number;
}

export const getClaimPaymentDetails = (request: IClaimLineRequest) =>
  post(path`/claim/getClaimPaymentDetails`, request, record<IClaimPayments>);

/** An expert, a garage, or who else works on a claim. */
export interface IExpertFirm {
  /** What the firm does for the claim. */
  organizationType?: string;
  organizationName?: string;
  organizationPhone?: string;
  organizationEmail?: string;
  organizationAddress?: string;
}

export const getClaimExpertDetails = (request: IClaimLineRequest) =>
  post(
    path`/claim/getClaimExpertDetails`,
    request,
    record<{ expertServiceDetails?: IExpertFirm[] | null }>,
  );

/** The car that replaces the damaged one. */
export interface IClaimAssistance {
  /** Missing where no car was given. */
  deliveryDate?: string | null;
  /** For how many days it is granted. */
  numOfReqDay?: string | number;
  vehicleReturnDate?: string;
  /** The customer may ask for more days. */
  availableForExtension?: boolean;
}

export const getClaimAssistanceDetails = (request: IClaimRequest) =>
  post(path`/claim/getClaimAssistanceDetails`, request, record<IClaimAssistance>);

/** Why a replacement car is needed for longer. */
export interface IVehicleIssueRelation {
  code: string;
  value: string;
}

export const getVehicleIssueRelations = () =>
  get(path`/ded4edi/vehicle-issue-relations/`, innerList<IVehicleIssueRelation>);
