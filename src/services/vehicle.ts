import { deletePhoto } from '../platform/files';
import { withoutFailing } from '../platform/withoutFailing';
import type { ICascoProposal, IExtCodeRef, IReferencePolicy, ITrafficProposal } from '../stores';
import { DEFAULT_SALES_CHANNEL, getHeadersForAgencyAndSalesChannel } from './agencyAndChannel';
import { innerData, list, record } from './answers';
import type { Refusal } from './backend.types';
import { post } from './http';
import { path } from './path';
import type { IPolicyKey } from './policy';
import { fileParts, upload } from './upload';

export interface IPolicyAssetDetailsRequest {
  externalContactNumber: string;
  plateCityCode: string;
  /** In upper case. */
  plateNumber: string;
  /** The product that the vehicle is looked up for. */
  policyType: string;
  /** "1000032" for casco, "1000031" for traffic. */
  productType: string;
  /** Of the registration document, when the vehicle is looked up by it. */
  registrySerialCode: string;
  registrySerialNumber: string;
  asbisRefNo: string;
}

/** A vehicle as the registries know it. */
export interface IPolicyAssetDetailsResponse {
  /** The vehicle's current policy. */
  referencePolicy?: IReferencePolicy | null;
  vehicleDetails?: { modelYear: number; motorNumber: string; vinNumber: string } | null;
  vehicleTechnicalDetails?: {
    mainModel: IExtCodeRef | null;
    mainVehicleType: IExtCodeRef | null;
    make: IExtCodeRef | null;
    model: IExtCodeRef | null;
    purposeOfUsage: IExtCodeRef | null;
    vehicleType: IExtCodeRef | null;
    ownershipDocumentDate: string;
    standingPassengers: boolean;
    transportationFlag: boolean;
    vehicleAmount: number;
  } | null;
  /** The date has "/" between its parts. */
  vehicleRegistryDetails?: { registrationDate: string } | null;
}

export const getPolicyAssetDetails = ({
  _getPolicyAssetDetailsRequest,
  agencyCode,
  salesChannel,
}: {
  _getPolicyAssetDetailsRequest: IPolicyAssetDetailsRequest;
  agencyCode?: string;
  salesChannel?: string;
}) =>
  post(
    path`/vehicle/getPolicyAssetDetails`,
    _getPolicyAssetDetailsRequest,
    getHeadersForAgencyAndSalesChannel(agencyCode, salesChannel),
  ).then(record<IPolicyAssetDetailsResponse>);

/** What has been chosen of the vehicle so far; a code is empty until then. */
export interface IVehicleMakeDetailsRequest {
  modelYear: number;
  makeExtCode: string;
  mainVehicleTypeExtCode: string;
  vehicleTypeExtCode: string;
  mainModelExtCode: string;
  /** 1000032 for casco, 1000031 for traffic and green card. */
  productTypeId: number;
}

/** Holds the one list that the customer chooses from next. */
export interface IVehicleMakeDetails {
  makeList?: IExtCodeRef[] | null;
  mainVehicleTypeList?: IExtCodeRef[] | null;
  vehicleTypeList?: IExtCodeRef[] | null;
  mainModelList?: IExtCodeRef[] | null;
  modelList?: IExtCodeRef[] | null;
}

export const getVehicleMakeDetails = (request: IVehicleMakeDetailsRequest) =>
  post(path`/vehicle/getVehicleMakeDetails`, request).then(record<IVehicleMakeDetails>);

export const nextVehicleChoices = (details: IVehicleMakeDetails): IExtCodeRef[] =>
  details.makeList ??
  details.mainVehicleTypeList ??
  details.vehicleTypeList ??
  details.mainModelList ??
  details.modelList ??
  [];

export interface ICreateTrafficProposalsRequest {
  externalContactNumber: string;
  plateCityCode: string;
  plateNumber: string;
  modelYear: number;
  makeVORef: string;
  mainVehicleTypeVORef: string;
  vehicleTypeVORef: string;
  mainModelVORef: string;
  modelVORef: string;
  purposeofUsageVORef: string;
  motorNumber: string;
  vinNumber: string;
  /** Both are the day of registration, with "-" between its parts and "T00:00:00" behind it. */
  ownershipDocumentDate: string;
  registrationDate: string;
  transportationFlag: boolean;
  packageType: 0;
  /** "DD-MM-YYYY" */
  policyStartDate: string;
  referencePolicy?: IReferencePolicy | null;
}

