import { createStore } from '../../stores/createStore';
import type { Bill } from './bill';

/** An order that the customer has taken to his bank, and whose end is not known yet. */
export interface OpenOrder {
  orderId: string;
  /** Whose it is. */
  externalContactNumber: string;
  product: number;
  /** What it pays. */
  billId: string;
}

interface OpenOrders {
  orders: OpenOrder[];
}

/** Who signs out at his bank may have paid all the same. Nobody else is asked about his orders. */
const useOpenOrders = createStore(
  { name: 'useOpenOrders', outlivesCustomer: true },
  (): OpenOrders => ({ orders: [] }),
);

export function keepOrder({ id, product, customer }: Bill, orderId: string) {
  const { externalContactNumber } = customer;
  const { orders, setOrders } = useOpenOrders.getState();
  setOrders([...orders, { orderId, externalContactNumber, product, billId: id }]);
}

export function forgetOrder(orderId: string) {
  const { orders, setOrders } = useOpenOrders.getState();
  setOrders(orders.filter((order) => order.orderId !== orderId));
}

/** The customer's orders for the same product. Those for what he pays now come first. */
export function openOrdersLike({ id, product, customer }: Bill): OpenOrder[] {
  const { externalContactNumber } = customer;
  const isOwn = ({ billId }: OpenOrder) => billId === id;
  return useOpenOrders
    .getState()
    .orders.filter(
      (order) => order.product === product && order.externalContactNumber === externalContactNumber,
    )
    .sort((one, other) => Number(isOwn(other)) - Number(isOwn(one)));
}
