/*
 * Gives tests one set of insured sums and a maker of home policies.
 */
import type { IEstimatedGrossPrice } from '../../services/house';
import { type IPolicy, noPolicy } from '../../stores';

/** For tests. */
export const sums: IEstimatedGrossPrice = {
  buildingSumInsured: 2_000_000,
  minBuildingSumInsured: 1_000_000,
  maxBuildingSumInsured: 4_000_000,
  goodSumInsured: 400_000,
  minGoodSumInsured: 100_000,
  maxGoodSumInsured: 900_000,
};

/**
 * Policies differ by number and type code but share one address code, so they name the same home.
 */
export const policyOf = (policyNumber: string, extCode = '732'): IPolicy => ({
  ...noPolicy(),
  policyNumber,
  policyGroup: 'RESIDENCE',
  policyType: { extCode, value: '' },
  assets: { uavtAddressCode: '3423002554' },
});
