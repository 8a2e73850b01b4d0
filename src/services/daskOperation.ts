import type {
  IBuildingInformation,
  IDaskPremiumRequest,
  IInstallmentOption,
  InsurerKey,
} from '../stores';
import type { Area } from '../stores/areas';
import type { IChoice } from './address';
import { headersOfChosenAgency } from './agencyAndChannel';
import { get, path, post } from './client';
import { choices, data, day, flag, into, key, maybe, number, record, text } from './client/schemas';
import { waysAtOnePrice } from './offer';

/** An answer that the back-end accepts about a building. */
interface IBuildingChoice {
  description: string;
  externalCode: string;
}

export type IBuildingChoices = Record<keyof IBuildingInformation, IBuildingChoice[]>;

const answers = choices(
  into(
    record<IBuildingChoice>({ description: text, externalCode: text }),
    ({ description, externalCode }): IChoice => ({ key: externalCode, value: description }),
  ),
);

const buildingInformation = record<IBuildingInformation>({
  BuildingConstructionUsageType: answers,
  BuildingFloorSize: answers,
  BuildingStatus: answers,
  BuildingType: answers,
  BuildingYears: answers,
  InsurerRoles: answers,
});

export const getBuildingInfo = (options?: { isQuiet: boolean }) =>
  get(path`/daskoperation/get-building-information`, data(buildingInformation), options);

/** The offer to continue an earthquake insurance. "Text" names what the customer reads for a code. */
export interface IDaskRenewalInfo {
  uavtCode: string;
  riskAddress: string;
  /** The address is the one that the policy was made for. */
  renewal: boolean;
  insurantRole: string;
  policyHolderText: string;
  constructionUsageTypeText: string;
  constructionType: string;
  constructionTypeText: string;
  constructionDates: string;
  constructionDateText: string;
  constractionFloor: string;
  constractionFloorText: string;
  constractionDamage: string;
  constructionDamageText: string;
  storeyArea: string;

  agencyCode: string;
  /** "DD-MM-YYYY", as the end. */
  policyStartDate: string;
  policyEndDate: string;
  grossPremiumTl: number;
  renewalDiscount: number;
  renewalNumber: string;
  /** The payment is known by it, too. */
  conversationId: InsurerKey;
  installmentValuesExceptProposal: IInstallmentOption[];
}

const renewalInfo = record<IDaskRenewalInfo>({
  uavtCode: text,
  riskAddress: maybe(text, ''),
  renewal: maybe(flag, false),
  insurantRole: text,
  policyHolderText: maybe(text, ''),
  constructionUsageTypeText: maybe(text, ''),
  constructionType: text,
  constructionTypeText: maybe(text, ''),
  constructionDates: text,
  constructionDateText: maybe(text, ''),
  constractionFloor: text,
  constractionFloorText: maybe(text, ''),
  constractionDamage: text,
  constructionDamageText: maybe(text, ''),
  storeyArea: text,
  agencyCode: maybe(text, ''),
  policyStartDate: day,
  policyEndDate: day,
  grossPremiumTl: number,
  renewalDiscount: maybe(number, 0),
  renewalNumber: text,
  conversationId: key,
  installmentValuesExceptProposal: waysAtOnePrice,
});

export const getRenewalDaskInfo = (
  area: Area,
  externalContactNumber: string,
  policyNumber: string,
) =>
  get(
    path`/daskoperation/checkDaskPolicyIsRenewal?externalContactNumber=${externalContactNumber}&policyNumber=${policyNumber}`,
    data(renewalInfo),
    headersOfChosenAgency(area),
  );

export interface IDaskPremiumResult {
  /** What the customer pays, after the points that he spends on it. */
  grossPremiumTl: number;
  /** What the insurance costs before any points. */
  netPremiumTl?: number;
  /** The payment is known by it, too. */
  conversationId: InsurerKey;
  uavtCode?: string;
  installmentValuesExceptProposal: IInstallmentOption[];
}

const premium = record<IDaskPremiumResult>({
  grossPremiumTl: number,
  netPremiumTl: maybe(number),
  conversationId: key,
  uavtCode: maybe(text),
  installmentValuesExceptProposal: waysAtOnePrice,
});

export const daskCalculatePremium = (area: Area, request: IDaskPremiumRequest) =>
  post(
    path`/daskoperation/daskCalculatePremium`,
    request,
    data(premium),
    headersOfChosenAgency(area),
  );

/** The number of the agent who sold the policy, empty where nobody did. */
export const getAgencyCodeForDaskPolicyRenewal = (
  externalContactNumber: string,
  policyNumber: string,
) =>
  get(
    path`/daskoperation/getAgencyCodeForDaskPolicyRenewal?externalContactNumber=${externalContactNumber}&policyNumber=${policyNumber}`,
    maybe(text, ''),
  );
