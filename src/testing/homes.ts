/*
 * Supplies data about homes for tests: a price estimate with its bounds, a factory of residence
 * policies and a filled-in earthquake premium request. The estimate and the request are single
 * objects that importing tests share, so a test that needs other values should spread them into a
 * copy. policyOf builds a new object at each call instead.
 */
import type { IEstimatedGrossPrice } from '../services/house';
import { type IDaskPremiumRequest, type IPolicy, noPolicy } from '../stores';

/**
 * Each suggested sum lies strictly between its bounds, 1,000,000 < 2,000,000 < 4,000,000 for the
 * building and 100,000 < 400,000 < 900,000 for the goods, so a test can move either one up or
 * down.
 */
export const sums: IEstimatedGrossPrice = {
  buildingSumInsured: 2_000_000,
  minBuildingSumInsured: 1_000_000,
  maxBuildingSumInsured: 4_000_000,
  goodSumInsured: 400_000,
  minGoodSumInsured: 100_000,
  maxGoodSumInsured: 900_000,
};

/**
 * The spread comes first so that the fields after it replace the blank ones of noPolicy. The
 * address code is the same at each call, so two policies made here are for one address:
 * policyOf('7') and policyOf('8') differ in their number, and both have the type code '732' unless
 * a second argument replaces it.
 */
export const policyOf = (policyNumber: string, extCode = '732'): IPolicy => ({
  ...noPolicy(),
  policyNumber,
  policyGroup: 'RESIDENCE',
  policyType: { extCode, value: '' },
  assets: { uavtAddressCode: '3423002554' },
});

/**
 * Dates are written day first, and the period runs for a year, from 1 June 2030 to 1 June 2031.
 * Codes and the area are strings even where they hold digits, so a comparison with the number 90
 * would not match.
 */
export const daskRequest: IDaskPremiumRequest = {
  uavtCode: '12',
  storeyArea: '90',
  constructionType: '1',
  constractionUsageType: '1',
  constructionDates: '1',
  constractionFloor: '1',
  constractionDamage: '1',
  insurantRole: '1',
  externalContactNumber: 'C1',
  policyStartDate: '01-06-2030',
  policyEndDate: '01-06-2031',
  salesChannel: '2000010',
  agencyCode: '10040',
  renewal: false,
};
