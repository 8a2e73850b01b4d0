/*
 * Checks the card and the package code at position 3, the last in the table.
 */
import { packageTypeAt, proposalCard } from './packages';

test('a package shows its limits in euros, and its price in both currencies', () => {
  // The covers try three codes. '30000' is shown as an amount and '0.0' as a tick, while '0' stays
  // an amount, so the two zeros must be told apart as text.
  const proposal = {
    proposalNumber: '1',
    revisionNumber: '1',
    grossPremium: 31.2,
    grossPremiumTl: 980.5,
    paymentCacheId: '',
    availableInstallments: [],
    covers: [
      { value: 'Tıbbi Tedavi', extCode: '30000' },
      { value: 'Tıbbi Nakil', extCode: '0.0' },
      { value: 'Bagaj Kaybı', extCode: '0' },
    ],
  };
  expect(proposalCard(proposal, 3)).toEqual({
    title: 'Yıllık-Sınırsız',
    covers: [
      { label: 'Tıbbi Tedavi', value: '30000 €' },
      { label: 'Tıbbi Nakil', value: '✓' },
      { label: 'Bagaj Kaybı', value: '0 €' },
    ],
    discounts: [],
    totalPrice: '980.5 ₺ (31.2 €)',
  });
  expect(packageTypeAt(3)).toBe('2000000');
});
