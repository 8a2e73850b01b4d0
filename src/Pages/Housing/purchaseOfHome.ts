import { useDaskStore, useHousingStore } from '../../stores';

/**
 * Both insurances of a home are bought from the same two records. Two purchases are the same as long
 * as these say the same: prices and revisions of the same proposal do not count.
 */
export function purchaseOfHome(): string {
  const { residanceCalculatePremium, proposalNumberForRenewal } = useHousingStore.getState();
  const { buildingInfo, ...earthquakeInsurance } = useDaskStore.getState();
  return JSON.stringify([residanceCalculatePremium, proposalNumberForRenewal, earthquakeInsurance]);
}
