/*
 * Checks how the price on the payment screen follows the chosen instalments, the card, a discount
 * and a new answer from the insurer. Most tests start from one shared price and hand the result of
 * one function to the next, so they count on each function leaving the price it is given as it
 * was. Totals are compared as the strings the customer sees, mostly together with the number of
 * instalments and the price struck through.
 */
import type { IPaymentRouteParams, Pricing } from '../../navigation/routes/payment';
import { handOver } from '../../Purchase/handOver';
import type { IPaymentUpdate } from '../../services/payment';
import type { IInstallmentOption } from '../../stores';
import { noArea } from '../../stores/areas';
import { daskRequest } from '../../testing/homes';
import { openBill } from './bill';
import {
  isFree,
  isOutdated,
  isPayable,
  openingPrice,
  type Price,
  repriced,
  withCard,
  withOption,
  withProposal,
} from './price';

/**
 * The total of a way to pay travels as text in its mainDescriptionExtCode. The text 'null' stands
 * for a total that is not told.
 */
const way = (detailValue: string, mainDescriptionExtCode: string): IInstallmentOption => ({
  detailValue,
  value: `${detailValue} Taksit`,
  extCode: `code ${detailValue}`,
  mainDescriptionExtCode,
});

const single = way('1', '1000.0');
const six = way('6', '1100.5');
const nine = way('9', '1200');

describe('what the customer finds', () => {
  const asked = { title: '', price: '777', type: 'buy' } as const;
  const proposal = { proposalNumber: 'P1', grossPremiumTl: 777, paymentCacheId: 'K1' };
  const dask: Pricing = { by: 'dask', request: daskRequest };

  // Each row ends with the pairs of instalments and total that the customer can choose. Ways
  // without a total take the 777 he was asked for, earthquake insurance takes it even where a way
  // tells 5, and an empty list becomes a single payment.
  test.each<[string, IInstallmentOption[], Partial<IPaymentRouteParams>, [string, string][]]>([
    [
      'a proposal',
      [single, six],
      {},
      [
        ['1', '1000.0'],
        ['6', '1100.5'],
      ],
    ],
    [
      'ways that do not tell their total',
      [way('1', 'null'), way('6', 'null')],
      {},
      [
        ['1', '777'],
        ['6', '777'],
      ],
    ],
    [
      'an earthquake insurance',
      [way('1', '5'), way('3', '5')],
      { pricing: dask },
      [
        ['1', '777'],
        ['3', '777'],
      ],
    ],
    ['nothing to choose from', [], {}, [['1', '777']]],
  ])('for %s', (_, availableInstallments, change, expected) => {
    const payment = handOver(noArea, '', { ...proposal, availableInstallments });
    // The summary is put in last, so no row can change the 777. It is the opening total even where
    // the first way says 1000.0.
    const { total, options } = openingPrice(
      openBill(noArea, { ...payment, ...change, summary: asked }),
    );
    expect(total).toBe('777');
    expect(
      options.map(({ detailValue, mainDescriptionExtCode }) => [
        detailValue,
        mainDescriptionExtCode,
      ]),
    ).toEqual(expected);
  });
});

const premium = (grossPremiumTL: number) => ({ grossPremiumTL });

/**
 * No premium is known here yet, and the lists with and without discount are the same. Tests
 * override just the field they are about.
 */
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
  expect(seen(withOption(price, six))).toEqual(['6', '1100.5', undefined]);
  expect(seen(withOption(price, way('3', 'null')))).toEqual(['3', '1000', undefined]);

  const discounted = { ...price, options: [way('1', '900'), way('6', '950')], before: '1000' };
  // The struck price belongs to the same number of instalments: six cost 1100.5 without the
  // discount, so that replaces the 1000 that was there before.
  expect(seen(withOption(discounted, way('6', '950')))).toEqual(['6', '950', '1100.5']);
});

test('a card without a contract pays at once, and the next one may choose again', () => {
  // Nine instalments were chosen, but this card falls back to the single payment of 1000. Choosing
  // nine again is not payable until a card with a contract takes its place.
  const atOnce = withCard(withOption(price, nine), false);
  expect(seen(atOnce)).toEqual(['1', '1000', undefined]);
  expect(isPayable(withOption(atOnce, nine))).toBe(false);
  expect(isPayable(withOption(withCard(atOnce, true), nine))).toBe(true);
});

