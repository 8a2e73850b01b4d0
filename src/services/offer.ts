import { list, listWith, recordWith } from './client';

/** What an offer can neither be shown nor paid without. */
interface IOffer {
  proposalNumber: string;
  paymentCacheId: string;
  grossPremiumTl: number | string;
}

const needed = ['proposalNumber', 'paymentCacheId', 'grossPremiumTl'] as const;

export const offer = <Offer extends IOffer>(body: unknown) => recordWith<Offer>(...needed)(body);

/**
 * Packages are known by their place in the list: where one is incomplete, none is shown. Nor does a
 * purchase go on with an empty list.
 */
export const offers = <Offer extends IOffer>(body: unknown) => some(offersOrNone<Offer>(body));

/** The same for a screen that says by itself that there is nothing for the customer. */
export const offersOrNone = <Offer extends IOffer>(body: unknown) =>
  listWith<Offer>(...needed)(body);

/** Packages with names of their own: whoever could not buy one of them can still buy the others. */
export const namedOffers = <Offer extends IOffer>(body: unknown) =>
  some(list<Offer>(body)?.filter((one) => offer<Offer>(one) !== undefined));

const some = <Item>(items?: Item[]) => (items?.length ? items : undefined);
