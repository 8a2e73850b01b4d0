import type { IInstallmentOption } from '../stores';
import { getHeadersForAgencyAndSalesChannel, KORMO_BRANCH_SALES_CHANNEL } from './agencyAndChannel';
import { anything, path, post, recordWith } from './client';

/** What a cyber insurance covers and costs. */
export interface ICyberPremium {
  productCover: {
    clauseName: string;
    clauseValueDto: { clauseValueTitle: string; clauseValue: string }[];
  }[];
  clauseNameLegalConsultationKey: string;
  clauseNameLegalConsultationValue: string;
  clauseNamePersonalPasswordStealingKey: string;
  clauseNamePersonalPasswordStealingValue: string;
  grossPremium: number;
  paymentCacheId: string;
  availableInstallments: IInstallmentOption[];
}

export interface ICyberPremiumRequest {
  /** The customer's TCKN. */
  identifierValue: number;
}

export const calculatePremium = ({
  identifierValue,
  agencyCode,
  // Only a branch of the partner bank sells on a channel of its own.
  salesChannel = KORMO_BRANCH_SALES_CHANNEL,
}: ICyberPremiumRequest & { agencyCode?: string; salesChannel?: string }) =>
  post(
    path`/cyber-risk/calculate-premium`,
    { identifierValue },
    recordWith<ICyberPremium>('grossPremium', 'paymentCacheId'),
    getHeadersForAgencyAndSalesChannel(agencyCode, salesChannel),
  );

export const cancelPolicy = (request: object) =>
  post(path`/cyber-risk/cancel-policy`, request, anything);
