import { productOfType } from '../../products';
import { createStore } from '../../stores/createStore';
import type { Bill } from './bill';

/** An order that a customer has taken to his bank, or a free one, whose end may be unknown. */
export interface BankOrder {
  /** For a free one the app's own. */
  orderId: string;
  /** Whose it is. */
  externalContactNumber: string;
  /** All kinds of casco, for instance, are one. */
  product: number;
  /** What it pays. */
  billId: string;
  /** Of a debt. */
  installments?: (string | number)[];
  /** He has been told that it has come through. */
  isKnown: boolean;
  /** Only its policy tells that a free order has come through. Those he had before, if they are known. */
  free?: { policiesBefore?: string[] };
}

interface BankOrders {
  /** But for those that have come to nothing. */
  orders: BankOrder[];
}

/** Who signs out at his bank may have paid all the same. Nobody else is asked about his orders. */
const useBankOrders = createStore(
  { name: 'useBankOrders', belongsTo: 'app' },
  (): BankOrders => ({ orders: [] }),
);

const { setOrders } = useBankOrders.getState();
const all = () => useBankOrders.getState().orders;

export function keepOrder(bill: Bill, orderId: string, free?: BankOrder['free']) {
  const { id, productCode, customer, requestData } = bill;
  const order: BankOrder = {
    orderId,
    externalContactNumber: customer.externalContactNumber,
    product: familyOf(productCode),
    billId: id,
    installments: requestData.debtInstallmentNumberList,
    isKnown: false,
    free,
  };
  setOrders([...all(), order]);
}

export const familyOf = (policyType: string | number) =>
  productOfType(policyType)?.extCode ?? Number(policyType);

export const forgetOrder = (orderId: string) =>
  setOrders(all().filter((order) => order.orderId !== orderId));

export const setKnown = (orderId: string) =>
  setOrders(
    all().map((order) => (order.orderId === orderId ? { ...order, isKnown: true } : order)),
  );

/**
 * What may have paid this bill, and then whatever else the customer may have bought of the same product
 * without knowing it.
 */
export function ordersToAskAbout({ id, productCode, customer }: Bill): BankOrder[] {
  const { externalContactNumber } = customer;
  const product = familyOf(productCode);
  const own = all().filter((order) => order.externalContactNumber === externalContactNumber);
  return [
    ...own.filter(({ billId }) => billId === id),
    ...own.filter((order) => order.billId !== id && order.product === product && !order.isKnown),
  ];
}
