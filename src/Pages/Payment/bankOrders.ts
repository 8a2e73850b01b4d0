import { productOfType } from '../../products';
import { BANK_ORDERS_KEY, storage } from '../../stores/storage';
import type { Bill } from './bill';

/** An order that a customer has taken to his bank, or a free one, whose end may be unknown. */
export interface BankOrder {
  /** For a free one the app's own. */
  orderId: string;
  /** Whose it is. */
  externalContactNumber: string;
  /** All kinds of casco, for instance, are one. */
  product: number;
  /** The bill that the order pays. */
  billId: string;
  /** The instalments that the order pays of a debt. */
  installments?: (string | number)[];
  since: number;
  /** The customer has been told that the order has come through. */
  isKnown: boolean;
  /**
   * For a free order, of which only a new policy tells that it has come through: those before it, if
   * known.
   */
  free?: { policiesBefore?: string[] };
}

/** How long an order is kept: by then nobody pays the same again without knowing it. */
const DAY = 24 * 60 * 60_000;

/**
 * All but those that have come to nothing. Who signs out at his bank may have paid all the same, and a
 * phone may end the app while he looks for his bank's code. Nobody else is asked about his orders.
 */
function all(): BankOrder[] {
  try {
    const kept: unknown = JSON.parse(storage.getString(BANK_ORDERS_KEY) ?? '[]');
    return Array.isArray(kept) ? kept.filter(({ since }) => Date.now() - since < DAY) : [];
  } catch {
    return [];
  }
}

const setOrders = (orders: BankOrder[]) => storage.set(BANK_ORDERS_KEY, JSON.stringify(orders));

export function keepOrder(bill: Bill, orderId: string, free?: BankOrder['free']) {
  const { id, productCode, customer, requestData } = bill;
  const order: BankOrder = {
    orderId,
    externalContactNumber: customer.externalContactNumber,
    product: familyOf(productCode),
    billId: id,
    installments: requestData.debtInstallmentNumberList,
    since: Date.now(),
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