export const createTrafficProposal = ({
  _ICreateProposalsRequest,
  agencyCode,
  salesChannel,
}: {
  _ICreateProposalsRequest: ICreateTrafficProposalsRequest;
  agencyCode?: string;
  salesChannel?: string;
}) =>
  post(
    path`/vehicle/traffic/createProposals`,
    _ICreateProposalsRequest,
    getHeadersForAgencyAndSalesChannel(agencyCode, salesChannel),
  ).then(list<ITrafficProposal>);

const appChannel = { headers: { 'sales-channel': DEFAULT_SALES_CHANNEL } };

/** How a traffic policy is paid. One with `collectionMethod` "4" can be cancelled in the app. */
export const getVsosPaymentInfo = (request: IPolicyKey) =>
  post(path`/vehicle/traffic/getVsosPaymentInfo`, request, appChannel).then(
    record<{ collectionMethod?: string }>,
  );

export interface ISoldCarRequest {
  /** False cancels the policy. */
  justCalculatePremium: boolean;
  policyNumber: string;
  renewalNumber: string;
}

export interface ISoldCarInfo {
  vehicleSaleDate?: string;
  /** What the customer gets back, at times with a minus sign. */
  grossPremiumTl?: number;
}

/** Calculates what the seller of a car gets back for its traffic policy, or cancels the policy. */
export const getSoldCarInfo = (request: ISoldCarRequest) =>
  post(path`/vehicle/traffic/cancelPolicy`, request, appChannel).then(
    // A cancelled policy is cancelled, whatever the body says.
    async (body): Promise<ISoldCarInfo> => (request.justCalculatePremium ? record(body) : {}),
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
  post(path`/vehicle/casco/createProposalByPolicyNumber`, request).then(record<ICascoProposal>);

export interface INotificationPeriodRequest {
  /** The customer's `externalContactNumber`. */
  contactNumber: string;
  notificationPeriodRequestList: IPolicyTerm[];
}

export interface INotificationPeriod extends IPolicyTerm {
  inNotificationPeriod: boolean;
}

/** Tells for which usage-based casco policies the mileage is to be reported now. */
export const isInNotificationPeriod = (request: INotificationPeriodRequest) =>
  post(path`/vehicle/casco/isInNotificationPeriod`, request).then(
    record<{ notificationPeriodResponseList?: INotificationPeriod[] }>,
  );

export interface IMileageCalendarRequest extends IPolicyTerm {
  /** The customer's `externalContactNumber`. */
  contactNumber: string;
}

/** When the mileage of a car was and will be reported. Dates are "DD-MM-YYYY", readings in km. */
export interface IMileageCalendar {
  /** Fewer kilometres than these earn points. */
  maxMileage?: number | null;
  lastMileageInform?: number | null;
  nextMileageInformStartDate?: string | null;
  nextMileageInformEndDate?: string | null;
  /** Shown in place of the limit. */
  calendarStatusMessage?: string | null;
  nextNotificationList?: IComingMileageReport[];
  pastNotificationList?: IPastMileageReport[];
}

export interface IComingMileageReport {
  /** 0 is the first reading, with which later ones are compared. */
  notificationNumber: number;
  startDate: string;
  endDate: string;
}

export interface IPastMileageReport {
  notificationNumber: number;
  startDate: string;
  statusCode: string;
  monthStatusMessage: string;
  point: number | null;
  contactMileage: number | null;
}

export const getNotificationCalendar = (request: IMileageCalendarRequest) =>
  post(path`/vehicle/casco/getNotificationCalendar`, request).then(innerData<IMileageCalendar>);

export interface IMileageReportRequest extends IMileageCalendarRequest {
  mileage: number;
}

/** A refused report is an answer like any other: the result page tells the customer. */
export interface IMileageReportAnswer extends Refusal {
  data?: {
    /** 0 earned points, 6 was the first reading; anything else is a warning. */
    statusCode: number;
    description?: string | null;
    point?: number | null;
  } | null;
}

/** Reports the mileage of a car, with a photo of its odometer. */
export async function saveMileageNotification(
  photo: { uri: string; base64: string },
  request: IMileageReportRequest,
  token: string,
) {
  withoutFailing(() => deletePhoto(photo.uri));
  const file = { name: `dial_photo_${new Date().toISOString()}`, base64: photo.base64 };
  const answer = await upload(
    path`/vehicle/casco/saveMileageNotification`,
    [...fileParts('file', [file]), { name: 'request', json: request }],
    { Authorization: `Bearer ${token}` },
  );
  return record<IMileageReportAnswer>(answer.json());
}
