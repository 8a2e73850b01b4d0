import type { InsurerKey } from '../stores';
import { fileParts, get, type IUploadFile, path, post, uploadSignedIn } from './client';
import { isRecord } from './client/backend.types';
import {
  anything,
  blankOr,
  choices,
  data,
  flag,
  key,
  list,
  maybe,
  member,
  moment,
  number,
  record,
  type Schema,
  text,
} from './client/schemas';

/** One of a customer's claim files. */
export interface IClaimListItem {
  claimNumber: string;
  /** Its name may end in a part in parentheses. */
  policyType: string;
  /** "AÇIK" for an open one. */
  claimStatus: string;
  /** In ISO form, with the time, unless it cannot be read. */
  lossDate: string;
}

const claims = list(
  record<IClaimListItem>({
    claimNumber: text,
    policyType: text,
    claimStatus: maybe(text, ''),
    lossDate: moment,
  }),
);

export const getClaimListByTckn = (customer: { tckn: string }) =>
  post(path`/claim/getClaimListByTckn`, customer, claims);

export const getClaimListByPolicyNo = (policy: { policyNo: string }) =>
  post(path`/claim/getClaimListByPolicyNo`, policy, claims);

/** A line of a claim, as the list behind a notification shows it. */
export interface IClaimLineDetails {
  /** "Kapatıldı" for a closed one. */
  lineStatus?: string;
  claimNumber?: string;
  policyNumber?: string;
  /** In ISO form. */
  dateOfIncident?: string;
  claimReason?: string;
  /** In lira, as it came. Missing where nothing was paid. */
  paymentAllTotalAmount?: string | number;
}

const lineDetails = record<IClaimLineDetails>({
  lineStatus: maybe(text),
  claimNumber: maybe(text),
  policyNumber: maybe(text),
  dateOfIncident: maybe(moment),
  claimReason: maybe(text),
  paymentAllTotalAmount: maybe(key),
});

export const getClaimDetailsByClaimNumber = (claim: { claimNumber: string }) =>
  post(path`/claim/getClaimDetailsByClaimNumber`, claim, member('lineDetails', list(lineDetails)));

export const getAllClaimDetailsByClaimNumber = (request: object) =>
  post(path`/claim/getAllClaimDetailsByClaimNumber`, request, anything);

/** What the insurer still needs to settle a claim. */
export interface IMissingDocument {
  /** The note in the claim file that asks for the document. */
  fileNoteID: InsurerKey;
  docName: string;
  description: string;
}

const missingDocument = record<IMissingDocument>({
  fileNoteID: key,
  docName: maybe(text, ''),
  description: maybe(text, ''),
});

/** None where the insurer has all he needs. */
export const getMissingDocument = (claim: { claimNumber: string }) =>
  post(
    path`/claim/getMissingDocument`,
    claim,
    member('missingDocumentDtoList', list(missingDocument)),
  );

export interface IMissingDocumentUpload {
  /** Missing where a link has led a visitor to the claim. */
  tckn?: string;
  fileNoteId: InsurerKey;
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
  return isRecord(body) && body.status === true ? body : Promise.reject(body);
}

/** Why the insurer has not taken the document. An answer says so in one of two places, or not at all. */
export function reasonForRefusal(failure: unknown): string | undefined {
  const { resultMessage, exceptionMsg }: Record<string, unknown> = isRecord(failure) ? failure : {};
  return [resultMessage, exceptionMsg].find(
    (reason): reason is string => typeof reason === 'string' && reason !== '',
  );
}

/** How far a line of a claim is. */
export interface IClaimProgress {
  /** The code of the current step. */
  progressStep?: string;
  shortDescription?: string;
  longDescription?: string;
  /** Says more than the long description where the insurer has written it. */
  information?: string;
  progressStepList: IClaimStep[];
}

interface IClaimStep {
  progressStepCode: string;
  longDescription: string;
  sortOrder: number;
}

const claimProgress = record<IClaimProgress>({
  progressStep: maybe(text),
  shortDescription: maybe(text),
  longDescription: maybe(text),
  information: maybe(text),
  progressStepList: list(
    record<IClaimStep>({
      progressStepCode: maybe(text, ''),
      longDescription: maybe(text, ''),
      sortOrder: maybe(number, 0),
    }),
  ),
});

export const getClaimProgressStepByClaimNumber = (line: {
  claimNumber: string;
  lineId: InsurerKey;
}) => post(path`/claim/getClaimProgressStepByClaimNumber`, line, claimProgress);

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
  claimFileCloseReason?: string;
  lineDetails: IClaimLine[];
}

/** What is settled for one person or firm under one cover. */
export interface IClaimLine {
  /** Nothing more is known of a line without it. */
  lineId?: InsurerKey;
  cover: string;
  fullName?: string;
  estimatedRepairTime?: string;
}

