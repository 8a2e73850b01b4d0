/*
 * Checks the product records together through the lookups that the app uses. Expected codes are
 * written out by hand, so adding a policy type to a record or taking one away fails here until the
 * list is changed too.
 */
import { settings } from '../settings';
import { allProducts, informationFormOf, isOneOf, productOfType, products } from '.';

/** Every policy type that the insurer has. */
const policyTypes = [
  ...new Set([
    ...allProducts.flatMap(({ extCode, subExtCodes = [extCode] }) => subExtCodes),
    ...[702, 727, 782, 792, 901, 952, 957],
  ]),
].sort((one, other) => one - other);

test.each([
  ['repriced', [255, 410, 416, 440, 463, 701, 710, 718, 732, 746, 762, 951, 956]],
  ['withCampaigns', [701, 718, 722, 732, 736, 746, 747, 956]],
  ['withSameCampaigns', [722, 736]],
  ['withServices', [701, 718, 722, 732, 736, 746, 760]],
  ['withDebtPayment', [410, 701, 718, 722, 732, 800]],
  ['keptElsewhere', [952, 957]],
] as const)('%s are just these policy types', (kind, expected) => {
  // The expected lists must be in ascending order, as the gathered types are. Just the gathered
  // types are tried, so one outside every extCode and subExtCodes has to be among the numbers
  // written above.
  expect(policyTypes.filter((type) => isOneOf(kind, type))).toEqual(expected);
});

test('just these policy types are renewed in the app', () => {
  // A type that two products renewed would appear twice and fail. Sorting without a comparator
  // goes by text, which suits codes of three digits.
  const renewed = allProducts.flatMap(({ renewal }) => renewal?.policyTypes ?? []);
  expect(renewed.sort()).toEqual([410, 701, 718, 722, 732, 762, 800]);
});

test.each([
  [716, products.casco],
  ['762', products.tarvoCasco],
  [736, products.housing],
  ['415', products.traffic],
  [440, products.accident],
  [255, products.pet],
  [463, products.phone],
  [951, products.individualHealth],
  [999, undefined],
  ['', undefined],
])('policies of the type %s belong to their product', (type, product) => {
  expect(productOfType(type)).toBe(product);
});

test('everything that can be bought has a form to read', () => {
  for (const product of allProducts) {
    expect(informationFormOf(product)).toMatch(
      new RegExp(`^(${settings.sites.insurer}|${settings.sites.daskPool})/`),
    );
  }
});

test.each([
  [701, undefined, '/norvi-kasko-sigortasi'],
  [718, undefined, '/kasko-sigortasi'],
  [746, undefined, '/norvi-kasko-sigortasi'],
  [760, undefined, '/kasko-sigortasi'],
  [736, undefined, '/konut-sigortalari'],
  [800, undefined, '/tr/teminat-ve-kapsami'],
  [440, '1', '/ferdi-kaza-sigortasi'],
  [440, '2', '/nelvi-paket-ferdi-kaza-sigortasi'],
  [463, undefined, '/dravo'],
])('who buys %i, package %s, reads %s', (extCode, code, page) => {
  // The page begins with a slash, so '/kasko-sigortasi' is not met by an address that ends in
  // '/norvi-kasko-sigortasi'.
  expect(informationFormOf({ extCode, code })).toMatch(new RegExp(`[^-]${page}$`));
});
