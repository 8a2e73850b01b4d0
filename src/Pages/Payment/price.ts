import { type IPaymentUpdate, singlePayment } from '../../services/payment';
import type { IInstallmentOption } from '../../stores';
import type { Bill } from './bill';
import type { ISelectedCampaign } from './PaymentCampaignCode';
import { readPrice } from './pointsRule';

/** What the customer pays, and how. The screen shows it, and the order is made of it. */
export interface Price {
  /** In lira. "0" when the policy is free. */
  total: string;
  /** Before the discount, if there is one. */
  before?: string;
  /** The chosen way to pay. */
  option: IInstallmentOption;
  options: IInstallmentOption[];
  withoutDiscount: IInstallmentOption[];
  /** The card cannot pay in instalments. */
  isSinglePayment: boolean;

  /** The pricing that the order is for. */
  paymentCacheId?: string;
  grossPremiumTL?: number;
  /** The latest one of the proposal. */
  revisionNumber: string | number;

  /** The one that has been applied. The customer may have chosen another since. */
  campaign?: ISelectedCampaign;
  /** An amount that the customer chose is a text with two decimals. */
  points: string | 0;
  /** Points and campaigns with a code exclude each other. */
  discount: 'none' | 'campaign' | 'loyalty';
}

export const openingPrice = ({ summary, options, requestData, revisionNumber }: Bill): Price => ({
  total: summary.price,
  option: options[0],
  options,
  withoutDiscount: options,
  isSinglePayment: false,
  paymentCacheId: requestData.paymentCacheId,
  revisionNumber,
  points: 0,
  discount: 'none',
});

export const isFree = ({ total }: Price) => total === '0';

/** The ways to pay that the card allows. */
export const offeredOptions = ({ options, isSinglePayment }: Price) =>
  isSinglePayment ? options.filter(({ detailValue }) => detailValue === '1') : options;

/** False when the card allows none of the ways to pay. */
export const isPayable = (price: Price) => offeredOptions(price).includes(price.option);

export const choose = (price: Price, option: IInstallmentOption): Price => ({
  ...price,
  option,
  total: totalOf(option) ?? price.total,
  before: price.before && (totalOf(sameWay(price.withoutDiscount, option)) ?? price.before),
});

/** The customer pays with another card. */
export function withCard(price: Price, isContracted: boolean): Price {
  const next = { ...price, isSinglePayment: !isContracted };
  const [first] = offeredOptions(next);
  return isContracted || !first ? next : choose(next, first);
}

/** What comes back when a price is asked for again. */
export interface Repricing {
  availableInstallments?: IInstallmentOption[];
  grossPremiumTL: number;
}

/** The customer keeps his number of instalments, if it is still offered. */
export function repriced(price: Price, { availableInstallments, grossPremiumTL }: Repricing) {
  const gross = String(grossPremiumTL);
  const options = availableInstallments?.length ? availableInstallments : [singlePayment(gross)];
  const offered = offeredOptions({ ...price, options });
  const option = sameWay(offered, price.option) ?? offered[0] ?? price.option;
  return { ...price, options, option, total: totalOf(option) ?? gross };
}

/** The order is for the proposal as it was priced for the screen. */
export const withProposal = (price: Price, answer: IPaymentUpdate): Price => ({
  ...repriced(price, answer),
  paymentCacheId: answer.paymentCacheId,
  grossPremiumTL: answer.grossPremiumTL,
  revisionNumber: answer.revisionNumber,
});

/** Whether the customer would pay another amount than he sees, or can no longer pay as he chose. */
export function isOutdated({ option, total }: Price, { availableInstallments }: Repricing) {
  if (!availableInstallments?.length) return false;
  const offered = sameWay(availableInstallments, option);
  const newTotal = totalOf(offered);
  return !offered || (newTotal !== undefined && Number(newTotal) !== readPrice(total));
}

const sameWay = (options: IInstallmentOption[], { detailValue }: IInstallmentOption) =>
  options.find((option) => option.detailValue === detailValue);

/** Nothing when the back-end gave no total: it writes "null" then, or leaves it out. */
function totalOf(option?: IInstallmentOption): string | undefined {
  const total = Number.parseFloat(String(option?.mainDescriptionExtCode));
  return Number.isNaN(total) ? undefined : String(total);
}
