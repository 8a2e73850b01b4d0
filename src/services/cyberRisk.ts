/*
 * Prices a cyber insurance and cancels such a policy. For a price, the input is split: the
 * identifier goes into the body, while the agency only shapes the headers. The answer is then read
 * by a schema that fills gaps in the descriptions but not in the price.
 */
import type { IInstallmentOption, InsurerKey } from '../stores';
import {
  getHeadersForAgencyAndSalesChannel,
  KORMO_BRANCH_SALES_CHANNEL,
  type Seller,
} from './agencyAndChannel';
import { path, post } from './client';
import { anything, key, list, maybe, number, record, text } from './client/schemas';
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
  paymentCacheId: InsurerKey;
  availableInstallments: IInstallmentOption[];
}

/**
 * A cover that has only a name is kept, with an empty list of values, so both fields can be shown
 * without a check.
 */
const cover = record<ICyberPremium['productCover'][number]>({
  clauseName: maybe(text, ''),
  clauseValueDto: maybe(
    list(record({ clauseValueTitle: maybe(text, ''), clauseValue: maybe(text, '') })),
    [],
  ),
});

/**
 * `grossPremium` and `paymentCacheId` have no fallback, since an offer without a price or the key
 * of its payment could not be bought. Missing covers or clause texts merely come out empty.
 */
const premium = record<ICyberPremium>({
  productCover: maybe(list(cover), []),
  clauseNameLegalConsultationKey: maybe(text, ''),
  clauseNameLegalConsultationValue: maybe(text, ''),
  clauseNamePersonalPasswordStealingKey: maybe(text, ''),
  clauseNamePersonalPasswordStealingValue: maybe(text, ''),
  grossPremium: number,
  paymentCacheId: key,
  availableInstallments: waysToPay,
});

export interface ICyberPremiumRequest {
  /** The customer's TCKN. */
  identifierValue: number;
}

/**
 * Picking `identifierValue` out by name keeps `agencyCode` from slipping into the body.
 */
export const calculatePremium = ({ identifierValue, agencyCode }: ICyberPremiumRequest & Seller) =>
  post(
    path`/cyber-risk/calculate-premium`,
    { identifierValue },
    premium,
    // Only a branch of the partner bank sells on a channel of its own.
    getHeadersForAgencyAndSalesChannel(agencyCode, KORMO_BRANCH_SALES_CHANNEL),
  );

/**
 * The request is sent just as the caller built it, and without the seller's headers that a price
 * is asked with.
 */
export const cancelPolicy = (request: object) =>
  post(path`/cyber-risk/cancel-policy`, request, anything);