test('a card that allows none of the ways to pay cannot pay', () => {
  // Nine instalments are the only way on offer, so there is no single payment to fall back to,
  // although the list without discount still has one.
  const agreed = { ...price, option: nine, options: [nine] };
  expect(isPayable(withCard(agreed, false))).toBe(false);
  expect(isPayable(withCard(withCard(agreed, false), true))).toBe(true);
});

// Six instalments are chosen before each answer. If the answer still has them, they stay; if not,
// its first way counts, here three for 820. Where a total is missing or empty, or no ways come at
// all, the 790 given beside them is the price.
test.each<[string, IInstallmentOption[] | undefined, string, string]>([
  ['the chosen instalments', [way('1', '800'), way('6', '850.0')], '6', '850'],
  ['their place alone', [way('3', '820'), way('9', '870')], '3', '820'],
  ['them without a total', [way('1', '800'), way('6', 'null')], '6', '790'],
  ['an empty total', [way('6', '')], '6', '790'],
  ['no ways to pay', undefined, '6', '790'],
])('an answer with %s', (_, ways, count, total) => {
  expect(seen(repriced(withOption(price, six), 790, ways))).toEqual([count, total, undefined]);
});

test('after a discount, too, a card without a contract pays at once', () => {
  // The card comes first and the discount after it, so the limit to a single payment has to
  // outlast the new pricing. Once a contract allows it, six instalments cost the new 850.
  const discounted = repriced(withCard(price, false), 800, [way('1', '800'), way('6', '850')]);
  expect(seen(discounted)).toEqual(['1', '800', undefined]);
  expect(seen(withOption(withCard(discounted, true), way('6', '850')))).toEqual([
    '6',
    '850',
    undefined,
  ]);
});

test('nothing is free but what costs nothing', () => {
  const free = (total: string) => isFree(withOption(price, way('1', total)));
  // An empty total is unknown, not zero, although Number('') would give 0.
  expect(['0.0', '0.00', '0.01', '', 'null'].map(free)).toEqual([true, true, false, false, false]);
});

const answer: IPaymentUpdate = {
  proposalNumber: 'P1',
  revisionNumber: '2',
  paymentCacheId: 'K2',
  grossPremiumTL: 1000,
  availableInstallments: [],
};

// The total of the chosen instalments decides first, compared as a number: 1000.0 equals 1000, and
// a premium of 5 beside it is ignored. If other ways come without the chosen one, that is news
// even at the same total. Only where no total is told does the premium decide.
test.each<[string, Partial<IPaymentUpdate>, Partial<Price>, boolean]>([
  ['the same total', { availableInstallments: [way('1', '1000.0')], grossPremiumTL: 5 }, {}, false],
  ['another total', { availableInstallments: [way('1', '1000.01')] }, {}, true],
  ['other instalments only', { availableInstallments: [way('3', '1000')] }, {}, true],
  ['no total', { availableInstallments: [way('1', 'null')] }, {}, false],
  ['no total and another premium', { availableInstallments: [way('1', 'null')] }, premium(9), true],
  ['the premium that was handed over', {}, {}, false],
  ['another premium than that', { grossPremiumTL: 1001 }, {}, true],
  ['the premium of the last pricing', { grossPremiumTL: 1001 }, premium(1001), false],
  ['another premium than the last', {}, premium(1001), true],
])('%s next to the 1,000 on the screen', (_, answered, known, isNews) => {
  const shown = { ...price, total: '1000', ...known };
  // The last argument is the price that was handed over. It is compared with the premium only
  // until a pricing has left its own: with 1001 known, an answer of 1001 is no news, but 1000 is.
  expect(isOutdated(shown, { ...answer, ...answered }, '1000')).toBe(isNews);
});

test('where only the premium is known, the points come off it', () => {
  const known = { ...withOption(price, six), points: '100.10' };
  // No ways to pay come with this answer, so the total is 1200.3 less 100.10 in points, which is
  // 1100.2.
  const next = withProposal(known, { ...answer, grossPremiumTL: 1200.3 });
  expect(seen(next)).toEqual(['6', '1100.2', undefined]);
  // The other ways take the new total as well; the single payment no longer costs its old 1000.
  expect(seen(withOption(next, next.options[0] ?? six))).toEqual(['1', '1100.2', undefined]);
  // A premium of 100 is less than the points, and the difference counts as free, not as a price
  // below zero.
  expect(isFree(withProposal(known, { ...answer, grossPremiumTL: 100 }))).toBe(true);
});