const claimLine = record<IClaimLine>({
  lineId: maybe(key),
  cover: maybe(text, ''),
  fullName: maybe(text),
  estimatedRepairTime: maybe(text),
});

const claimStatus = (claimFileNumber: Schema<string>) =>
  record<IClaimStatus>({
    claimFileNumber,
    identityNumber: maybe(text),
    policyName: maybe(text),
    lossDate: maybe(text),
    reportDate: maybe(text),
    lossAddress: maybe(text),
    lob: maybe(text),
    claimFileCloseReason: maybe(text),
    lineDetails: list(claimLine),
  });

/** Who asks for a claim. */
export interface IClaimRequest {
  claimNumber: string;
  tckn?: string;
  /** The part that somebody has in the claim, by which a link names it. */
  involvementRoleId: string | null;
}

export const getClaimStatus = (request: IClaimRequest) =>
  post(path`/claim/getClaimStatus`, request, claimStatus(maybe(text, request.claimNumber)));

/** Without the number of the file, nothing else could be asked for. */
export const getClaimForLink = (request: { involvementRoleId: string }) =>
  post(path`/claim/getClaimForLink`, request, claimStatus(text));

/** The address of the PDF in which the insurer explains why he does not pay. Empty without one. */
export const getDenialLetterByClaimNumber = (claimNumber: string) =>
  get(
    path`/policyOperations/getDenialLetterByClaimNumber/${claimNumber}`,
    blankOr(record({ data: maybe(text, '') }), { data: '' }),
  );

interface IClaimLineRequest extends IClaimRequest {
  lineId: InsurerKey;
}

/** Amounts are shown as the insurer writes them. */
export interface IClaimPayments {
  paymentGrandTotalAmount?: string;
  claimAllPaymentDetails: IClaimPayment[];
}

export interface IClaimPayment {
  /** In ISO form. */
  paymentPostDate?: string;
  /** An IBAN. */
  bankAccountNumber?: string;
  payeeName?: string;
  paymentStatus?: string;
  paymentTotalAmount?: string;
  claimPaymentDetails: IClaimPaymentItem[];
}

export interface IClaimPaymentItem {
  paymentDetailReason?: string;
  paymentDetailAmount?: string;
}

const claimPayment = record<IClaimPayment>({
  paymentPostDate: maybe(moment),
  bankAccountNumber: maybe(text),
  payeeName: maybe(text),
  paymentStatus: maybe(text),
  paymentTotalAmount: maybe(text),
  claimPaymentDetails: list(
    record<IClaimPaymentItem>({
      paymentDetailReason: maybe(text),
      paymentDetailAmount: maybe(text),
    }),
  ),
});

export const getClaimPaymentDetails = (request: IClaimLineRequest) =>
  post(
    path`/claim/getClaimPaymentDetails`,
    request,
    record<IClaimPayments>({
      paymentGrandTotalAmount: maybe(text),
      claimAllPaymentDetails: list(claimPayment),
    }),
  );

/** An expert, a garage, or who else works on a claim. */
export interface IExpertFirm {
  /** What the firm does for the claim. */
  organizationType?: string;
  organizationName?: string;
  organizationPhone?: string;
  organizationEmail?: string;
  organizationAddress?: string;
}

const expertFirm = record<IExpertFirm>({
  organizationType: maybe(text),
  organizationName: maybe(text),
  organizationPhone: maybe(text),
  organizationEmail: maybe(text),
  organizationAddress: maybe(text),
});

export const getClaimExpertDetails = (request: IClaimLineRequest) =>
  post(
    path`/claim/getClaimExpertDetails`,
    request,
    member('expertServiceDetails', list(expertFirm)),
  );

/** The car that replaces the damaged one. */
export interface IClaimAssistance {
  /** Missing where no car was given. */
  deliveryDate?: string;
  /** For how many days it is granted, as it came. */
  numOfReqDay?: string | number;
  vehicleReturnDate?: string;
  /** The customer may ask for more days. */
  availableForExtension: boolean;
}

export const getClaimAssistanceDetails = (request: IClaimRequest) =>
  post(
    path`/claim/getClaimAssistanceDetails`,
    request,
    record<IClaimAssistance>({
      deliveryDate: maybe(text),
      numOfReqDay: maybe(key),
      vehicleReturnDate: maybe(text),
      availableForExtension: maybe(flag, false),
    }),
  );

/** Why a replacement car is needed for longer. */
export interface IVehicleIssueRelation {
  code: string;
  value: string;
}

export const getVehicleIssueRelations = () =>
  get(
    path`/ded4edi/vehicle-issue-relations/`,
    data(choices(record<IVehicleIssueRelation>({ code: text, value: text }))),
  );
