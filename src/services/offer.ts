import type { IInstallmentOption, IOffer } from '../stores';
import {
  into,
  key,
  list,
  maybe,
  namedRef,
  number,
  record,
  type Schema,
  text,
  where,
  wholeList,
} from './client/schemas';

const wayToPay = record<IInstallmentOption>({
  detailValue: text,
  value: text,
  extCode: text,
  // The insurer writes "null" where he gives none.
  mainDescriptionExtCode: into(maybe(text, null), (total) =>
    Number.isNaN(Number(total)) ? null : total,
  ),
});

/** Ways to pay that cost the same, whatever they tell. Without any, it is paid at once. */
export const waysAtOnePrice = maybe(list(wayToPay), []);

/** Where the first does not tell its total, all cost the price. Beside one that does, each has to. */
export const waysToPay = into(waysAtOnePrice, (ways) =>
  ways[0]?.mainDescriptionExtCode === null
    ? ways.map((way) => ({ ...way, mainDescriptionExtCode: null }))
    : ways.filter(({ mainDescriptionExtCode }) => mainDescriptionExtCode !== null),
);

/** What an offer can neither be shown nor paid without, and how it can be paid. */
export const offered = {
  proposalNumber: key,
  revisionNumber: key,
  paymentCacheId: key,
  grossPremiumTl: number,
  availableInstallments: waysToPay,
};

export const offer = record<IOffer>(offered);

/** What a package holds, by names. Their codes are the amounts in plain digits, where there are any. */
export const namedCovers = maybe(list(namedRef), []);

/**
 * Packages that are known by their place in the list: where one is incomplete, none is shown. Nor does
 * a purchase go on without any.
 */
export const packages = <Offer>(offer: Schema<Offer>) =>
  where(wholeList(offer), ({ length }) => length > 0);
