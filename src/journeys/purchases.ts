import { getParameterByName } from '../GlobalFunctions';
import { openArea } from '../navigation/areas';
import {
  type ProductRecord,
  type PurchasePage,
  productOfType,
  products,
  purchaseOf,
} from '../products';
import { categoryOfGroup } from '../products/useConstant';
import { useHousingAndDaskStore, useInsurance } from '../stores';

/** Where somebody begins who comes by a link or a notification. */
export const firstPage = (product: ProductRecord): PurchasePage =>
  product.purchaseByLink ?? purchaseOf(product);

/** Makes the product the one that is being bought: its pages, requests and payment rely on that. */
export function chooseProduct(extCode: number) {
  const product = productOfType(extCode);
  if (!product) return;
  useInsurance.inFront().setProduct(product);
  const { insuranceType } = product;
  if (insuranceType) useHousingAndDaskStore.inFront().setInsuranceType(insuranceType);
}

/** Begins the purchase that a link names. */
export const buy = (product: ProductRecord, page = firstPage(product)) =>
  openArea('HomeInsuranceDetailsNavigator', page, () => chooseProductAndCategory(product));

/** The same in the area where customers look through the categories. */
export const buyFromCategories = (product: ProductRecord) =>
  openArea(
    'HomeBuyInsuranceNavigator',
    { screen: 'CategoriesInsuranceNavigator', params: firstPage(product) },
    () => chooseProductAndCategory(product),
  );

export function chooseProductAndCategory({ extCode, group }: ProductRecord) {
  const category = categoryOfGroup(group);
  if (category) useInsurance.inFront().setInsurance(category);
  chooseProduct(extCode);
}

/** Begins a casco purchase for the car whose plate the address names, if it does. */
export function buyCasco(address: string) {
  const car = {
    cityCode: getParameterByName('plateCity', address) ?? undefined,
    plate: getParameterByName('plateCode', address) ?? undefined,
  };
  buy(products.casco, {
    screen: 'CascoInsuranceStack',
    params: { screen: 'CascoInsurance', params: car },
  });
}
