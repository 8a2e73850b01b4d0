import { convertActivePoliciesToArray } from '../GlobalFunctions';
import type { IPolicy, IPolicyGroupMap } from '../stores';
import { isOneOf, products } from '.';

/** The vehicle and the home that matter most now, as far as the customer has insured them. */
export function getUniquePolicies(policies: IPolicyGroupMap): IPolicy[] {
  const ordered = convertActivePoliciesToArray(policies);
  const vehicle = ordered.find(
    ({ policyGroup, policyType }) =>
      policyGroup === 'VEHICLE' && isOneOf('withServices', policyType.extCode),
  );
  const home = ordered.find(
    ({ policyGroup, policyType }) =>
      policyGroup === 'RESIDENCE' && Number(policyType.extCode) !== products.dask.extCode,
  );
  return [vehicle, home].filter((policy) => policy !== undefined);
}
