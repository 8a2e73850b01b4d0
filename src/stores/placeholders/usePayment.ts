import { createStore } from '../createStore';

/** The basket of the sample offers. What is really paid for lives in the payment store. */
export const usePayment = createStore('usePayment', (): { basketArray: object[] } => ({
  basketArray: [],
}));
