import type { IEncryptedCard } from '../../Components/AddCreditCard/useEncryptedCard';
import { type CardFields, cardRecord } from '../../Components/CardForm';
import { LoadingController } from '../../controllers/overlayControllers';
import { logInPurchase } from '../../controllers/purchaseLog';
import { pause } from '../../platform/pause';
import { updateCallOperatorProposalStatus } from '../../services/callOperator';
import { isRecord } from '../../services/client/backend.types';
import {
  checkPaymentStatus,
  createFreePaymentOrder,
  createMakePaymentOrder,
  getBankEmbedCode,
  type IPaymentOrderRequest,
  type IPaymentStatusResult,
  saveNewCard,
} from '../../services/payment';
import { type Bill, isOpen } from './bill';
import { getContactByTcknAndAgency } from './customerCards';
import { priceProposal } from './discounts';
import { type OrderCard, orderRequest } from './orderRequest';
import { isFree, isOutdated, type Price, withProposal } from './price';
import { isClosed, type Progress, progressOf, setProgress } from './progress';
import { updateRequest } from './updateRequest';

/** A card that the customer has typed. */
export interface NewCard {
  fields: CardFields;
  encrypted: IEncryptedCard;
  /** He wants to pay with it again. */
  saved: boolean;
}

/** What the customer pays, and with which card. A free policy needs none. */
export interface Attempt {
  price: Price;
  card?: OrderCard | NewCard;
}

/** Where the end of an order has not been heard, its number tells what to ask for before the next. */
export type Outcome =
  | { end: 'success'; answer: IPaymentStatusResult }
  | { end: 'failure'; message?: string | null; orderId?: string }
  | { end: 'timeout'; orderId?: string }
  /** The bank wants the CVV of the card. */
  | { end: 'cvv' }
  /** The price has changed since the customer saw it. */
  | { end: 'newPrice' }
  /** The customer has been told why, or has signed out. */
  | { end: 'stopped'; orderId?: string };

const BANK_PAGE_DELAY = 400;
const AFTER_CARD = 2000;
const BETWEEN_QUESTIONS = 1000;
const AFTER_BANK = 5000;
const LAST_QUESTION = 250;

const loading = new LoadingController();

/**
 * Pays a bill, unless its payment is under way already. Gives back how it ended, with the price and the
 * card as they are by then.
 */
export async function makePayment(bill: Bill, given: Attempt) {
  const attempt: Attempt = isFree(given.price) ? { price: given.price } : { ...given };
  const earlier = progressOf(bill);
  const stopped: Outcome = { end: 'stopped' };
  if (isClosed(earlier) || !isOpen(bill)) return { ...attempt, outcome: stopped };

  setProgress(bill, { at: 'work' });
  loading.present();
  const outcome =
    (earlier?.at === 'unheard' && (await endOfEarlierOrder(bill, earlier.orderId))) ||
    (await payAtBank(bill, attempt));
  loading.dismiss();
  setProgress(bill, progressAfter(bill, outcome));
  return { ...attempt, outcome };
}

/**
 * The customer was told that his payment has failed, or that it took too long. If it came through after
 * all, a second order would charge him twice.
 */
async function endOfEarlierOrder(bill: Bill, orderId: string): Promise<Outcome | undefined> {
  try {
    const { opResult, status } = await here(bill, checkPaymentStatus(orderId));
    if (!opResult && status !== 'BANK_RETURNED') return undefined;
    const outcome = await checkOrderStatus(bill, orderId);
    return outcome.end === 'cvv' ? undefined : outcome;
  } catch (failure) {
    // The insurer may have forgotten it. Without any answer nothing is known, and nothing ordered.
    const isForgotten = isRecord(failure) && [400, 404].includes(Number(failure.status));
    return isForgotten ? undefined : { end: 'stopped', orderId };
  }
}

/**
 * A step without an answer ends the way. The order may have arrived, so it is not repeated by itself:
 * the customer decides. As long as he has not seen the page of his bank, nothing has been charged.
 */
