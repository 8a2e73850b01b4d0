import {
  type ICardKey,
  type IPaymentOrderRequest,
  type IPaymentUpdate,
  singlePayment,
} from '../../services/payment';
import type { IContactBankAccount, IPiggyBank } from '../../stores';
import type { Bill } from './bill';
import { isFree, type Price } from './price';

/** A card that the insurer knows. */
export interface OrderCard extends ICardKey, Pick<IContactBankAccount, 'cardType' | 'bankName'> {
  /** Masked. */
  cardNumber: string;
  /** Known once the bank has asked for it. */
  cvv?: string;
}

export interface Order {
  bill: Bill;
  price: Price;
  /** In which the insurer has told the customer how many points he has. */
  pointsTransaction: IPiggyBank['transactionId'];
  /** None for a free policy. */
  card?: OrderCard;
  /** How the proposal has been priced right before. */
  update?: IPaymentUpdate;
}

/** Proposals that a call operator has sent count for it. */
const CALL_OPERATOR_CHANNEL = '2000013';

/** Where two parts name the same thing, the later one counts. */
export function orderRequest({
  bill,
  price,
  pointsTransaction,
  card,
  update,
}: Order): IPaymentOrderRequest {
  const { summary, requestData, smsId } = bill;
  const { paymentCacheId } = price;
  const { detailValue, extCode } = isFree(price) ? freeOption(price) : price.option;
  return {
    ...(card && creditCardHandler(card, detailValue)),
    installment: detailValue,
    installmentType: extCode,
    ...requestData,
    paymentCacheId,
    ...(price.grossPremiumTL !== undefined && {
      grossPremiumTL: (update ?? price).grossPremiumTL,
    }),
    ...(update && {
      paymentCacheId: update.paymentCacheId,
      revisionNumber: update.revisionNumber,
      proposalNumber: update.proposalNumber,
    }),
    ...(smsId && { salesChannelExtCode: CALL_OPERATOR_CHANNEL }),
    ...(summary.type !== 'debt' && {
      moneyPointAmount: price.points,
      moneyPointTransactionId: pointsTransaction,
    }),
  };
}

/** Nothing is left to pay in instalments. */
const freeOption = ({ discount, options }: Price) =>
  (discount === 'loyalty' && options[0]) || singlePayment('0.0');

const creditCardHandler = (
  { bankAccountId, cardToken, cardType, bankName, cvv = '' }: OrderCard,
  numberOfInstalment: string,
) => ({ numberOfInstalment, bankAccountId, cardToken, cardType, bankName, cvv });
