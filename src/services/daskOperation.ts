import type { IBuildingInformation, IDaskPremiumRequest, IInstallmentOption } from '../stores';
import type { IChoice } from './address';
import { headersOfChosenAgency } from './agencyAndChannel';
import { digits, get, innerDataWith, path, post } from './client';

/** An answer that the back-end accepts about a building. */
export interface IBuildingChoice {
  description: string;
  externalCode: string;
}

export type IBuildingChoices = Record<keyof IBuildingInformation, IBuildingChoice[]>;

const buildingChoices = innerDataWith<IBuildingChoices>(
  'BuildingConstructionUsageType',
  'BuildingFloorSize',
  'BuildingStatus',
  'BuildingType',
  'BuildingYears',
  'InsurerRoles',
);

export const getBuildingInfo = (options?: { isQuiet: boolean }) =>
  get(path`/daskoperation/get-building-information`, buildingChoices, options).then(
    formatBuildingInfo,
  );

const formatBuildingInfo = (lists: IBuildingChoices): IBuildingInformation => ({
  BuildingConstructionUsageType: lists.BuildingConstructionUsageType.map(asChoice),
  BuildingFloorSize: lists.BuildingFloorSize.map(asChoice),
  BuildingStatus: lists.BuildingStatus.map(asChoice),
  BuildingType: lists.BuildingType.map(asChoice),
  BuildingYears: lists.BuildingYears.map(asChoice),
  InsurerRoles: lists.InsurerRoles.map(asChoice),
});

const asChoice = ({ description, externalCode }: IBuildingChoice): IChoice => ({
  key: externalCode,
  value: description,
});

/** The offer to continue an earthquake insurance. "Text" names what the customer reads for a code. */
export interface IDaskRenewalInfo {
  uavtCode: string;
  riskAddress?: string | null;
  /** The address is the one that the policy was made for. */
  renewal?: boolean;
  insurantRole: string;
  policyHolderText?: string | null;
  constructionUsageTypeText?: string | null;
  constructionType: string;
  constructionTypeText?: string | null;
  constructionDates: string;
  constructionDateText?: string | null;
  constractionFloor: string;
  constractionFloorText?: string | null;
  constractionDamage: string;
  constructionDamageText?: string | null;
  storeyArea: string;

  agencyCode: string;
  /** "DD-MM-YYYY", as the end. */
  policyStartDate: string;
  policyEndDate: string;
  grossPremiumTl: number;
  renewalDiscount?: number | null;
  renewalNumber: string;
  /** Also what the payment is known by. */
  conversationId: string;
  installmentValuesExceptProposal?: IInstallmentOption[];
}

export const getRenewalDaskInfo = (externalContactNumber: string, policyNumber: string) =>
  get(
    path`/daskoperation/checkDaskPolicyIsRenewal?externalContactNumber=${externalContactNumber}&policyNumber=${policyNumber}`,
    innerDataWith<IDaskRenewalInfo>('uavtCode', 'grossPremiumTl', 'conversationId'),
    headersOfChosenAgency(),
  );

/** `paymentCacheId` and `conversationId` are the same key of the priced insurance. */
export interface IDaskPremiumResult {
  /** After the points that are spent on it. */
  grossPremiumTl: number;
  netPremiumTl: number;
  conversationId: string;
  paymentCacheId: string;
  uavtCode?: string;
  installmentValuesExceptProposal?: IInstallmentOption[];
}

export const daskCalculatePremium = (request: IDaskPremiumRequest) =>
  post(
    path`/daskoperation/daskCalculatePremium`,
    request,
    innerDataWith<IDaskPremiumResult>('grossPremiumTl', 'conversationId'),
    headersOfChosenAgency(),
  );

/** The number of the agent who sold the policy, empty where nobody did. */
export const getAgencyCodeForDaskPolicyRenewal = (
  externalContactNumber: string,
  policyNumber: string,
) =>
  get(
    path`/daskoperation/getAgencyCodeForDaskPolicyRenewal?externalContactNumber=${externalContactNumber}&policyNumber=${policyNumber}`,
    (body) => (body ? digits(body) : ''),
  );