async function payAtBank(bill: Bill, attempt: Attempt): Promise<Outcome> {
  try {
    if (isNew(attempt.card)) {
      const { saved } = attempt.card;
      attempt.card = await saveFirstCreditCard(bill, attempt.card);
      await here(bill, pause(AFTER_CARD));
      if (saved) attempt.card = await asListed(bill, attempt.card);
    }
    const { card } = attempt;

    const update = await updateProposalIfNeeded(bill, attempt.price);
    if (update && isOutdated(attempt.price, update, bill.summary.price)) {
      attempt.price = withProposal(attempt.price, update);
      return { end: 'newPrice' };
    }
    const request = orderRequest({ bill, price: attempt.price, card, update });
    if (update) {
      const { revisionNumber, grossPremiumTL } = update;
      attempt.price = { ...attempt.price, revisionNumber, grossPremiumTL };
    }
    if (isFree(attempt.price)) return endOf(await here(bill, createFreePaymentOrder(request)));

    const { orderId, formId } = await here(bill, createOrder(bill, request));
    const page = await here(bill, getBankEmbedCode(formId));
    loading.dismiss();
    await here(bill, pause(BANK_PAGE_DELAY));
    setProgress(bill, { at: 'bank', page });
    updateCallOperatorProposalStatus({ smsId: bill.smsId, status: 'REDIRECTED_TO_BANK' });
    return await checkOrderStatus(bill, orderId);
  } catch {
    return { end: 'stopped' };
  }
}

/** What comes when the customer has signed out leads no further. */
async function here<Answer>(bill: Bill, coming: Promise<Answer>): Promise<Answer> {
  const answer = await coming;
  return isOpen(bill) ? answer : Promise.reject();
}

export const isNew = (card?: OrderCard | NewCard): card is NewCard =>
  card !== undefined && 'fields' in card;

async function saveFirstCreditCard(
  bill: Bill,
  { fields, encrypted, saved }: NewCard,
): Promise<OrderCard> {
  const { customer, agencyCode, productCode } = bill;
  const card = cardRecord(fields);
  const key = await here(
    bill,
    saveNewCard({
      ...card,
      ...encrypted,
      ...customer,
      agencyCode,
      policyTypeExtCode: String(productCode),
      saved,
    }),
  );
  return { ...key, cardType: '', bankName: '', cardNumber: `**** ${card.cardNumber.slice(-4)}` };
}

/** The card among those that the customer has stored. Others of them are none of this payment's. */
async function asListed(bill: Bill, card: OrderCard): Promise<OrderCard> {
  const listed = await getContactByTcknAndAgency(bill);
  return listed.find(({ bankAccountId }) => bankAccountId === card.bankAccountId) ?? card;
}

const updateProposalIfNeeded = async (bill: Bill, price: Price) =>
  bill.pricedBy === 'proposal' ? here(bill, priceProposal(updateRequest(bill, price))) : undefined;

async function createOrder({ summary }: Bill, request: IPaymentOrderRequest) {
  try {
    return await createMakePaymentOrder(request);
  } catch (failure) {
    if (summary.type === 'debt') logInPurchase('bill_payment_failed');
    throw failure;
  }
}

/** The customer is at his bank, in a page that tells the app nothing. The insurer hears how it ends. */
async function checkOrderStatus(bill: Bill, orderId: string): Promise<Outcome> {
  for (let count = 0; ; count += 1) {
    await pause(BETWEEN_QUESTIONS);
    const answer = isOpen(bill) && (await checkPaymentStatus(orderId).catch(() => undefined));
    if (!isOpen(bill)) return { end: 'stopped', orderId };
    if (!answer) return { end: 'failure', orderId };

    if (answer.opResult) return { end: 'success', answer };
    if (count === LAST_QUESTION) return { end: 'timeout', orderId };
    if (answer.status === 'BANK_RETURNED') {
      setProgress(bill, { at: 'work' });
      loading.present();
      await pause(AFTER_BANK);
    } else if (answer.status !== 'PENDING') {
      return endOf(answer, orderId);
    }
  }
}

function endOf(answer: IPaymentStatusResult, orderId?: string): Outcome {
  if (answer.opResult) return { end: 'success', answer };
  switch (answer.status) {
    case 'CVV_FAILED':
      return { end: 'cvv' };
    case 'SYSTEM_FAIL':
    case 'BANK_FAIL':
      return { end: 'failure', message: answer.resultMessage };
    // Only for a free policy, which is on its way then.
    case 'BANK_RETURNED':
      return { end: 'stopped' };
    default:
      return { end: 'timeout', orderId };
  }
}

function progressAfter({ leadsToHousing }: Bill, outcome: Outcome): Progress | undefined {
  if (outcome.end === 'success') {
    const policyNumber = outcome.answer.policyNumber ?? '';
    return leadsToHousing ? { at: 'daskPaid', policyNumber } : { at: 'paid' };
  }
  const orderId = 'orderId' in outcome && outcome.orderId;
  return orderId ? { at: 'unheard', orderId } : undefined;
}
