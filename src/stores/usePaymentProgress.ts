import { createStore } from './createStore';

/** How far a payment has come. As long as there is one, the customer has nothing to press. */
export type PaymentProgress =
  | { at: 'work' }
  /** The customer is on the page of his bank. */
  | { at: 'bank'; page: string }
  | { at: 'paid'; policyNumber?: string | null };

interface Payments {
  payments: Record<string, PaymentProgress | undefined>;
}

/**
 * Payments by what is paid. They go on when the customer leaves their screen: who comes back finds the
 * page of his bank again, and cannot pay a second time.
 */
export const usePaymentProgress = createStore(
  { name: 'usePaymentProgress', belongsTo: 'customer' },
  (): Payments => ({ payments: {} }),
);

/** Whether the end of a payment is still awaited. */
export const isPaying = () =>
  Object.values(usePaymentProgress.getState().payments).some(
    (progress) => progress?.at === 'work' || progress?.at === 'bank',
  );
