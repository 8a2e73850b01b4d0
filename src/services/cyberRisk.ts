import type { IInstallmentOption } from '../stores';
import {
  getHeadersForAgencyAndSalesChannel,
  KORMO_BRANCH_SALES_CHANNEL,
  type Seller,
} from './agencyAndChannel';
import { path, post } from './client';
import { anything, list, maybe, number, record, text } from './client/schemas';
import { waysToPay } from './offer';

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

const cover = record<ICyberPremium['productCover'][number]>({
  clauseName: text,
  clauseValueDto: list(record({ clauseValueTitle: maybe(text, ''), clauseValue: text })),
});

const premium = record<ICyberPremium>({
  productCover: list(cover),
  clauseNameLegalConsultationKey: maybe(text, ''),
  clauseNameLegalConsultationValue: maybe(text, ''),
  clauseNamePersonalPasswordStealingKey: maybe(text, ''),
  clauseNamePersonalPasswordStealingValue: maybe(text, ''),
  grossPremium: number,
  paymentCacheId: text,
  availableInstallments: waysToPay,
});

export interface ICyberPremiumRequest {
  /** The customer's TCKN. */
  identifierValue: number;
}

export const calculatePremium = ({
  identifierValue,
  agencyCode,
  // Only a branch of the partner bank sells on a channel of its own.
  salesChannel = KORMO_BRANCH_SALES_CHANNEL,
}: ICyberPremiumRequest & Seller) =>
  post(
    path`/cyber-risk/calculate-premium`,
    { identifierValue },
    premium,
    getHeadersForAgencyAndSalesChannel(agencyCode, salesChannel),
  );

export const cancelPolicy = (request: object) =>
  post(path`/cyber-risk/cancel-policy`, request, anything);
