/*
 * Checks how an insurer's list of covers becomes what a customer reads: a value looked up by code,
 * a list of named guarantees, and whether one needs an amount shown.
 */
import { getCoverValue, guaranteesOf, isIncluded } from './guarantees';

const cover = (extCode: string, value: string | number, name = '') => ({
  extCode,
  value,
  mainDescriptionExtCode: name,
});

test('a cover is found by its code, though that came as a number', () => {
  // JSON.parse gives untyped data, so a numeric code gets past the compiler just as it would from
  // the network.
  const answer = JSON.parse('[{ "extCode": 2001915, "value": 350000 }]');
  expect(getCoverValue(answer, '2001915')).toBe(350000);
  expect(getCoverValue(answer, '2001857')).toBe('');
});

test('covers have names that customers understand', () => {
  const covers = [cover('2001891', 1, 'DEP VE YAN'), cover('2001898', 1), cover('5', 1, 'Enkaz')];
  expect(guaranteesOf(covers).map(({ guarantee }) => guarantee)).toEqual([
    'Deprem ve Yanardağ',
    'Kötü Niyetli Hareketler',
    'Enkaz',
  ]);
});

test('a cover of which nothing is said is not listed', () => {
  expect(guaranteesOf(JSON.parse('[{ "extCode": 2001915 }]'))).toEqual([]);
});

test.each([
  [0, true],
  ['0', true],
  ['', true],
  ['2500', false],
  ['Sınırsız', false],
])('a cover of %j is included without an amount: %s', (value, expected) => {
  const [guarantee] = guaranteesOf([cover('5', value)]);
  // An empty list would make this undefined, which fails the expectation instead of throwing.
  expect(guarantee && isIncluded(guarantee)).toBe(expected);
});
