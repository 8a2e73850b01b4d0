import { type ICascoProposal, type InsurerKey, useSalesChannel } from '../stores';
import { getHeadersForAgencyAndSalesChannel, type Seller } from './agencyAndChannel';
import { fileParts, path, post, uploadSignedIn } from './client';
import type { Refusal } from './client/backend.types';
import {
  anything,
  choices,
  contentOf,
  data,
  day,
  flag,
  key,
  list,
  maybe,
  member,
  number,
  record,
  text,
} from './client/schemas';
import { offered } from './offer';
import { type IInsuredVehicle, type IVehicleReferences, vehicleCovers } from './vehicle';

/** The vehicle itself, as proposals and covers are asked for. Without a plate it has the number "YK". */
export interface ICascoVehicle extends IInsuredVehicle {
  transportationFlag: boolean;
}

/** What the vehicle is worth, in lira. */
export const getVehicleAmount = (vehicle: { modelExtCode: string; modelYear: number }) =>
  post(path`/vehicle/casco/getVehicleAmount`, vehicle, number);

export interface ICreateCascoProposalsRequest extends ICascoVehicle {
  /**
   * 0 asks for each standard package, 2 for the one that covers can be added to, 4 for that of a
   * partner's members, 5 for the usage-based one.
   */
  packageType: 0 | 2 | 4 | 5;
  standingPassanger: boolean;
  vehicleAmount: number;
  glassDamageCoverAdded: boolean;
  increasedFinancalResponsibilityCoverAdded: boolean;
  /** The policy whose no-claims record counts. */
  referencePolicy?: Record<string, unknown>;
}

const proposal = record<Omit<ICascoProposal, 'addedCovers'>>({
  ...offered,
  packageType: maybe(text, ''),
  packageName: maybe(text),
  cascoProductName: maybe(text),
  policyTypeCode: text,
  covers: vehicleCovers,
  affinityName: maybe(text),
  affinityDiscount: maybe(number),
  discountRate: maybe(number),
  percentageOfSurcharge: maybe(number),
});

/** Offers each standard package. Whoever could not buy one of them can still buy the others. */
export const createCascoProposals = ({
  _CreateProposalsRequest,
  agencyCode,
}: { _CreateProposalsRequest: ICreateCascoProposalsRequest } & Seller) =>
  post(
    path`/vehicle/casco/createProposals`,
    _CreateProposalsRequest,
    choices(proposal),
    getHeadersForAgencyAndSalesChannel(agencyCode, useSalesChannel.getState().activeChannel),
  );

/** Offers the one package that was asked for. */
export const createCascoProposal = ({
  _CreateProposalsRequest,
  agencyCode,
}: { _CreateProposalsRequest: ICreateCascoProposalsRequest } & Seller) =>
  post(
    path`/vehicle/casco/createProposal`,
    _CreateProposalsRequest,
    proposal,
    getHeadersForAgencyAndSalesChannel(agencyCode),
  );

export interface IPolicyTerm {
  policyNumber: string;
  renewalNumber: string;
}

export interface ICascoRenewalRequest extends IPolicyTerm {
  endorsementNumber: string;
  externalContactNumber: string;
  packageType: 5;
}

/** Offers to continue a usage-based casco policy. */
export const createProposalByPolicyNumber = (request: ICascoRenewalRequest) =>
  post(path`/vehicle/casco/createProposalByPolicyNumber`, request, proposal);

export interface IPolicyCoverDetailsRequest extends ICascoVehicle {
  standingPassengers: boolean;
  /** "701", for members of a partner "746", usage-based "762". */
  policyType: string;
}

export interface IPolicyCoverDetails {
  coverExtCode: { extCode: string };
  coverType: string;
  coverInsuranceAmount?: number;
}

const coverDetails = record<IPolicyCoverDetails>({
  coverExtCode: record({ extCode: text }),
  coverType: maybe(text, ''),
  coverInsuranceAmount: maybe(number),
});

/** The covers that a vehicle can get. */
export const getPolicyCoverDetails = ({
  _getPolicyCoverDetailsRequest,
  agencyCode,
}: { _getPolicyCoverDetailsRequest: IPolicyCoverDetailsRequest } & Seller) =>
  post(
    path`/vehicle/casco/getPolicyCoverDetails`,
    _getPolicyCoverDetailsRequest,
    member('policyCoverList', list(coverDetails)),
    { ...getHeadersForAgencyAndSalesChannel(agencyCode), isQuiet: true },
  );

export interface IScoreRequest extends IVehicleReferences {
  externalContactNumber: string;
  purposeOfUsageVORef: string;
  policyTypeExtCode: '701';
  productType: '1000032';
  /** 1 has the credit bureau send the customer a code, 3 confirms it. */
  mode: 1 | 3;
  pinVerify?: string;
  requestId?: InsurerKey;
}

/** The request that a code is on its way for. The bureau sends none to somebody whom it does not know. */
const scoreQuery = record({ requestId: maybe(key) });

