import type { IInstallmentOption } from '../stores';
import {
  into,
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
  mainDescriptionExtCode: where(
    maybe(text, null),
    (total) => total === 'null' || !Number.isNaN(Number(total)),
  ),
});

const tellsTotal = ({ mainDescriptionExtCode: total }: IInstallmentOption) =>
  total !== null && total !== 'null';

/** All of them tell their total, or none does: it is the price then. */
export const waysToPay = into(list(wayToPay), (ways) =>
  ways.some(tellsTotal) ? ways.filter(tellsTotal) : ways,
);

/** What an offer can neither be shown nor paid without, and how it can be paid. */
export const offered = {
  proposalNumber: text,
  revisionNumber: text,
  paymentCacheId: text,
  grossPremiumTl: number,
  availableInstallments: waysToPay,
};

/** What a package holds, by names. Their codes are the amounts in plain digits, where there are any. */
export const namedCovers = list(namedRef);

/**
 * Packages that are known by their place in the list: where one is incomplete, none is shown. Nor does
 * a purchase go on without any.
 */
export const packages = <Offer>(offer: Schema<Offer>) =>
  where(wholeList(offer), ({ length }) => length > 0);
