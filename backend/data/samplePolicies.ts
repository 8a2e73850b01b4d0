/*
 * Insures the sample customers as a side effect of being imported: the calls run once, in order,
 * when the module loads, and samples.ts imports it for that alone. Dates are counted from the
 * current day, so a policy that is nearly due stays nearly due whenever the server starts. Sample
 * renewal offers read their policy numbers from dueCasco and dueModularHousing, so these must be
 * insured before the offers are made.
 */
import type { IPolicyAssets } from '../../src/stores/usePolicies.ts';
import { agencyOfAyse, branchOfMehmet, closedAgency } from './agencies.ts';
import { ayse, type Customer, can, mehmet } from './customers.ts';
import { inDays, inMonths } from './dates.ts';
import { insure } from './policies.ts';

/**
 * Joined, the two parts give 34AYS186, a key of knownVehicles in vehicles.ts; the sample offers
 * for this car repeat them, so change all of them together.
 */
const corolla = { licencePlateCityCode: '34', licencePlate: 'AYS186' };
const egea = { licencePlateCityCode: '34', licencePlate: 'KRT35' };
const clio = { licencePlateCityCode: '35', licencePlate: 'DNZ72' };

/**
 * Without a first address both fields are undefined. A uavtCode of null becomes undefined too,
 * because the asset takes no null.
 */
const addressOf = ({ record }: Customer): IPolicyAssets => ({
  address: record.addresses[0]?.freeFormatAddress,
  uavtAddressCode: record.addresses[0]?.uavtCode ?? undefined,
});

export const firstCasco = insure(ayse, {
  product: '701',
  starts: inDays(18).subtract(2, 'year'),
  premium: 14_850,
  assets: corolla,
  agency: agencyOfAyse,
});
/**
 * Starts exactly a year after firstCasco, which must be insured first because it is handed over as
 * the policy being renewed. A term of one year from this start ends 18 days from now.
 */
export const dueCasco = insure(ayse, {
  product: '701',
  starts: inDays(18).subtract(1, 'year'),
  premium: 21_480,
  installments: 6,
  assets: corolla,
  agency: agencyOfAyse,
  renews: firstCasco,
});
insure(ayse, {
  product: '410',
  starts: inMonths(-5),
  premium: 9_264.5,
  installments: 12,
  assets: corolla,
  agency: agencyOfAyse,
});

/**
 * Began three months and two days ago, so three full months have passed. The readings below are
 * keyed by months since the start: 0 is the first reading, and the missing key 2 is the month left
 * out. From 0 to 1 the car ran 25,180 - 24,310 = 870 km.
 */
export const tarvoCasco = insure(ayse, {
  product: '762',
  starts: inMonths(-3).subtract(2, 'day'),
  premium: 18_732,
  installments: 12,
  assets: egea,
});
/** She forgot the second month, and has just reported the third. */
tarvoCasco.mileages.set(0, 24_310).set(1, 25_180).set(3, 27_040);

/** The car has been sold, so this policy can be cancelled at once. */
insure(ayse, {
  product: '410',
  starts: inMonths(-8),
  premium: 7_912,
  assets: clio,
  soldOn: inDays(-3),
});
export const housing = insure(ayse, {
  product: '732',
  starts: inDays(24).subtract(1, 'year'),
  premium: 5_430,
  installments: 9,
  assets: addressOf(ayse),
  endorsements: 2,
});
insure(ayse, {
  product: '800',
  starts: inDays(27).subtract(1, 'year'),
  premium: 1_385.6,
  assets: addressOf(ayse),
});
insure(ayse, {
  product: '956',
  starts: inMonths(-6),
  premium: 16_920,
  installments: 10,
});
insure(ayse, {
  product: '255',
  starts: inMonths(-2),
  premium: 3_640,
  installments: 4,
  assets: { pet: 'Pamuk - Kedi' },
});
/** She is back tomorrow, when the app proposes that the next journey begins. */
insure(ayse, {
  product: '710',
  starts: inDays(-13),
  ends: inDays(1),
  premium: 742.3,
});
insure(ayse, {
  product: '440',
  starts: inMonths(-9),
  premium: 1_150,
  installments: 10,
  system: 'AS400',
});

// Lies wholly in the future, from 47 to 56 days ahead, unlike the journey above that is under way.
insure(ayse, {
  product: '710',
  starts: inDays(47),
  ends: inDays(56),
  premium: 618.9,
});

insure(ayse, {
  product: '722',
  starts: inMonths(-30),
  premium: 2_210,
  assets: addressOf(ayse),
  agency: closedAgency,
});
export const pastJourney = insure(ayse, {
  product: '710',
  starts: inMonths(-10),
  ends: inMonths(-10).add(8, 'day'),
  premium: 395,
});

/** Due for renewal at the conditions of the bank's employees. */
export const dueModularHousing = insure(mehmet, {
  product: '722',
  starts: inDays(12).subtract(1, 'year'),
  premium: 4_120,
  installments: 6,
  assets: addressOf(mehmet),
  agency: branchOfMehmet,
});
insure(mehmet, {
  product: '956',
  starts: inMonths(-2),
  premium: 13_680,
  installments: 10,
  agency: branchOfMehmet,
});

insure(mehmet, {
  product: '800',
  starts: inMonths(-3),
  premium: 1_240,
  assets: addressOf(mehmet),
  agency: branchOfMehmet,
});

/** Due for renewal, and so is the report of its eleventh month: up to 52,379 km earn points. */
insure(mehmet, {
  product: '762',
  starts: inMonths(1).subtract(2, 'day').subtract(1, 'year'),
  premium: 15_310,
  installments: 12,
  assets: { licencePlateCityCode: '06', licencePlate: 'MDK079' },
})
  .mileages.set(0, 41_300)
  .set(9, 50_250)
  .set(10, 51_180);

insure(can, {
  product: '410',
  starts: inDays(9).subtract(1, 'year'),
  premium: 8_245,
  assets: { licencePlateCityCode: '61', licencePlate: 'CAN94' },
  isPaidInCash: true,
});
