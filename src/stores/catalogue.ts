import {
  cascoPolicies,
  categories,
  daskPolicies,
  housePolicies,
  type ICategory,
  type IProduct,
  trafficPolicies,
} from './catalogueData';

export { USAGE_BASED_CASCO } from './catalogueData';

export type PolicyKind = 'casco' | 'traffic' | 'housing' | 'dask';

/**
 * The product that policies of a type belong to. Where several share the type, as the accident
 * packages do, the first in the catalogue stands for all.
 */
export function findProduct(
  policyTypeCode: string | number,
): { category: ICategory; product: IProduct } | undefined {
  for (const category of categories) {
    const product = category.products.find(({ subExtCodes }) =>
      subExtCodes.includes(Number(policyTypeCode)),
    );
    if (product) return { category, product };
  }
}

/** Whether a policy or proposal of this type counts as the product. */
export function countsAsProduct(
  { extCode, subExtCodes }: Pick<IProduct, 'extCode' | 'subExtCodes'>,
  policyTypeCode: string,
): boolean {
  return policyTypeCode === String(extCode) || subExtCodes.includes(Number(policyTypeCode));
}

export function categoryOfGroup(policyGroup: string): ICategory | undefined {
  return categories.find(({ value }) => value === policyGroup);
}

/** Which of the kinds that links name a policy is, if any. */
export function kindOfPolicy(policyGroup: string, policyTypeCode: string): PolicyKind | undefined {
  if (policyGroup === 'VEHICLE') {
    if (cascoPolicies.includes(policyTypeCode)) return 'casco';
    if (trafficPolicies.includes(policyTypeCode)) return 'traffic';
  }
  if (policyGroup === 'RESIDENCE') {
    if (housePolicies.includes(policyTypeCode)) return 'housing';
    if (daskPolicies.includes(policyTypeCode)) return 'dask';
  }
}
