import { createStore } from './createStore';
import type { PolicyGroup } from './usePolicies';

/** A product as it is being bought. Its code may be that of the customer's own policy type. */
export interface ChosenProduct {
  name: string;
  /** The name in full. */
  value: string;
  description: string;
  extCode: number;
  /** Tells the accident packages apart, which share one product code. */
  code?: string;
}

interface ChosenCategory {
  name: string;
  /** Empty until a category is chosen. */
  value: PolicyGroup | '';
  description: string;
  color: string;
  extCode: number;
}

interface Choice {
  product: ChosenProduct;
  insurance: ChosenCategory;
  /** What the customer chose on the first screen of the purchase, in his words. */
  policyTransactionType: string | undefined;
  /** The customer has come to the product through a sale link. */
  isFromLink: boolean;
}

const nothingChosen = (): Choice => ({
  product: { name: '', value: '', description: '', extCode: 0 },
  insurance: { name: '', value: '', description: '', color: '', extCode: 0 },
  policyTransactionType: undefined,
  isFromLink: false,
});

/** The category and the product that the customer is buying. */
export const useInsurance = createStore(
  { name: 'useInsurance', outlivesCustomer: ['product', 'insurance'] },
  nothingChosen,
  ({ set, reset }) => ({
    setProduct: ({ name, value, description, extCode, code }: ChosenProduct) =>
      set({ product: { name, value, description, extCode, code } }),
    setInsurance: ({ name, value, description, color, extCode }: ChosenCategory) =>
      set({ insurance: { name, value, description, color, extCode } }),
    clearInsuranceAndProduct: () => reset(),
  }),
);
