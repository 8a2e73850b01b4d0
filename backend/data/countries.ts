/*
 * Builds the country list for travel insurance, with Turkish names and the price zone of each
 * country.
 */
import type { ICountry } from '../../src/services/travel.ts';

/** How much more a journey costs than one in the nearest zone. */
export const zones: Record<string, number> = { '1': 1, '2': 1.35, '3': 1.8 };

/**
 * Codes must be separated by exactly one space: a double space yields an empty code, for which the
 * name lookup throws.
 */
const countriesIn = {
  '1': 'AL AT AZ BA BE BG CH CY CZ DE DK EE ES FI FR GE GR HR HU IE IS IT LT LU LV ME MK MT NL NO PL PT RO RS SE SI SK XK',
  '2': 'AE AR AU BR CN CU EG GB ID IN JO JP KE KR KZ MA MV MY NZ QA SA SG TH TN TZ UZ VN ZA',
  '3': 'CA MX US',
};

const names = new Intl.DisplayNames('tr', { type: 'region' });

/**
 * Sorted by Turkish rules, which place Ç after C.
 */
export const countries: ICountry[] = Object.entries(countriesIn)
  .flatMap(([zone, codes]) =>
    codes.split(' ').map((extCode) => ({
      extCode,
      value: names.of(extCode) ?? extCode,
      mainDescriptionExtCode: zone,
    })),
  )
  .sort((one, other) => one.value.localeCompare(other.value, 'tr'));
