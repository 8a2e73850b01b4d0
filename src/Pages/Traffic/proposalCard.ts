import type { ICarouselPackage } from '../../Purchase/ProposalCarousel';
import { INCLUDED, type IPackageCover } from '../../Purchase/ProposalCarousel/packages';
import type { ITrafficProposal, IVehicleCover } from '../../stores';

const titles = ['Trafik Sigortası', 'Ferdi Trafik Sigortası', 'Ekstra Trafik Sigortası'];

/** Packages are known by their place among the prices. Only three of them begin with the plain one. */
const titleAt = (position: number, count: number) =>
  (count === 3 ? titles : titles.slice(1))[position] ?? '';

/** One of so many proposals, the cheapest of which comes first, as a card shows it. */
export const proposalCard = (
  proposal: ITrafficProposal,
  position: number,
  count: number,
): ICarouselPackage => ({
  title: titleAt(position, count),
  covers: mapCoversForProposalCard(proposal.covers),
  discounts: discountsOf(proposal),
  totalPrice: `${proposal.grossPremiumTl} ₺`,
});

/** Stands for a cover without a limit. */
const UNLIMITED = 99_999_999;

const mapCoversForProposalCard = (covers: IVehicleCover[]): IPackageCover[] =>
  covers
    .filter(({ coverExtCode }) => coverExtCode !== null)
    .map(({ value, extCode }) => ({ label: value, value: coverValue(extCode) }));

function coverValue(text: string) {
  const amount = Number(text);
  // Some come as a word, or with their thousands set apart.
  if (!text || Number.isNaN(amount)) return text;
  if (amount === 0) return INCLUDED;
  return amount === UNLIMITED ? 'Sınırsız' : `${amount} ₺`;
}

function discountsOf({ affinityName, affinityDiscount, percentageOfSurcharge }: ITrafficProposal) {
  const noClaims = percentageOfSurcharge ? `%${Math.abs(percentageOfSurcharge)}` : '-';
  return [
    ...(affinityName && affinityDiscount
      ? [{ label: `${affinityName} İndirimi`, value: `%${affinityDiscount}` }]
      : []),
    { label: 'Hasarsızlık İndirimi', value: noClaims },
  ];
}
