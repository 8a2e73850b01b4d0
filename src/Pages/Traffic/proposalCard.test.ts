/*
 * Checks how `proposalCard` turns a proposal into the texts of a card: its title, its covers and
 * its discounts.
 */
import type { ITrafficProposal } from '../../stores';
import { proposalCard } from './proposalCard';

const proposal: ITrafficProposal = {
  proposalNumber: '9',
  revisionNumber: '1',
  grossPremiumTl: 700.5,
  paymentCacheId: '',
  availableInstallments: [],
  covers: [],
};

// The plain title is used only when there are exactly three packages. With four, the two remaining
// titles run out and the last places stay empty.
test.each([
  [1, ['Ferdi Trafik Sigortası']],
  [2, ['Ferdi Trafik Sigortası', 'Ekstra Trafik Sigortası']],
  [3, ['Trafik Sigortası', 'Ferdi Trafik Sigortası', 'Ekstra Trafik Sigortası']],
  [4, ['Ferdi Trafik Sigortası', 'Ekstra Trafik Sigortası', '', '']],
])('the titles of %d packages', (count, titles) => {
  const cards = Array.from({ length: count }, (_, place) => proposalCard(proposal, place, count));
  expect(cards.map(({ title }) => title)).toEqual(titles);
});

test('covers tell their sums, and those without a code are left out', () => {
  // '9.9999999E7' is read as 99999999, the mark for no limit. '2.000.000' is not a number to
  // JavaScript and stays as it is, and so does the empty text, which would otherwise count as 0
  // and get a tick.
  const covers = ['0.0', '300000.0', '9.9999999E7', 'Limitsiz', '2.000.000', ''].map((extCode) => ({
    value: 'Yol Yardım',
    extCode,
    coverExtCode: '1',
  }));
  const hidden = { value: 'Vergi', extCode: '10.0', coverExtCode: null };
  const card = proposalCard({ ...proposal, covers: [hidden, ...covers] }, 0, 1);
  expect(card.covers.map(({ value }) => value)).toEqual([
    '✓',
    '300000 ₺',
    'Sınırsız',
    'Limitsiz',
    '2.000.000',
    '',
  ]);
});

const club = { affinityName: 'Mühendisler', affinityDiscount: 5 };

// The club's row needs both a name and a discount, and stands before the no-claims row.
test.each([
  [{ percentageOfSurcharge: -25 }, ['%25']],
  [{ percentageOfSurcharge: 0 }, ['-']],
  [{ ...club, affinityDiscount: undefined }, ['-']],
  [club, ['%5', '-']],
])('discounts of %j', (terms, values) => {
  const { discounts } = proposalCard({ ...proposal, ...terms }, 0, 1);
  expect(discounts.map(({ value }) => value)).toEqual(values);
});
