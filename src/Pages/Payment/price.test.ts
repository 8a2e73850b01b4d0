import type { IInstallmentOption } from '../../stores';
import { choose, isFree, isOutdated, isPayable, type Price, repriced, withCard } from './price';

const way = (detailValue: string, mainDescriptionExtCode: string): IInstallmentOption => ({
  detailValue,
  value: `${detailValue} Taksit`,
  extCode: `code ${detailValue}`,
  mainDescriptionExtCode,
});

const single = way('1', '1000.0');
const six = way('6', '1100.5');
const nine = way('9', '1200');

const price: Price = {
  total: '1000',
  option: single,
  options: [single, six, nine],
  withoutDiscount: [single, six, nine],
  isSinglePayment: false,
  revisionNumber: '1',
  points: 0,
  discount: 'none',
};

/** What the customer sees: the instalments, the price and the one that is struck through. */
const seen = ({ option, total, before }: Price) => [option.detailValue, total, before];

test('the price is that of the chosen instalments, before a discount and after', () => {
  expect(seen(choose(price, six))).toEqual(['6', '1100.5', undefined]);
  expect(seen(choose(price, way('3', 'null')))).toEqual(['3', '1000', undefined]);

  const discounted = { ...price, options: [way('1', '900'), way('6', '950')], before: '1000' };
  expect(seen(choose(discounted, way('6', '950')))).toEqual(['6', '950', '1100.5']);
});

test('a card without a contract pays at once, and the next one may choose again', () => {
  const atOnce = withCard(choose(price, nine), false);
  expect(seen(atOnce)).toEqual(['1', '1000', undefined]);
  expect(isPayable(choose(atOnce, nine))).toBe(false);
  expect(isPayable(choose(withCard(atOnce, true), nine))).toBe(true);
});

test('a card that allows none of the ways to pay cannot pay', () => {
  const agreed = { ...price, option: nine, options: [nine] };
  expect(isPayable(withCard(agreed, false))).toBe(false);
  expect(isPayable(withCard(withCard(agreed, false), true))).toBe(true);
});

test.each<[string, IInstallmentOption[] | undefined, string, string]>([
  ['the chosen instalments', [way('1', '800'), way('6', '850.0')], '6', '850'],
  ['their place alone', [way('3', '820'), way('9', '870')], '3', '820'],
  ['them without a total', [way('1', '800'), way('6', 'null')], '6', '790'],
  ['an empty total', [way('6', '')], '6', '790'],
  ['no ways to pay', undefined, '1', '790'],
])('an answer with %s', (_, availableInstallments, count, total) => {
  const answer = { availableInstallments, grossPremiumTL: 790 };
  expect(seen(repriced(choose(price, six), answer))).toEqual([count, total, undefined]);
});

test('after a discount, too, a card without a contract pays at once', () => {
  const answer = { availableInstallments: [way('1', '800'), way('6', '850')], grossPremiumTL: 800 };
  const discounted = repriced(withCard(price, false), answer);
  expect(seen(discounted)).toEqual(['1', '800', undefined]);
  expect(seen(choose(withCard(discounted, true), way('6', '850')))).toEqual([
    '6',
    '850',
    undefined,
  ]);
});

test('nothing is free but what costs nothing', () => {
  const free = (total: string) => isFree(choose(price, way('1', total)));
  expect(['0.0', '0.00', '0.01', '', 'null'].map(free)).toEqual([true, true, false, false, false]);
});

test.each([
  ['the same total', [way('1', '1000.0')], false],
  ['another total', [way('1', '1000.01')], true],
  ['no total', [way('1', 'null')], false],
  ['other instalments only', [way('3', '1000')], true],
  ['no ways to pay', [], false],
])('an answer with %s next to the 1,000 on the screen', (_, availableInstallments, isNews) => {
  const shown = { ...price, total: '1,000' };
  expect(isOutdated(shown, { availableInstallments, grossPremiumTL: 5 })).toBe(isNews);
});
