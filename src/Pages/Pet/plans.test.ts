/*
 * Checks how planCard turns a pet plan into a carousel card: the text of the amounts, the row
 * added to the three-cover plan, the discount labels and the details that hang on the position.
 * The cases build small plans and call planCard directly, so no screen is rendered.
 */
import { planCard } from './plans';

const plan = (covers: [string, string][], gift = false, sorvaCardDiscount = false) => ({
  covers: covers.map(([value, extCode]) => ({ value, extCode })),
  grossPremiumTl: 1490.5,
  gift,
  sorvaCardDiscount,
  paymentTermVoRefCode: '',
});

// Only a ".0" right before the currency sign goes: '2500.0' reads '2500 ₺', while '1000.05' keeps
// the ".0" inside it.
test.each([
  ['0.0', '✓'],
  ['500', '500 ₺'],
  ['2500.0', '2500 ₺'],
  ['2500.50', '2500.50 ₺'],
  ['1000.05', '1000.05 ₺'],
])('a cover of %s reads "%s"', (amount, text) => {
  expect(planCard(plan([['Tedavi', amount]]), 0).covers).toEqual([
    { label: 'Tedavi', value: text },
  ]);
});

const lostPet: [string, string] = ['Kayıp İlanı ve Ödül', '500.0'];
const other: [string, string] = ['Tedavi', '1.0'];

test.each([
  ['the basic covers', [other, other, lostPet], true],
  ['a further cover', [other, other, lostPet, other], false],
  ['the basic covers in another order', [other, lostPet, other], false],
  ['fewer covers', [other, lostPet], false],
])('a plan with %s says whether it lacks the others', (_, covers, isBasic) => {
  const labels = planCard(plan(covers), 0).covers.map(({ label }) => label);
  expect(labels.includes('Sorva Plus Teminatı')).toBe(isBasic);
});

// The first row sets both flags and still expects one label, because a gift hides the card
// discount.
test.each([
  [true, true, ['Ücretsiz']],
  [false, true, ['Sorva Kart Sahiplerine (Uygulanan) İndirim']],
  [false, false, []],
])('a plan that is a gift (%j) and discounted (%j) names %j', (gift, isDiscounted, labels) => {
  const { discounts } = planCard(plan([], gift, isDiscounted), 0);
  expect(discounts.map(({ label }) => label)).toEqual(labels);
});

test('the second plan alone holds more than its covers tell', () => {
  const extras = [0, 1, 2].map((position) => planCard(plan([]), position).extraDetails?.length);
  expect(extras).toEqual([undefined, 2, undefined]);
});
