/*
 * Checks the lookup of a cover's value by its code, the names shown to customers, and which covers
 * count as included without an amount.
 */
import { getCoverValue, guaranteesOf, isIncluded } from './homeCovers';

const cover = (extCode: string, value: string, name = '') => ({
  extCode,
  value,
  mainDescriptionExtCode: name,
});

test('a cover is found by its code', () => {
  const covers = [cover('2001915', '350000')];
  expect(getCoverValue(covers, '2001915')).toBe('350000');
  expect(getCoverValue(covers, '2001857')).toBe('');
});

test('covers have names that customers understand', () => {
  const covers = [
    cover('2001891', '1', 'DEP VE YAN'),
    cover('2001898', '1'),
    cover('5', '1', 'Enkaz'),
  ];
  // Three ways to a name: the app's own replaces the insurer's, fills in for a blank one, or gives
  // way to it for code '5'.
  expect(guaranteesOf(covers).map(({ guarantee }) => guarantee)).toEqual([
    'Deprem ve Yanardağ',
    'Kötü Niyetli Hareketler',
    'Enkaz',
  ]);
});

test.each([
  ['0', true],
  ['2500', false],
  ['Sınırsız', false],
])('a cover of %j is included without an amount: %s', (value, expected) => {
  // Number('Sınırsız') is NaN, which is not 0, so such a text stays visible as the price.
  const [guarantee] = guaranteesOf([cover('5', value)]);
  expect(guarantee && isIncluded(guarantee)).toBe(expected);
});
