import { useDaskStore, useHousingStore } from '../../stores';

/**
 * Two purchases are the same as long as they say the same of the home. Prices and revisions of its
 * proposal do not count, nor does it whether the home still needs an earthquake insurance, which a
 * payment may have ended meanwhile.
 */
export function purchaseOfHome(): string {
  const { residanceCalculatePremium, proposalNumberForRenewal } = useHousingStore.getState();
  const { daskRenewalInfo, ...home } = residanceCalculatePremium;
  return JSON.stringify([home, proposalNumberForRenewal]);
}

/** The same for an earthquake insurance that is bought by itself. */
export function purchaseOfDask(): string {
  const { buildingInfo, ...application } = useDaskStore.getState();
  return JSON.stringify(application);
}
