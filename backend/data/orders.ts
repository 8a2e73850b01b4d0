/*
 * Takes orders through payment, from the first check to the policy. An order with something to pay
 * is kept in memory and waits for a decision at the bank, while the app asks for one answer after
 * the other; an order with nothing to pay is completed at once. Both ways price the order on
 * arrival, and `complete` prices it again just before points are spent and the payable is settled.
 * Changes to `answers` move a placed order from waiting to decided.
 */
import { randomUUID } from 'node:crypto';
import type { ICardKey, IPaymentStatusResult } from '../../src/services/payment.ts';
import type { IInstallmentOption } from '../../src/stores/installment.ts';
import type { IContactBankAccount } from '../../src/stores/useContact.ts';
import { Refusal, refuse } from '../refusal.ts';
import { say } from '../terminal.ts';
import { cardOf, paysInInstallments, refuseCard } from './cards.ts';
import { expectSame, type Order, type Payable, payableOf, refuseOrder } from './payables.ts';
import { assertTransaction, spend } from './points.ts';

/** An order that waits for the customer's bank, or has its decision. */
export interface PlacedOrder {
  orderId: string;
  /** Of the form at the bank. */
  formId: string;
  order: Order;
  payable: Payable;
  choice: IInstallmentOption;
  card: IContactBankAccount;
  /** When the bank stops waiting for the customer, in milliseconds. */
  endsAt: number;
  /** What the app is told, one after the other. The last one stays. */
  answers: [IPaymentStatusResult, ...IPaymentStatusResult[]];
}

/**
 * Lives in memory for as long as the process runs. Orders are not removed after their decision, so
 * the app can ask for the last answer repeatedly.
 */
const placedOrders: PlacedOrder[] = [];

export interface PaidOrder extends Order, ICardKey {
  numberOfInstalment: string;
  /** Empty, unless the bank has asked for it. */
  cvv: string;
}

/**
 * Splitting off `cvv` keeps it out of the stored order. All checks run before the order is added
 * to the list, so a refused order leaves nothing behind.
 */
export function placeOrder({ cvv, ...order }: PaidOrder): PlacedOrder {
  const { payable, choice } = priced(order);
  const card = cardOf(payable.owner, order);
  expectSame('numberOfInstalment', order.numberOfInstalment, choice.detailValue);
  if (Number(choice.mainDescriptionExtCode) === 0) refuseOrder('there is nothing to pay');
  // The value '1' is a single payment, which needs no card that can pay in instalments.
  if (choice.detailValue !== '1' && !paysInInstallments(card.cardNumber)) {
    refuseCard('this card cannot pay in instalments');
  }
  // An empty CVV passes, since the bank may not have asked for it.
  if (cvv && !/^\d{3,4}$/.test(cvv)) refuse('CVV numaranızı kontrol ediniz.');

  const placed: PlacedOrder = {
    orderId: randomUUID(),
    formId: randomUUID(),
    order,
    payable,
    choice,
    card,
    endsAt: Date.now() + Number(process.env.BANK_SECONDS ?? 180) * 1000,
    answers: [{ opResult: false, status: 'PENDING' }],
  };
  placedOrders.push(placed);
  say(`Order: ${payable.name}, ${choice.mainDescriptionExtCode} TL, ${choice.value}`);
  return placed;
}

export function placeFreeOrder(order: Order): IPaymentStatusResult {
  const { payable, choice } = priced(order);
  // Only a total of 0 may skip the bank, for example when points cover the whole premium.
  if (Number(choice.mainDescriptionExtCode) > 0) {
    refuseOrder(`${choice.mainDescriptionExtCode} TL are to be paid`);
  }
  say(`Order: ${payable.name}, free of charge`);
  return complete(order);
}

/**
 * Finds what the order pays for and checks it against its owner, with no lasting change, so it can
 * run as often as needed. The chosen way to pay must match in both the number of instalments and
 * their type.
 */
