/*
 * Checks how a policy's type code and group lead to a product, a category and the kind used in
 * links, against the real catalogue data.
 */
import { categoryOfGroup, countsAsProduct, findProduct, kindOfPolicy } from './catalogue';

test.each([
  ['701', 'KASKO', 'Araç'],
  ['762', 'TARVO KASKO', 'Araç'],
  ['415', 'TRAFİK', 'Araç'],
  ['736', 'Konut', 'Konut'],
  ['440', 'FERDİ KAZA', 'Diğer'],
  [255, 'Lumvo', 'Lumvo'],
  ['463', undefined, undefined],
  ['', undefined, undefined],
])('a policy of type %s is a %s of %s', (policyTypeCode, productName, categoryName) => {
  // Codes come as text or as a number. 440 belongs to three products, and the first, FERDİ KAZA,
  // is found.
  const found = findProduct(policyTypeCode);

  expect(found?.product.name).toBe(productName);
  expect(found?.category.name).toBe(categoryName);
});

test('a policy counts as a product by its own code and by each code that the product covers', () => {
  const casco = { extCode: 701, subExtCodes: [420, 718] };

  // '762' has a product of its own, and '70' shows that a code must match whole.
  expect(['701', '718', '762', '70'].filter((code) => countsAsProduct(casco, code))).toEqual([
    '701',
    '718',
  ]);
});

// 415 has a product but no kind, and 701 is casco only within VEHICLE.
test.each([
  ['VEHICLE', '762', 'casco'],
  ['VEHICLE', '410', 'traffic'],
  ['VEHICLE', '415', undefined],
  ['RESIDENCE', '727', 'housing'],
  ['RESIDENCE', '800', 'dask'],
  ['OTHER', '701', undefined],
])('the kind of a %s policy of type %s is %s', (policyGroup, policyTypeCode, kind) => {
  expect(kindOfPolicy(policyGroup, policyTypeCode)).toBe(kind);
});

test('a group that the catalogue does not sell has no category', () => {
  expect(categoryOfGroup('PET')?.name).toBe('Lumvo');
  expect(categoryOfGroup('MOBILE_PHONE')).toBeUndefined();
});
