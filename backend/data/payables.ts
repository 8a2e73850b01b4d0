/*
 * Turns an order into what it pays for: a proposal, a quote or the open instalments of a policy.
 * Each kind is checked against the insurer's own records, and its price comes from there and not
 * from the order. The result has one shape for all three, with the ways to pay and a `settle`
 * function. Pricing changes nothing; only `settle` does, so callers can price an order several
 * times and must call `settle` once, when it is paid.
 */
import type { IPaymentOrderRequest } from '../../src/services/payment.ts';
import type { IInstallmentOption } from '../../src/stores/installment.ts';
import type { InsurerKey } from '../../src/stores/offer.ts';
import { refuse } from '../refusal.ts';
import { type Customer, customerWithNumber } from './customers.ts';
import { insure, isPaid, type Policy, pay, policyOf } from './policies.ts';
import { products } from './products.ts';
import { type Proposal, proposalWithKey, sell } from './proposals.ts';
import { type Quote, quoteWithKey } from './quotes.ts';
import { inCents, wayToPay } from './waysToPay.ts';

/** What the insurer reads of an order. */
export interface Order
  extends Pick<
    IPaymentOrderRequest,
    | 'installment'
    | 'installmentType'
    | 'paymentCacheId'
    | 'proposalNumber'
    | 'revisionNumber'
    | 'externalContactNumber'
    | 'tckn'
    | 'moneyPointAmount'
    | 'moneyPointTransactionId'
    | 'earthQuakeModelDto'
    | 'serdoCacheDto'
  > {
  /** Told once the price has been asked for again. */
  grossPremiumTL?: number;
  /** A debt: instalments of this policy. */
  debtInstallmentNumberList?: InsurerKey[];
  /**
   * This and the renewal number find the policy when a debt is paid.
   */
  policyNumber?: string;
  renewalNumber?: string;
}

/** What the customer pays for. */
export interface Payable {
  owner: Customer;
  name: string;
  points: number;
  /** The totals are without the points. */
  waysToPay: IInstallmentOption[];
  /**
   * Tells a new policy from a paid debt when the payment has succeeded.
   */
  status: 'PAYMENT_SUCCESS' | 'DEBT_PAYMENT_SUCCESS';
  /** Makes the policy, or takes note that the debt is paid. */
  settle: (choice: IInstallmentOption) => Policy;
}

/** Refuses what has been paid before, and an order that contradicts what it pays for. */
export function payableOf(order: Order): Payable {
  // The list of instalments decides first. Only without it does the cache key count, and there a
  // quote comes before a proposal.
  if (order.debtInstallmentNumberList) return debt(order, order.debtInstallmentNumberList);
  const key = order.paymentCacheId ?? '';
  const quote = quoteWithKey(key);
  return quote ? quotedInsurance(order, quote) : proposedInsurance(order, proposalWithKey(key));
}

function proposedInsurance(order: Order, proposal: Proposal): Payable {
  const { owner, record, pricings } = proposal;
  // The first pricing is the one that counts. The others serve only to recognise older revisions.
  const [{ paymentCacheId, grossPremium, points, waysToPay }] = pricings;
  assertUnsold(proposal);
  expectSame('paymentCacheId', order.paymentCacheId, paymentCacheId);
  expectSame('proposalNumber', order.proposalNumber, record.proposalNumber);
  // The key tells the price. The revision may be an older one.
  const revision = Number(order.revisionNumber ?? 1);
  // A revision that is not a number becomes NaN, which equals nothing, and is refused here as
  // well.
  if (!pricings.some(({ revisionNumber }) => revisionNumber === revision)) {
    refuseOrder(`the proposal has no revision ${revision}`);
  }
  expectSame('grossPremiumTL', order.grossPremiumTL, grossPremium);
  // `pointsIn` makes 0 of a missing amount, so unlike the other values this one can't be left out
  // if the proposal was priced with points.
  expectSame('moneyPointAmount', pointsIn(order), points);
  return {
    owner,
    name: `${record.policyName} ${record.proposalNumber}`,
    points,
    waysToPay,
    status: 'PAYMENT_SUCCESS',
    settle: (choice) => sell(proposal, choice),
  };
}

