import { type PaymentProgress, usePaymentProgress } from '../../stores';
import { type Bill, isOfThisSession } from './bill';

export const useProgress = ({ id }: Bill) => usePaymentProgress().payments[id];

export const progressOf = ({ id }: Bill) => usePaymentProgress.getState().payments[id];

/** What is still under way for a customer who has signed out is no progress of the next one. */
export function setProgress(bill: Bill, progress?: PaymentProgress) {
  if (!isOfThisSession(bill)) return;
  const { payments, setPayments } = usePaymentProgress.getState();
  setPayments({ ...payments, [bill.id]: progress });
}
