import { claimCards } from './claimCards';

const claim = (claimNumber: string, lossDate: string, claimStatus = 'AÇIK') => ({
  claimNumber,
  lossDate,
  claimStatus,
  policyType: 'Kasko',
});

test('the latest damage comes first; whatever is not open is closed', () => {
  const { open, closed, isWhole } = claimCards([
    claim('1', '15-01-2024 10:00:00'),
    claim('2', '03-03-2023 10:00:00'),
    claim('3', '01-02-2024 10:00:00'),
    claim('4', '01-02-2024 10:00:00', 'Açık'),
    { ...claim('5', ''), lossDate: undefined },
  ]);
  expect(open.map(({ fileNumber }) => fileNumber)).toEqual(['3', '1', '2']);
  expect(closed).toEqual([expect.objectContaining({ fileNumber: '4', progress: 'Kapatıldı' })]);
  expect(isWhole).toBe(false);
});

test.each([
  ['Konut Sigortası (732)', 'KONUT SIGORTASI'],
  [' Kasko ', ' KASKO '],
])('the policy type "%s" is read as "%s"', (policyType, title) => {
  const { open } = claimCards([{ ...claim('1', '05-03-2024 14:30:00'), policyType }]);
  expect(open).toEqual([
    expect.objectContaining({ title, date: '05/03/2024', time: '14:30', progress: 'İncelemede' }),
  ]);
});