/**
 * Here the order itself brings the points, and the ways to pay are worked out from what remains.
 * With a premium of 2,000 and 500 points, 1,500 is left to pay.
 */
function quotedInsurance(order: Order, quote: Quote): Payable {
  const { owner, terms, detailsIn } = quote;
  const points = pointsIn(order);
  assertUnsold(quote);
  // Some quotes need further details. `detailsIn` names the field of the order that must hold
  // them.
  if (detailsIn && !order[detailsIn]) refuseOrder(`"${detailsIn}" is missing`);
  // As many points as the premium are allowed and leave 0 to pay.
  if (points > terms.premium) refuseOrder('there are more points than the insurance costs');
  return {
    owner,
    name: products[terms.product].name,
    points,
    waysToPay: quote.waysToPay(terms.premium - points),
    status: 'PAYMENT_SUCCESS',
    // Marks the quote as sold, so that `assertUnsold` refuses the next order for it. The chosen
    // number of instalments goes into the policy, and all of them are then passed to `pay`
    // together.
    settle: ({ detailValue }) => {
      quote.isSold = true;
      const policy = insure(owner, { ...terms, installments: Number(detailValue) });
      pay(policy.installments);
      return policy;
    },
  };
}

function debt(order: Order, numbers: InsurerKey[]): Payable {
  const { externalContactNumber = '', policyNumber = '', renewalNumber = '' } = order;
  const owner =
    customerWithNumber(externalContactNumber) ??
    refuseOrder(`there is no customer ${externalContactNumber}`);
  const policy = policyOf(owner, { policyNumber, renewalNumber });
  expectSame('paymentCacheId', order.paymentCacheId, policy.paymentCacheId);

  // Older instalments are paid first.
  const open = policy.installments.filter((installment) => !isPaid(installment));
  // The order gives only the count here; which instalments are meant follows from their sequence.
  // If 2, 3 and 4 are open, an order for 2 and 3 passes, but one for 3 alone is compared with 2
  // and refused.
  const chosen = open.slice(0, numbers.length);
  const payable = chosen.map(({ installmentNumber }) => installmentNumber);
  // As strings, the lists are compared by content, since two arrays are never the same object. The
  // sequence matters, but 2 and '2' are equal. Asking for more instalments than are open fails
  // here too.
  expectSame('debtInstallmentNumberList', String(numbers), String(payable));
  const total = chosen.reduce((sum, { amount }) => sum + amount, 0);
  return {
    owner,
    name: `${policy.record.policyName} ${policyNumber}`,
    points: 0,
    waysToPay: [wayToPay(1, inCents(total))],
    status: 'DEBT_PAYMENT_SUCCESS',
    // Pays exactly the instalments from which the total was made. The way to pay makes no
    // difference.
    settle: () => {
      pay(chosen);
      return policy;
    },
  };
}

const pointsIn = ({ moneyPointAmount }: Order) => Number(moneyPointAmount ?? 0);

/**
 * Serves quotes and proposals alike, as it needs nothing but their `isSold`.
 */
export function assertUnsold({ isSold }: { isSold: boolean }) {
  if (isSold) refuse('Bu teklifin ödemesi daha önce tamamlanmıştır.');
}

/** An order may leave a value out, but not contradict what it pays for. */
export function expectSame<Value>(key: string, given: Value | undefined, expected: Value) {
  // The comparison is strict: the number 1 contradicts the string '1', so callers convert values
  // first where the types may differ.
  if (given !== undefined && given !== expected) {
    refuseOrder(`"${key}" is ${given} where ${expected} was expected`);
  }
}

/**
 * The customer reads the same text whatever is wrong. The mistake goes along separately, with the
 * detail.
 */
export const refuseOrder = (mistake: string) =>
  refuse('Ödeme bilgileriniz teklifinizle uyuşmuyor. Lütfen teklifinizi yeniden açınız.', {
    mistake,
  });
