import { type IPaymentUpdate, singlePayment } from '../../services/payment';
import type { IInstallmentOption, InsurerKey } from '../../stores';
import { type Bill, isProposal } from './bill';
import type { ISelectedCampaign } from './PaymentCampaignCode';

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
  paymentCacheId?: InsurerKey;
  /** What the insurance costs by the latest pricing, before any points. Unknown until there is one. */
  grossPremiumTL?: number;
  /** The latest one of the proposal. */
  revisionNumber: InsurerKey;

  /** The one that has been applied. The customer may have chosen another since. */
  campaign?: ISelectedCampaign;
  /** An amount that the customer chose is a text with two decimals. */
  points: string | 0;
  /** Points and campaigns with a code exclude each other. */
  discount: 'none' | 'campaign' | 'loyalty';
}

export function openingPrice(bill: Bill): Price {
  const options = waysToPay(bill);
  return {
    total: bill.summary.price,
    option: options[0],
    options,
    withoutDiscount: options,
    isSinglePayment: false,
    paymentCacheId: bill.requestData.paymentCacheId,
    revisionNumber: isProposal(bill) ? bill.pricing.revisionNumber : '',
    points: 0,
    discount: 'none',
  };
}

/** There is always one. */
type WaysToPay = [IInstallmentOption, ...IInstallmentOption[]];

/**
 * The ways to pay a bill. Those that do not tell a total, as for an earthquake insurance, get its price.
 */
function waysToPay({ availableInstallments, summary, pricing }: Bill): WaysToPay {
  const [first, ...others] = availableInstallments;
  return first && pricing.by !== 'dask' && totalOf(first) !== undefined
    ? [first, ...others]
    : withTotal(availableInstallments, summary.price);
}

export function withTotal(options: IInstallmentOption[], total: string): WaysToPay {
  const [first = singlePayment(total), ...others] = options.map((option) => ({
    ...option,
    mainDescriptionExtCode: total,
  }));
  return [first, ...others];
}

export const isFree = ({ total }: Price) => total === '0';

/** The ways to pay that the card allows. */
export const offeredOptions = ({ options, isSinglePayment }: Price) =>
  isSinglePayment ? options.filter(({ detailValue }) => detailValue === '1') : options;

/** False when the card allows none of the ways to pay. */
export const isPayable = (price: Price) => offeredOptions(price).includes(price.option);

export const withOption = (price: Price, option: IInstallmentOption): Price => ({
  ...price,
  option,
  total: totalOf(option) ?? price.total,
  before: price.before && (totalOf(sameWay(price.withoutDiscount, option)) ?? price.before),
});

/** The customer pays with another card. */
export function withCard(price: Price, isContracted: boolean): Price {
  const next = { ...price, isSinglePayment: !isContracted };
  const [first] = offeredOptions(next);
  return isContracted || !first ? next : withOption(next, first);
}

/**
 * What comes back when a price is asked for again: the ways to pay it, and the amount for those that
 * do not tell theirs. The customer keeps his number of instalments, if it is still offered.
 */
export function repriced(price: Price, amount: number, answered: IInstallmentOption[] = []): Price {
  const options = answered.length > 0 ? answered : withTotal(price.options, String(amount));
  const offered = offeredOptions({ ...price, options });
  const option = sameWay(offered, price.option) ?? offered[0] ?? price.option;
  return { ...price, options, option, total: totalOf(option) ?? String(amount) };
}

/** The order is for the proposal as it was priced for the screen. */
export function withProposal(price: Price, answer: IPaymentUpdate): Price {
  const { grossPremiumTL, availableInstallments, paymentCacheId, revisionNumber } = answer;
  const amount = Math.max(0, grossPremiumTL - Number(price.points));
  return {
    ...repriced(price, Number(amount.toFixed(2)), availableInstallments),
    paymentCacheId,
    grossPremiumTL,
    revisionNumber,
  };
}

/**
 * Whether the customer would pay another amount than he sees, or can no longer pay as he chose. An
 * answer may tell only what the insurance costs: that is compared with the pricing before, the first
 * time with the price that the purchase has handed over.
 */
export function isOutdated(
  { option, total, grossPremiumTL }: Price,
  answer: IPaymentUpdate,
  handedOver: string,
) {
  const { availableInstallments } = answer;
  const offered = sameWay(availableInstallments, option);
  if (availableInstallments.length > 0 && !offered) return true;
  const newTotal = totalOf(offered);
  return newTotal === undefined
    ? answer.grossPremiumTL !== (grossPremiumTL ?? Number(handedOver))
    : Number(newTotal) !== Number(total);
}

const sameWay = (options: IInstallmentOption[], { detailValue }: IInstallmentOption) =>
  options.find((option) => option.detailValue === detailValue);

/** Nothing where the insurer gave no total. */
function totalOf(option?: IInstallmentOption): string | undefined {
  const total = Number.parseFloat(String(option?.mainDescriptionExtCode));
  return Number.isNaN(total) ? undefined : String(total);
}
