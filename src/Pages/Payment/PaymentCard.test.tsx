/*
 * Checks that the card shows a proposal number except for a debt, and that hasCommas groups the
 * thousands of both prices.
 */
import { render, screen } from '@testing-library/react-native';
import { PaymentCard } from './PaymentCard';

test.each([
  ['buy', 1],
  ['debt', 0],
] as const)('who pays a "%s" sees the numbers of %i proposals', async (type, count) => {
  const summary = { title: 'Poliçe', number: '84213377', price: '1500', type };
  await render(<PaymentCard summary={summary} packageLine="Dar" />);
  // queryAllByText gives an empty list where nothing matches, so one assertion serves both the
  // count 1 and the count 0.
  expect(screen.queryAllByText('Teklif No: 84213377')).toHaveLength(count);
});

test('the prices of some products have commas, also beside a discount', async () => {
  const summary = { title: 'Poliçe', price: '1234.5', type: 'buy' } as const;
  await render(<PaymentCard summary={summary} packageLine="Dar" priceBefore="2000" hasCommas />);
  expect(screen.getByText('1,234.5 ₺')).toBeOnTheScreen();
  expect(screen.getByText('2,000 ₺')).toBeOnTheScreen();
});
