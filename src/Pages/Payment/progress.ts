import { createStore } from '../../stores/createStore';
import { type Bill, isOpen } from './bill';

/** How far the payment of a bill has come. As long as there is one, the customer has nothing to press. */
export type Progress =
  | { at: 'work' }
  /** The customer is on the page of his bank. */
  | { at: 'bank'; page: string }
  | { at: 'paid' }
  /** The insurance of the home comes next. */
  | { at: 'daskPaid'; policyNumber: string };

interface Payments {
  payments: Record<string, Progress | undefined>;
}

/**
 * Payments by what is paid. They go on when the customer leaves their screen: who comes back finds the
 * page of his bank again, and cannot pay a second time.
 */
const usePaymentProgress = createStore('usePaymentProgress', (): Payments => ({ payments: {} }));

export const useProgress = ({ id }: Bill) => usePaymentProgress(({ payments }) => payments[id]);

export const progressOf = ({ id }: Bill) => usePaymentProgress.getState().payments[id];

/** What is still under way for a customer who has signed out is no progress of the next one. */
export function setProgress(bill: Bill, progress?: Progress) {
  if (!isOpen(bill)) return;
  const { payments, setPayments } = usePaymentProgress.getState();
  setPayments({ ...payments, [bill.id]: progress });
}
