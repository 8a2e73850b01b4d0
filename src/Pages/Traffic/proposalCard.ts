import type { ICarouselPackage } from '../../Purchase/ProposalCarousel';
import type { IPackageCover } from '../../Purchase/ProposalCarousel/packages';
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
  covers: mapCoversForProposalCard(proposal.covers ?? []),
  discounts: discountsOf(proposal),
  totalPrice: `${proposal.grossPremiumTl} ₺`,
});

/** How the pricing service writes that a cover has no limit. */
const UNLIMITED = '9.9999999E7';
/** The cover is included, without a sum of its own. */
const INCLUDED = '0.0';

const mapCoversForProposalCard = (covers: IVehicleCover[]): IPackageCover[] =>
  covers
    .filter(({ coverExtCode }) => coverExtCode !== null)
    .map(({ value, extCode }) => ({ label: value, value: coverValue(extCode) }));

function coverValue(amount: string | null) {
  if (!amount || amount === INCLUDED) return amount;
  return amount === UNLIMITED ? 'Sınırsız' : `${Number(amount)} ₺`;
}

function discountsOf({ affinityName, affinityDiscount, percentageOfSurcharge }: ITrafficProposal) {
  const noClaims = Number(percentageOfSurcharge)
    ? `%${String(percentageOfSurcharge).replace('-', '')}`
    : '-';
  return [
    ...(affinityName && affinityDiscount
      ? [{ label: `${affinityName} İndirimi`, value: `%${affinityDiscount}` }]
      : []),
    { label: 'Hasarsızlık İndirimi', value: noClaims },
  ];
}
