import { LoadingController } from '../../controllers/overlayControllers';
import { pause } from '../../platform/pause';
import { isRecord } from '../../services/client/backend.types';
import { checkPaymentStatus, type IPaymentStatusResult } from '../../services/payment';
import { reloadPolicies } from '../../services/sessionStart';
import { type IPolicy, useAuth, usePolicies } from '../../stores';
import { type BankOrder, familyOf, forgetOrder, ordersToAskAbout, setKnown } from './bankOrders';
import { type Bill, here, isOfThisSession } from './bill';
import { setProgress } from './progress';

/** How a press on the button has ended. */
export type Outcome =
  | { end: 'success'; answer: IPaymentStatusResult }
  /** An earlier order, for something else, has come through. Nothing has been ordered now. */
  | { end: 'earlierSuccess'; answer: IPaymentStatusResult }
  /** An earlier order has paid instalments of this debt, but not just the chosen ones. */
  | { end: 'otherInstallments' }
  | { end: 'failure'; message?: string }
  | { end: 'timeout' }
  /** The insurer could not be asked, or the session has ended. The customer may have paid. */
  | { end: 'unheard' }
  /** No policy has been found that an earlier, free order would have made. Nothing has been ordered now. */
  | { end: 'nothingFound' }
  /** The bank wants the CVV of the card. */
  | { end: 'cvv' }
  /** The price has changed since the customer saw it. */
  | { end: 'newPrice' }
  /** The customer has been told why, or has signed out. */
  | { end: 'stopped' };

const BETWEEN_QUESTIONS = 1000;
const AFTER_BANK = 5000;
const LAST_QUESTION = 250;
/** A phone may lose its connection while the customer looks for the bank's code among his messages. */
const LOST_ANSWERS = 5;
/** How long an order that is still at the bank holds up the next one. */
const UNTIL_NEXT_ORDER = 30_000;

/** The customer is at his bank, in a page that tells the app nothing. The insurer hears how it ends. */
export async function checkOrderStatus(bill: Bill, orderId: string): Promise<Outcome> {
  let lost = 0;
  for (let count = 0; ; count += 1) {
    await pause(BETWEEN_QUESTIONS);
    const answer = await statusOf(bill, orderId).catch(() => undefined);
    if (!answer) {
      lost += 1;
      if (lost === LOST_ANSWERS || !isOfThisSession(bill)) return { end: 'unheard' };
      continue;
    }
    lost = 0;

    if (answer.opResult) return { end: 'success', answer };
    if (count >= LAST_QUESTION) return { end: 'timeout' };
    if (answer.status === 'BANK_RETURNED') {
      setProgress(bill, { at: 'work' });
      new LoadingController().present();
      await pause(AFTER_BANK);
    } else if (answer.status !== 'PENDING') {
      return endOf(answer);
    }
  }
}

function endOf(answer: IPaymentStatusResult): Outcome {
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
      return { end: 'timeout' };
  }
}

/**
 * The customer may have been told that a payment has failed, or that it took too long. If it came
 * through after all, another order would charge him twice. Nothing comes back when a new one may go out.
 */
export async function endOfEarlierOrders(bill: Bill): Promise<Outcome | undefined> {
  const lastMoment = Date.now() + UNTIL_NEXT_ORDER;
  for (const order of ordersToAskAbout(bill)) {
    const outcome = await endOfEarlierOrder(bill, order, lastMoment);
    if (outcome) return outcome;
  }
}

async function endOfEarlierOrder(
  bill: Bill,
  order: BankOrder,
  lastMoment: number,
): Promise<Outcome | undefined> {
  const { orderId, billId, installments } = order;
  const outcome = await (order.free
    ? endOfFreeOrder(bill, order)
    : outcomeBy(lastMoment, bill, orderId));
  if (outcome?.end === 'failure' || outcome?.end === 'cvv') return undefined;
  if (outcome?.end !== 'success') return outcome;
  if (billId !== bill.id) return { end: 'earlierSuccess', answer: outcome.answer };
  const isSame = String(installments) === String(bill.requestData.debtInstallmentNumberList);
  return isSame ? outcome : { end: 'otherInstallments' };
}

/** Nothing for an order that is still at the bank, or that the insurer has given up. */
async function outcomeBy(
  lastMoment: number,
  bill: Bill,
  orderId: string,
): Promise<Outcome | undefined> {
  try {
    let answer = await statusOf(bill, orderId);
    while (isAtBank(answer) && Date.now() < lastMoment) {
      await pause(BETWEEN_QUESTIONS);
      answer = await statusOf(bill, orderId);
    }
    if (answer.opResult) return { end: 'success', answer };
    // The customer has confirmed it. However long it takes now, it is as good as paid.
    return answer.status === 'BANK_RETURNED' ? checkOrderStatus(bill, orderId) : undefined;
  } catch (failure) {
    if (!isOfThisSession(bill)) return { end: 'stopped' };
    // The insurer may have forgotten it. Without any answer nothing is known, and nothing ordered.
    if (!isRecord(failure) || ![400, 404].includes(Number(failure.status))) {
      return { end: 'unheard' };
    }
    forgetOrder(orderId);
  }
}

/** There is nothing to ask about but the policy that it may have become. */
async function endOfFreeOrder(bill: Bill, { orderId, product, free }: BankOrder): Promise<Outcome> {
  // A visitor has no lists.
  const { isUserLoggedIn } = useAuth.getState();
  if (isUserLoggedIn) await reloadPolicies();
  if (!isOfThisSession(bill)) return { end: 'stopped' };
  const held = heldPolicies();
  if (isUserLoggedIn && !held) return { end: 'unheard' };

  const policy = held?.find(
    ({ policyNumber, policyType }) =>
      familyOf(policyType.extCode) === product &&
      free?.policiesBefore?.includes(policyNumber) === false,
  );
  if (policy) {
    const { policyNumber } = policy;
    return noteEnd(orderId, {
      opResult: true,
      status: 'PAYMENT_SUCCESS_WITHOUT_MAIL',
      policyNumber,
    });
  }
  forgetOrder(orderId);
  return { end: 'nothingFound' };
}

/** The customer's policies in force and to come, if all of them are known. */
export function heldPolicies(): IPolicy[] | undefined {
  const { activePolicies, futurePolicies, activeState, isIncomplete } = usePolicies.getState();
  if (activeState !== 'ready' || isIncomplete) return undefined;
  return [activePolicies, futurePolicies].flatMap((policies) => Object.values(policies).flat());
}

const isAtBank = ({ opResult, status }: IPaymentStatusResult) => !opResult && status === 'PENDING';

async function statusOf(bill: Bill, orderId: string): Promise<IPaymentStatusResult> {
  if (!isOfThisSession(bill)) return Promise.reject();
  const answer = await here(bill, checkPaymentStatus(orderId));
  noteEnd(orderId, answer);
  return answer;
}

/** What comes to nothing need not be asked about again. */
export function noteEnd(orderId: string, answer: IPaymentStatusResult): Outcome {
  const outcome = endOf(answer);
  if (outcome.end === 'success') setKnown(orderId);
  if (outcome.end === 'failure' || outcome.end === 'cvv') forgetOrder(orderId);
  return outcome;
}
