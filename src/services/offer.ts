import { listWith, recordWith } from './client';

/** What an offer can neither be shown nor paid without. */
interface IOffer {
  proposalNumber: string;
  paymentCacheId: string;
  grossPremiumTl: number | string;
}

const needed = ['proposalNumber', 'paymentCacheId', 'grossPremiumTl'] as const;

export const offer = <Offer extends IOffer>(body: unknown) => recordWith<Offer>(...needed)(body);

/** Packages are known by their place in the list: where one is incomplete, none is shown. */
export const offers = <Offer extends IOffer>(body: unknown) => listWith<Offer>(...needed)(body);
