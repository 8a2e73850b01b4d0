import { readDay } from '../dayjs';
import type {
  IExtCodeRef,
  IPolicyAssetDetails,
  IReferencePolicy,
  ITrafficProposal,
  IVehicleCover,
} from '../stores';
import {
  DEFAULT_SALES_CHANNEL,
  getHeadersForAgencyAndSalesChannel,
  type Seller,
} from './agencyAndChannel';
import { path, post } from './client';
import { refusal } from './client/backend.types';
import {
  anything,
  blankOr,
  byName,
  day,
  extCodeRef,
  flag,
  into,
  list,
  maybe,
  number,
  partOfExtCodeRef,
  record,
  returnable,
  type Schema,
  text,
  where,
} from './client/schemas';
import { offered, packages } from './offer';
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

/** A vehicle as the registries know it. What they do not know is empty or missing. */
export interface IPolicyAssetDetailsResponse {
  /** The vehicle's current policy. */
  referencePolicy?: IReferencePolicy;
  vehicleDetails: { modelYear: number; motorNumber: string; vinNumber: string };
  vehicleTechnicalDetails: {
    mainModel?: IExtCodeRef;
    mainVehicleType?: IExtCodeRef;
    make?: IExtCodeRef;
    model?: IExtCodeRef;
    purposeOfUsage?: IExtCodeRef;
    vehicleType?: IExtCodeRef;
    ownershipDocumentDate: string;
    transportationFlag: boolean;
  };
  vehicleRegistryDetails?: { registrationDate: string };
}

const referencePolicy = returnable<IReferencePolicy>({
  agencyCode: maybe(text, ''),
  policyEndDate: maybe(day, ''),
  policyNumber: maybe(text, ''),
  insuranceCompanyCode: maybe(text, ''),
});

/** The customer is asked for one that cannot be read. */
const registrationDay = maybe(
  where(day, (written) => readDay(written).isValid()),
  '',
);

export const knownVehicle = record<IPolicyAssetDetailsResponse>({
  referencePolicy: blankOr(referencePolicy),
  vehicleDetails: maybe(
    record({
      modelYear: maybe(number, 0),
      motorNumber: maybe(text, ''),
      vinNumber: maybe(text, ''),
    }),
    { modelYear: 0, motorNumber: '', vinNumber: '' },
  ),
  vehicleTechnicalDetails: maybe(
    record<IPolicyAssetDetailsResponse['vehicleTechnicalDetails']>({
      mainModel: maybe(partOfExtCodeRef),
      mainVehicleType: maybe(partOfExtCodeRef),
      make: maybe(partOfExtCodeRef),
      model: maybe(partOfExtCodeRef),
      purposeOfUsage: maybe(partOfExtCodeRef),
      vehicleType: maybe(partOfExtCodeRef),
      ownershipDocumentDate: registrationDay,
      transportationFlag: maybe(flag, false),
    }),
    { ownershipDocumentDate: '', transportationFlag: false },
  ),
  vehicleRegistryDetails: maybe(record({ registrationDate: registrationDay })),
});

export const getPolicyAssetDetails = ({
  _getPolicyAssetDetailsRequest,
  agencyCode,
}: { _getPolicyAssetDetailsRequest: IPolicyAssetDetailsRequest } & Seller) =>
  post(path`/vehicle/getPolicyAssetDetails`, _getPolicyAssetDetailsRequest, knownVehicle, {
    ...getHeadersForAgencyAndSalesChannel(agencyCode),
    isQuiet: true,
  });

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

/** Holds one list, by the name of what is to be chosen. Without any, nobody knows what there is. */
const nextChoices = into(
  where(byName(maybe(list(extCodeRef))), (lists) => Object.values(lists).some(Boolean)),
  (lists) => Object.values(lists).flatMap((choices) => choices ?? []),
);

/** What the customer chooses from next. */
export const getVehicleMakeDetails = (request: IVehicleMakeDetailsRequest) =>
  post(path`/vehicle/getVehicleMakeDetails`, request, nextChoices);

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
  transportationFlag: IPolicyAssetDetails['transportationFlag'];
  packageType: 0;
  /** "DD-MM-YYYY" */
  policyStartDate: string;
  /** The last policy of the vehicle, whose no-claims record counts. */
  referencePolicy?: Record<string, unknown>;
}

/** What a package for a vehicle covers. */
export const vehicleCovers = maybe(
  list(
    record<IVehicleCover>({
      value: text,
      extCode: maybe(text, ''),
      coverExtCode: maybe(text, null),
    }),
  ),
  [],
);

const trafficProposal = record<ITrafficProposal>({
  ...offered,
  covers: vehicleCovers,
  affinityName: maybe(text),
  affinityDiscount: maybe(number),
  percentageOfSurcharge: maybe(number),
});

export const createTrafficProposal = ({
  _ICreateProposalsRequest,
  agencyCode,
}: { _ICreateProposalsRequest: ICreateTrafficProposalsRequest } & Seller) =>
  post(
    path`/vehicle/traffic/createProposals`,
    _ICreateProposalsRequest,
    packages(trafficProposal),
    getHeadersForAgencyAndSalesChannel(agencyCode),
  );

const appChannel = { headers: { 'sales-channel': DEFAULT_SALES_CHANNEL } };

/** How a traffic policy is paid. One with `collectionMethod` "4" can be cancelled in the app. */
export const getVsosPaymentInfo = (request: IPolicyKey) =>
  post(
    path`/vehicle/traffic/getVsosPaymentInfo`,
    request,
    record({ collectionMethod: maybe(text) }),
    appChannel,
  );

export interface ISoldCarRequest {
  /** False cancels the policy. */
  justCalculatePremium: boolean;
  policyNumber: string;
  renewalNumber: string;
}

export interface ISoldCarInfo {
  /** Nobody cancels his insurance for a sale that he is not shown. */
  vehicleSaleDate: string;
  /** What the customer gets back, at times with a minus sign. */
  grossPremiumTl: number;
}

const sellCar = <Content>(request: ISoldCarRequest, schema: Schema<Content>) =>
  post(path`/vehicle/traffic/cancelPolicy`, request, schema, { ...appChannel, isQuiet: true });

type SoldCarPolicy = Pick<ISoldCarRequest, 'policyNumber' | 'renewalNumber'>;

/** What the seller of a car gets back for its traffic policy. */
export const getSoldCarInfo = (policy: SoldCarPolicy) =>
  sellCar(
    { justCalculatePremium: true, ...policy },
    record<ISoldCarInfo>({ vehicleSaleDate: text, grossPremiumTl: number }),
  );

/** A cancelled policy is cancelled, whatever the answer says. */
export const cancelPolicyOfSoldCar = (policy: SoldCarPolicy) =>
  sellCar({ justCalculatePremium: false, ...policy }, anything);
