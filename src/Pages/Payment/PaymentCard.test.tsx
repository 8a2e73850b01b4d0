import { render, screen } from '@testing-library/react-native';
import { PaymentCard } from './PaymentCard';

test.each([
  ['buy', 1],
  ['debt', 0],
] as const)('who pays a "%s" sees the numbers of %i proposals', async (type, count) => {
  const summary = { title: 'Poliçe', number: '84213377', price: '1500', type };
  await render(<PaymentCard summary={summary} packageLine="Dar" />);
  expect(screen.queryAllByText('Teklif No: 84213377')).toHaveLength(count);
});
