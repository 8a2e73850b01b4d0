/*
 * Turns a proposal into the texts of a carousel card. The title depends on the policy type, covers
 * become rows, and a discount without a rate is dropped before its percentage is written, so that
 * a rate of 10 reads "%10" and a rate of 0 is not shown.
 */
import type { ICarouselPackage } from '../../Purchase/ProposalCarousel';
import { cascoKinds, products } from '../../products';
import type { ICascoProposal } from '../../stores';

/** A proposal as a card shows it. */
export const proposalCard = (proposal: ICascoProposal): ICarouselPackage => ({
  title: titleOf(proposal),
  covers: proposal.covers.map(({ value, extCode, coverExtCode }) => ({
    label: value,
    value: coverValue(extCode),
    coverExtCode,
  })),
  discounts: [
    { label: proposal.affinityName ?? '', rate: proposal.affinityDiscount },
    { label: 'Hasarsızlık indirimi', rate: proposal.discountRate },
    { label: 'Hasarsızlık indirimi', rate: proposal.percentageOfSurcharge },
  ]
    .filter(({ rate }) => rate)
    .map(({ label, rate }) => ({ label, value: `%${rate}`, icon: 'Gift' })),
  totalPrice: `${proposal.grossPremiumTl} ₺`,
});

/**
 * A policy type that is not listed gives an empty title, not an error.
 */
function titleOf({ policyTypeCode, packageName, cascoProductName }: ICascoProposal) {
  switch (policyTypeCode) {
    case cascoKinds.standard:
      return joined(packageName, cascoProductName);
    case cascoKinds.norvi:
      return joined('Norvi', packageName, 'Kasko');
    case cascoKinds.partner:
      return 'Dornel Kasko';
    // A switch compares strictly, so the product code is made a string like the policy type.
    case String(products.tarvoCasco.extCode):
      return 'Tarvo Kasko';
    default:
      return '';
  }
}

/** Without what the insurer has left out. */
const joined = (...words: (string | undefined)[]) => words.filter(Boolean).join(' ');

/**
 * The flags are compared as whole texts, so "10" stays an amount.
 */
function coverValue(amount: string) {
  if (amount === '1') return '✓';
  if (amount === '0') return 'x';
  return amount.includes('999') ? 'Sınırsız' : amount;
}
