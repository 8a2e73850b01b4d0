import type { IEstimatedGrossPrice } from '../../services/house';
import { useHousingStore } from '../../stores';

/** The customer begins with what a home of this size is usually insured for. */
export const suggestSums = (sums: IEstimatedGrossPrice) =>
  useHousingStore.setInFront(({ residanceCalculatePremium }) => ({
    residanceCalculatePremium: { ...residanceCalculatePremium, ...sums },
  }));
