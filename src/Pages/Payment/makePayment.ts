import type { IEncryptedCard } from '../../Components/AddCreditCard/useEncryptedCard';
import { type CardFields, cardRecord } from '../../Components/CardForm';
import { LoadingController, WINDOW_CLOSING } from '../../controllers/overlayControllers';
import { logInPurchase } from '../../controllers/purchaseLog';
import { pause } from '../../platform/pause';
import { updateCallOperatorProposalStatus } from '../../services/callOperator';
import { isRefusal } from '../../services/client/backend.types';
import { sameSession } from '../../services/client/lateAnswers';
import { tellFailure } from '../../services/client/tellFailure';
import {
  createFreePaymentOrder,
  createMakePaymentOrder,
  getBankEmbedCode,
  type IPaymentOrderRequest,
  saveNewCard,
} from '../../services/payment';
import type { IContactBankAccount } from '../../stores';
import { forgetOrder, keepOrder } from './bankOrders';
import { type Bill, here, isOfThisSession, isRepriced } from './bill';
import { getContactByTcknAndAgency, listedAs } from './customerCards';
import { priceProposal } from './discounts';
import {
  checkOrderStatus,
  endOfEarlierOrders,
  heldPolicies,
  noteEnd,
  type Outcome,
} from './orderEnd';
import { type Order, type OrderCard, orderRequest } from './orderRequest';
import { isFree, isOutdated, type Price, withProposal } from './price';
import { progressOf, setProgress } from './progress';
import { updateRequest } from './updateRequest';

/** A card that the customer has typed. */
interface NewCard {
  fields: CardFields;
  encrypted: IEncryptedCard;
  /** The customer wants to pay with the card again. */
  saved: boolean;
}

/** What the customer pays, and with which card. A free policy needs none. */
export interface Attempt extends Pick<Order, 'price' | 'pointsTransaction'> {
  card?: OrderCard | NewCard;
  /** The stored cards, where they have been asked for anew. */
  listed?: IContactBankAccount[];
}

const AFTER_CARD = 2000;

const loading = new LoadingController();

/**
 * Pays a bill, unless its payment is under way already. Gives back how it ended, with the price and the
 * card as they are by then.
 */
export async function makePayment(bill: Bill, given: Attempt) {
  const attempt: Attempt = { ...given, card: isFree(given.price) ? undefined : given.card };
  const stopped: Outcome = { end: 'stopped' };
  if (progressOf(bill) || !isOfThisSession(bill)) return { ...attempt, outcome: stopped };

  setProgress(bill, { at: 'work' });
  loading.present();
  const outcome = (await endOfEarlierOrders(bill)) ?? (await payAtBank(bill, attempt));
  loading.dismiss();
  const isPaid = outcome.end === 'success';
  setProgress(bill, isPaid ? { at: 'paid', policyNumber: outcome.answer.policyNumber } : undefined);
  return { ...attempt, outcome };
}

/**
 * A step without an answer ends the way. The order may have arrived, so it is not repeated by itself:
 * the customer decides. As long as he has not seen the page of his bank, nothing has been charged.
 */
async function payAtBank(bill: Bill, attempt: Attempt): Promise<Outcome> {
  try {
    if (isNewCard(attempt.card)) {
      const { saved } = attempt.card;
      attempt.card = await saveFirstCreditCard(bill, attempt.card);
      await here(bill, pause(AFTER_CARD));
      if (saved) {
        attempt.listed = await getContactByTcknAndAgency(bill);
        attempt.card = listedAs(attempt.listed, attempt.card) ?? attempt.card;
      }
    }
    const { card, pointsTransaction } = attempt;

    const update = await updateProposalIfNeeded(bill, attempt.price);
    if (update && isOutdated(attempt.price, update, bill.summary.price)) {
      attempt.price = withProposal(attempt.price, update);
      return { end: 'newPrice' };
    }
    const request = orderRequest({ bill, price: attempt.price, pointsTransaction, card, update });
    if (update) {
      const { revisionNumber, grossPremiumTL } = update;
      attempt.price = { ...attempt.price, revisionNumber, grossPremiumTL };
    }
    if (isFree(attempt.price)) return await orderFreePolicy(bill, request);

    const { orderId, formId } = await here(bill, createOrder(bill, request));
    const page = await here(bill, getBankEmbedCode(formId));
    loading.dismiss();
    await here(bill, pause(WINDOW_CLOSING));
    setProgress(bill, { at: 'bank', page });
    keepOrder(bill, orderId);
    updateCallOperatorProposalStatus({ smsId: bill.smsId, status: 'REDIRECTED_TO_BANK' });
    return await checkOrderStatus(bill, orderId);
  } catch {
    return { end: 'stopped' };
  }
}

/** No bank is asked. Without an answer it may have come through, like any other order. */
async function orderFreePolicy(bill: Bill, request: IPaymentOrderRequest): Promise<Outcome> {
  const isSameSession = sameSession();
  const orderId = `free/${Math.random()}`;
  const policiesBefore = heldPolicies()?.map(({ policyNumber }) => policyNumber);
  keepOrder(bill, orderId, { policiesBefore });
  try {
    return noteEnd(orderId, await here(bill, createFreePaymentOrder(request)));
  } catch (failure) {
    if (!isRefusal(failure)) return { end: 'unheard' };
    forgetOrder(orderId);
    tellFailure(failure, isSameSession);
    return { end: 'stopped' };
  }
}

export const isNewCard = (card?: OrderCard | NewCard): card is NewCard =>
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

const updateProposalIfNeeded = async (bill: Bill, price: Price) =>
  isRepriced(bill) ? here(bill, priceProposal(bill, updateRequest(bill, price))) : undefined;

async function createOrder({ area, summary }: Bill, request: IPaymentOrderRequest) {
  try {
    return await createMakePaymentOrder(request);
  } catch (failure) {
    if (summary.type === 'debt') logInPurchase(area, 'bill_payment_failed');
    throw failure;
  }
}
