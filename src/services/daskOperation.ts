import { type IDaskPremiumRequest, type IInstallmentOption, useAgency } from '../stores';
import { getHeadersForAgencyAndSalesChannel } from './agencyAndChannel';
import { digits, get, innerData, path, post } from './client';

/** The offer to continue an earthquake insurance. "Text" names what the customer reads for a code. */
export interface IDaskRenewalInfo {
  uavtCode: string;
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
  /** Also what the payment is known by. */
  conversationId: string;
  installmentValuesExceptProposal: IInstallmentOption[];
}

export const getRenewalDaskInfo = (externalContactNumber: string, policyNumber: string) =>
  get(
    path`/daskoperation/checkDaskPolicyIsRenewal?externalContactNumber=${externalContactNumber}&policyNumber=${policyNumber}`,
    innerData<IDaskRenewalInfo>,
    getHeadersForAgencyAndSalesChannel(useAgency.getState().selectedAgency.agencyNumber),
  );

/** `paymentCacheId` and `conversationId` are the same key of the priced insurance. */
export interface IDaskPremiumResult {
  /** After the points that are spent on it. */
  grossPremiumTl: number;
  netPremiumTl: number;
  conversationId: string;
  paymentCacheId: string;
  uavtCode: string;
  installmentValuesExceptProposal: IInstallmentOption[];
}

export const daskCalculatePremium = (request: IDaskPremiumRequest) =>
  post(
    path`/daskoperation/daskCalculatePremium`,
    request,
    innerData<IDaskPremiumResult>,
    getHeadersForAgencyAndSalesChannel(useAgency.getState().selectedAgency.agencyNumber),
  );

/** The number of the agent who sold the policy. */
export const getAgencyCodeForDaskPolicyRenewal = (
  externalContactNumber: string,
  policyNumber: string,
) =>
  get(
    path`/daskoperation/getAgencyCodeForDaskPolicyRenewal?externalContactNumber=${externalContactNumber}&policyNumber=${policyNumber}`,
    digits,
  );