function priced(order: Order) {
  const payable = payableOf(order);
  const { owner, points, waysToPay } = payable;
  expectSame(
    'externalContactNumber',
    order.externalContactNumber,
    owner.record.externalContactNumber,
  );
  expectSame('tckn', order.tckn, owner.record.tckn);
  if (points > 0) assertTransaction(owner, order.moneyPointTransactionId);
  const choice =
    waysToPay.find(
      ({ detailValue, extCode }) =>
        detailValue === order.installment && extCode === order.installmentType,
    ) ?? refuseOrder(`no way to pay is "${order.installment}", "${order.installmentType}"`);
  return { payable, choice };
}

/** The order is priced again: the customer may have paid in another way in the meantime. */
function complete(order: Order): IPaymentStatusResult {
  const { payable, choice } = priced(order);
  const { owner, name, points, status, settle } = payable;
  // Points go first: if the customer can no longer afford them, `spend` refuses and no policy is
  // made.
  if (points > 0)
    spend(owner, 'vsPoint', points, { pointEventName: 'payment', policyTypeName: name });
  const { policyNumber } = settle(choice).record;
  // Without an e-mail address only the status of a new policy changes. That of a paid debt stays
  // as it is.
  const email = owner.record.email?.email;
  return {
    opResult: true,
    status: status === 'PAYMENT_SUCCESS' && !email ? 'PAYMENT_SUCCESS_WITHOUT_MAIL' : status,
    policyNumber,
    paymentEmailDto: { email },
  };
}

/**
 * Either id is enough. One that is left out matches nothing, because each placed order has both.
 */
export const placedOrder = (id: Partial<Pick<PlacedOrder, 'orderId' | 'formId'>>) =>
  placedOrders.find(({ orderId, formId }) => orderId === id.orderId || formId === id.formId) ??
  refuse('Ödeme bilgilerinize ulaşılamadı.', { mistake: 'there is no such order' });

export const isAtBank = ({ answers, endsAt }: PlacedOrder) =>
  answers[0].status === 'PENDING' && Date.now() < endsAt;

/**
 * Moves on by one answer per call as long as another follows. After an approval the first call
 * returns BANK_RETURNED, and the second and later ones return the outcome. A PENDING answer past
 * its time is reported as a timeout without changing the list.
 */
export function nextAnswer(placed: PlacedOrder): IPaymentStatusResult {
  const [answer, next, ...others] = placed.answers;
  if (next) placed.answers = [next, ...others];
  if (answer.status !== 'PENDING' || isAtBank(placed)) return answer;
  return { opResult: false, status: 'SERVICE_REQUEST_TIMEOUT' };
}

/** Whatever the customer does not approve is not paid. */
export function decide(placed: PlacedOrder, decision: unknown) {
  // A decision counts once and only in time. After the first one the answer is no longer PENDING,
  // so a repeated approval can't pay again.
  if (!isAtBank(placed)) return;
  if (decision === 'approve') {
    // The payment is completed here, before the app hears of the bank's return, and not when the
    // app fetches the outcome.
    placed.answers = [{ opResult: false, status: 'BANK_RETURNED' }, completeOrFail(placed.order)];
  } else if (decision === 'wrongCvv') {
    placed.answers = [{ opResult: false, status: 'CVV_FAILED' }];
  } else {
    const resultMessage = 'Bankanız ödemeyi onaylamadı.';
    placed.answers = [{ opResult: false, status: 'BANK_FAIL', resultMessage }];
  }
}

function completeOrFail(order: Order): IPaymentStatusResult {
  try {
    return complete(order);
  } catch (error) {
    // A refusal, such as for a quote sold in the meantime, becomes the answer to the app. Other
    // errors are passed on, and the order then stays PENDING.
    if (!(error instanceof Refusal)) throw error;
    return { opResult: false, status: 'SYSTEM_FAIL', resultMessage: error.message };
  }
}
