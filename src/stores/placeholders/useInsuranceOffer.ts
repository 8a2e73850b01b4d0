/*
 * Keeps a heading together with a list of offers that starts empty.
 */
import { createStore } from '../createStore';

interface Offers {
  offerHeader: string;
  offerArray: object[];
}

export const useInsuranceOffer = createStore(
  'useInsuranceOffer',
  (): Offers => ({ offerHeader: 'Sigorta Satın Al', offerArray: [] }),
);
