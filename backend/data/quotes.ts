import { randomUUID } from 'node:crypto';
import type { IInstallmentOption } from '../../src/stores/installment.ts';
import type { InsurerKey } from '../../src/stores/offer.ts';
import type { Customer } from './customers.ts';
import type { Terms } from './policies.ts';

/** An insurance that is bought without a proposal. */
export interface Quote {
  owner: Customer;
  terms: Terms;
  waysToPay: (total: number) => IInstallmentOption[];
  /** Where the order repeats what is insured, if it does. */
  detailsIn?: 'earthQuakeModelDto' | 'serdoCacheDto';
  isSold: boolean;
}

const quotes = new Map<InsurerKey, Quote>();

/** Answers with the key by which a payment names it. */
export function quote(terms: Omit<Quote, 'isSold'>): string {
  const paymentCacheId = randomUUID();
  quotes.set(paymentCacheId, { ...terms, isSold: false });
  return paymentCacheId;
}

export const quoteWithKey = (paymentCacheId: InsurerKey) => quotes.get(paymentCacheId);
