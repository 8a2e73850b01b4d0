import type { ICategory, IProduct } from './catalogueData';
import { createStore } from './createStore';

/** A product as it is being bought. Its code may be that of the customer's own policy type. */
export type ChosenProduct = Pick<
  IProduct,
  'name' | 'value' | 'description' | 'extCode' | 'code' | 'routeTo'
>;

export type ChosenCategory = Pick<
  ICategory,
  'name' | 'description' | 'color' | 'extCode' | 'products'
> & {
  /** Empty until a category is chosen. */
  value: ICategory['value'] | '';
};

interface Choice {
  product: ChosenProduct;
  insurance: ChosenCategory;
}

const nothingChosen = (): Choice => ({
  product: { name: '', value: '', description: '', extCode: 0, routeTo: '' },
  insurance: {
    name: '',
    value: '',
    description: '',
    color: '',
    extCode: 0,
    products: [
      {
        name: '',
        value: '',
        description: '',
        extCode: 0,
        subExtCodes: [],
        visible: false,
        canShowCheckMark: false,
        routeTo: '',
        specials: [],
      },
    ],
  },
});

/** The category and the product that the customer is buying, copied from the catalogue. */
export const useInsurance = createStore(
  { name: 'useInsurance', outlivesCustomer: ['product', 'insurance'] },
  nothingChosen,
  ({ get, set, reset }) => ({
    setProduct: ({ name, value, description, extCode, code, routeTo }: ChosenProduct) =>
      set({ product: { name, value, description, extCode, code, routeTo } }),
    setInsurance: ({ name, value, description, color, extCode, products }: ChosenCategory) =>
      set({ insurance: { name, value, description, color, extCode, products } }),
    setRouteTo: (routeTo: string) => set({ product: { ...get().product, routeTo } }),
    clearInsuranceAndProduct: () => reset(),
  }),
);
