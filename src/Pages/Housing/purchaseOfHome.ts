import { useDaskStore, useHousingStore } from '../../stores';

/**
 * Both insurances of a home are bought from the same two records. Two purchases are the same as long
 * as these say the same: prices and revisions of the same proposal do not count, nor does it whether the
 * home still needs an earthquake insurance, which a payment may have ended meanwhile.
 */
export function purchaseOfHome(): string {
  const { residanceCalculatePremium, proposalNumberForRenewal } = useHousingStore.getState();
  const { daskRenewalInfo, ...home } = residanceCalculatePremium;
  const { buildingInfo, ...earthquakeInsurance } = useDaskStore.getState();
  return JSON.stringify([home, proposalNumberForRenewal, earthquakeInsurance]);
}
