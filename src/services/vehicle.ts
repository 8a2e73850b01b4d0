import type { IExtCodeRef, IReferencePolicy, ITrafficProposal } from '../stores';
import { DEFAULT_SALES_CHANNEL, getHeadersForAgencyAndSalesChannel } from './agencyAndChannel';
import { path, post, record } from './client';
import { refusal } from './client/backend.types';
import { offers } from './offer';
import type { IPolicyKey } from './policy';

export interface IPolicyAssetDetailsRequest {
  externalContactNumber: string;
  plateCityCode: string;
  /** In upper case. */
  plateNumber: string;
  /** The product that the vehicle is looked up for. */
  policyType: string | number;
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
  vehicleDetails?: {
    modelYear?: number | null;
    motorNumber?: string | null;
    vinNumber?: string | null;
  } | null;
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
    record<IPolicyAssetDetailsResponse>,
    { ...getHeadersForAgencyAndSalesChannel(agencyCode, salesChannel), isQuiet: true },
  );

/** Whether a look-up has failed because the registries do not know the vehicle. */
export const isUnknownVehicle = (failure: unknown) =>
  refusal(failure).exceptionCode === 'GD3000572';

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

/** Holds one list. Without any, nobody knows what there is. */
export interface IVehicleMakeDetails {
  makeList?: IExtCodeRef[] | null;
  mainVehicleTypeList?: IExtCodeRef[] | null;
  vehicleTypeList?: IExtCodeRef[] | null;
  mainModelList?: IExtCodeRef[] | null;
  modelList?: IExtCodeRef[] | null;
}

/** What the customer chooses from next. */
export const getVehicleMakeDetails = (request: IVehicleMakeDetailsRequest) =>
  post(path`/vehicle/getVehicleMakeDetails`, request, nextChoices);

function nextChoices(body: unknown): IExtCodeRef[] | undefined {
  const details = record<IVehicleMakeDetails>(body);
  const list =
    details?.makeList ??
    details?.mainVehicleTypeList ??
    details?.vehicleTypeList ??
    details?.mainModelList ??
    details?.modelList;
  return list ?? undefined;
}

/** What the insurer calls a vehicle, level by level. */
export interface IVehicleReferences {
  makeVORef: string;
  mainVehicleTypeVORef: string;
  vehicleTypeVORef: string;
  mainModelVORef: string;
  modelVORef: string;
}

/** A vehicle and its owner, as proposals are asked for. */
export interface IInsuredVehicle extends IVehicleReferences {
  externalContactNumber: string;
  purposeofUsageVORef: string;
  modelYear: number;
  motorNumber: string;
  vinNumber: string;
  /** "DD-MM-YYYY" */
  ownershipDocumentDate: string;
  plateCityCode: string;
  plateNumber: string;
}

export interface ICreateTrafficProposalsRequest extends IInsuredVehicle {
  /** Like `ownershipDocumentDate` here: the day of registration, with "T00:00:00" behind it. */
  registrationDate: string;
  /** As the registries tell it, or in words as the customer does. */
  transportationFlag: boolean | 'true' | 'false';
  packageType: 0;
  /** "DD-MM-YYYY" */
  policyStartDate: string;
  /** The last policy of the vehicle, whose no-claims record counts. */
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
    offers<ITrafficProposal>,
    getHeadersForAgencyAndSalesChannel(agencyCode, salesChannel),
  );

const appChannel = { headers: { 'sales-channel': DEFAULT_SALES_CHANNEL } };

/** How a traffic policy is paid. One with `collectionMethod` "4" can be cancelled in the app. */
export const getVsosPaymentInfo = (request: IPolicyKey) =>
  post(
    path`/vehicle/traffic/getVsosPaymentInfo`,
    request,
    record<{ collectionMethod?: string }>,
    appChannel,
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
  post(
    path`/vehicle/traffic/cancelPolicy`,
    request,
    // A cancelled policy is cancelled, whatever the body says.
    (body): ISoldCarInfo | undefined => (request.justCalculatePremium ? record(body) : {}),
    { ...appChannel, isQuiet: true },
  );
