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
import type { Area } from '../stores/areas';

/** Where somebody begins who comes by a link or a notification. */
export const purchasePage = (product: ProductRecord): PurchasePage =>
  product.purchaseByLink ?? purchaseOf(product);

/** Makes the product the one that is being bought: its pages, requests and payment rely on that. */
export function chooseProduct(area: Area, extCode: number) {
  const product = productOfType(extCode);
  if (!product) return;
  useInsurance.in(area).setProduct(product);
  const { insuranceType } = product;
  if (insuranceType) useHousingAndDaskStore.in(area).setInsuranceType(insuranceType);
}

/** Begins the purchase that a link names. */
export const buy = (product: ProductRecord, page = purchasePage(product)) =>
  openArea('HomeInsuranceDetailsNavigator', page, (area) =>
    chooseProductAndCategory(area, product),
  );

/** Begins the purchase that a link names, in the area where customers look through the categories. */
export const buyFromCategories = (product: ProductRecord) =>
  openArea(
    'HomeBuyInsuranceNavigator',
    { screen: 'CategoriesInsuranceNavigator', params: purchasePage(product) },
    (area) => chooseProductAndCategory(area, product),
  );

export function chooseProductAndCategory(area: Area, { extCode, group }: ProductRecord) {
  const category = categoryOfGroup(group);
  if (category) useInsurance.in(area).setInsurance(category);
  chooseProduct(area, extCode);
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