/** Has the insurer ask the credit bureau about the customer. The score itself never comes here. */
export const getKKBFindeksScore = ({
  _getKKBFindeksScoreRequest,
  agencyCode,
}: { _getKKBFindeksScoreRequest: IScoreRequest } & Seller) =>
  post(
    path`/vehicle/getKKBFindeksScore`,
    _getKKBFindeksScoreRequest,
    // A confirmed code is confirmed, whatever the body says.
    _getKKBFindeksScoreRequest.mode === 3
      ? maybe(scoreQuery, { requestId: undefined })
      : scoreQuery,
    { ...getHeadersForAgencyAndSalesChannel(agencyCode), isQuiet: true },
  );

export interface IScoreDecline {
  externalContactNumber: string;
  policyTypeExtCode: '701';
}

/** Keeps on record that the customer does not want his score to be asked for. */
export const saveKKBFindeksScoreLog = ({
  _saveKKBFindeksScoreLogRequest,
  agencyCode,
}: { _saveKKBFindeksScoreLogRequest: IScoreDecline } & Seller) =>
  post(
    path`/vehicle/saveKKBFindeksScoreLog`,
    _saveKKBFindeksScoreLogRequest,
    anything,
    getHeadersForAgencyAndSalesChannel(agencyCode),
  );

export interface INotificationPeriodRequest {
  /** The customer's `externalContactNumber`. */
  contactNumber: string;
  notificationPeriodRequestList: IPolicyTerm[];
}

export interface INotificationPeriod extends IPolicyTerm {
  inNotificationPeriod: boolean;
}

const notificationPeriod = record<INotificationPeriod>({
  policyNumber: text,
  renewalNumber: text,
  inNotificationPeriod: maybe(flag, false),
});

/** Tells for which usage-based casco policies the mileage is to be reported now. */
export const isInNotificationPeriod = (request: INotificationPeriodRequest) =>
  post(
    path`/vehicle/casco/isInNotificationPeriod`,
    request,
    member('notificationPeriodResponseList', maybe(list(notificationPeriod), [])),
  );

export interface IMileageCalendarRequest extends IPolicyTerm {
  /** The customer's `externalContactNumber`. */
  contactNumber: string;
}

/** When the mileage of a car was and will be reported. Dates are "DD-MM-YYYY", readings in km. */
export interface IMileageCalendar {
  /** Fewer kilometres than these earn points. Shown as it came, like the last reading. */
  maxMileage?: string | number;
  lastMileageInform?: string | number;
  nextMileageInformStartDate?: string;
  nextMileageInformEndDate?: string;
  /** Shown in place of the limit. */
  calendarStatusMessage?: string;
  nextNotificationList: IComingMileageReport[];
  pastNotificationList: IPastMileageReport[];
}

export interface IComingMileageReport {
  /** 0 is the first reading, with which later ones are compared. */
  notificationNumber?: number;
  startDate: string;
  endDate: string;
}

export interface IPastMileageReport {
  notificationNumber?: number;
  startDate: string;
  statusCode: string;
  monthStatusMessage: string;
  /** Missing where the customer has reported none. */
  contactMileage?: unknown;
}

const mileageCalendar = record<IMileageCalendar>({
  maxMileage: maybe(key),
  lastMileageInform: maybe(key),
  nextMileageInformStartDate: maybe(day),
  nextMileageInformEndDate: maybe(day),
  calendarStatusMessage: maybe(text),
  nextNotificationList: list(
    record<IComingMileageReport>({
      notificationNumber: maybe(number),
      startDate: maybe(day, ''),
      endDate: maybe(day, ''),
    }),
  ),
  pastNotificationList: list(
    record<IPastMileageReport>({
      notificationNumber: maybe(number),
      startDate: maybe(day, ''),
      statusCode: maybe(text, ''),
      monthStatusMessage: maybe(text, ''),
      contactMileage: maybe(anything),
    }),
  ),
});

export const getNotificationCalendar = (request: IMileageCalendarRequest) =>
  post(path`/vehicle/casco/getNotificationCalendar`, request, data(mileageCalendar));

export interface IMileageReportRequest extends IMileageCalendarRequest {
  mileage: number;
}

/** A refused report is an answer like any other: the result page tells the customer. */
export interface IMileageReportAnswer extends Refusal {
  data?: {
    /** 0 earned points, 6 was the first reading; anything else is a warning. */
    statusCode?: number;
    description?: string;
    /** Shown as they came. */
    point?: string | number;
  };
}

const mileageReportAnswer = record<IMileageReportAnswer>({
  data: maybe(record({ statusCode: maybe(number), description: maybe(text), point: maybe(key) })),
  exceptionCode: maybe(text),
  exceptionMsg: maybe(text),
});

/** Reports the mileage of a car, with a photo of its odometer. */
export async function saveMileageNotification(
  /** The content of the file, in Base64. */
  photo: string,
  request: IMileageReportRequest,
  token: string,
) {
  const file = { name: `dial_photo_${new Date().toISOString()}`, base64: photo };
  const answer = await uploadSignedIn(
    path`/vehicle/casco/saveMileageNotification`,
    [...fileParts('file', [file]), { name: 'request', json: request }],
    token,
  );
  return contentOf(mileageReportAnswer, answer.json());
}
