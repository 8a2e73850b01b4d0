/*
 * Turns a travel proposal into a card for the carousel. Proposals carry no package name here, so
 * title and code are looked up by position, which holds only while they arrive in the order of the
 * table.
 */
import type { ICarouselPackage } from '../../Purchase/ProposalCarousel';
import { amountOfCover, type IPackageCover } from '../../Purchase/ProposalCarousel/packages';
import type { IExtCodeRef, ITravelProposal } from '../../stores';

/** In the order in which the insurer offers them. The code is what one of them is priced by. */
const packages = [
  { title: 'Kısa Süreli', code: null },
  { title: 'Yıllık-42 gün', code: '2000002' },
  { title: 'Yıllık-100 gün', code: '2000001' },
  { title: 'Yıllık-Sınırsız', code: '2000000' },
];

/**
 * A position outside the table gives an empty title.
 */
export const titleAt = (position: number) => packages[position]?.title ?? '';
/**
 * Null stands for the first package, and also for a position outside the table.
 */
export const packageTypeAt = (position: number) => packages[position]?.code ?? null;

export const proposalCard = (proposal: ITravelProposal, position: number): ICarouselPackage => ({
  title: titleAt(position),
  covers: mapCoversForProposalCard(proposal.covers),
  discounts: [],
  totalPrice: priceOf(proposal),
});

/**
 * Only a missing euro price is left out, so a price of 0 would still be shown. With 980.5 and 31.2
 * the text is '980.5 ₺ (31.2 €)', without the second '980.5 ₺'.
 */
const priceOf = ({ grossPremiumTl, grossPremium }: ITravelProposal) =>
  grossPremium === undefined ? `${grossPremiumTl} ₺` : `${grossPremiumTl} ₺ (${grossPremium} €)`;

const mapCoversForProposalCard = (covers: IExtCodeRef[]): IPackageCover[] =>
  covers.map(({ value, extCode }) => ({ label: value, value: amountOfCover(extCode, '€') }));
