import { products } from '../../products';
import {
  type ICardKey,
  type IPaymentOrderRequest,
  type IPaymentUpdate,
  singlePayment,
} from '../../services/payment';
import { type IContactBankAccount, usePayment } from '../../stores';
import type { Bill } from './bill';
import { isFree, type Price } from './price';

/** A card that the insurer knows. */
export interface OrderCard extends ICardKey, Pick<IContactBankAccount, 'cardType' | 'bankName'> {
  /** Masked. */
  cardNumber: string;
  /** Known once the bank has asked for it. */
  cvv?: string;
}

interface Order {
  bill: Bill;
  price: Price;
  /** None for a free policy. */
  card?: OrderCard;
  /** How the proposal has been priced right before. */
  update?: IPaymentUpdate;
}

/** Where two parts name the same thing, the later one counts. */
export function orderRequest({ bill, price, card, update }: Order): IPaymentOrderRequest {
  const { summary, salesChannelExtCode } = bill;
  const { detailValue, extCode } = isFree(price) ? freeOption(price) : price.option;
  return {
    ...(card && creditCardHandler(card, detailValue)),
    installment: detailValue,
    installmentType: extCode,
    ...productPart(bill, price),
    ...(update && {
      paymentCacheId: update.paymentCacheId,
      revisionNumber: update.revisionNumber,
      proposalNumber: update.proposalNumber,
    }),
    ...(salesChannelExtCode && { salesChannelExtCode }),
    ...(summary.type !== 'debt' && addPiggyBankParamsToPaymentDto(price)),
  };
}

/** Nothing is left to pay in instalments. */
const freeOption = ({ discount, options }: Price) =>
  (discount === 'loyalty' && options[0]) || singlePayment('0.0');

const creditCardHandler = (
  { bankAccountId, cardToken, cardType, bankName, cvv = '' }: OrderCard,
  numberOfInstalment: string,
) => ({ numberOfInstalment, bankAccountId, cardToken, cardType, bankName, cvv });

function productPart(bill: Bill, price: Price) {
  if (bill.summary.type !== 'debt') {
    if (bill.productCode === products.dask.extCode) return parseDaskPaymentDTO(bill);
    if (bill.productCode === products.flightDelay.extCode) return parseFlightPaymentDTO(bill);
  }
  return parseGenericPaymentDTO(bill, price);
}

const parseDaskPaymentDTO = ({ customer, dask, requestData }: Bill) => ({
  ...customer,
  paymentCacheId: dask.paymentCacheId,
  earthQuakeModelDto: { ...requestData.information, salesChannel: dask.salesChannel },
});

const parseFlightPaymentDTO = ({ customer, requestData }: Bill) => ({
  ...customer,
  paymentCacheId: requestData.paymentCacheId,
  serdoCacheDto: { ...requestData.createPolicySerdoDto },
});

const parseGenericPaymentDTO = (
  { requestData }: Bill,
  { paymentCacheId, grossPremiumTL }: Price,
) => ({
  ...requestData,
  paymentCacheId,
  ...(grossPremiumTL !== undefined && { grossPremiumTL }),
});

const addPiggyBankParamsToPaymentDto = ({ points }: Price) => ({
  moneyPointAmount: points,
  moneyPointTransactionId: usePayment.getState().piggyBank.transactionId,
});
