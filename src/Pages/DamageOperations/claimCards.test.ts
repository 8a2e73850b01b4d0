/*
 * Checks how claims become open and closed cards: the split by status, the order, and title, date
 * and time as shown.
 */
import { claimCards } from './claimCards';

const claim = (claimNumber: string, lossDate: string, claimStatus = 'AÇIK') => ({
  claimNumber,
  lossDate,
  claimStatus,
  policyType: 'Kasko',
});

test('the latest damage comes first; whatever is not open is closed', () => {
  // '3' and '4' share a moment but not a list, as only the exact 'AÇIK' counts as open. '5' has a
  // date that cannot be read: it comes after '4', keeps its text as the date and gets no time.
  const { open, closed } = claimCards([
    claim('1', '2024-01-15 10:00:00'),
    claim('2', '2023-03-03 10:00:00'),
    claim('3', '2024-02-01 10:00:00'),
    claim('4', '2024-02-01 10:00:00', 'Açık'),
    claim('5', 'Mart 2024', ''),
  ]);
  expect(open.map(({ fileNumber }) => fileNumber)).toEqual(['3', '1', '2']);
  expect(closed).toEqual([
    expect.objectContaining({ fileNumber: '4', progress: 'Kapatıldı' }),
    // One engine takes this for the first of March.
    expect.objectContaining({ fileNumber: '5', date: 'Mart 2024', time: '' }),
  ]);
});

test.each([
  ['Konut Sigortası (732)', 'KONUT SIGORTASI'],
  [' Kasko ', ' KASKO '],
])('the policy type "%s" is read as "%s"', (policyType, title) => {
  const { open } = claimCards([{ ...claim('1', '2024-03-05 14:30:00'), policyType }]);
  expect(open).toEqual([
    expect.objectContaining({ title, date: '05/03/2024', time: '14:30', progress: 'İncelemede' }),
  ]);
});
