/*
 * Turns an existing policy into a renewal proposal and reshapes the stored record into what the
 * app's casco store holds. Older proposals for the same policy are withdrawn first, so one renewal
 * per policy stays open.
 */
import type { ICascoProposal } from '../../src/stores/useTempCascoStore.ts';
import type { Policy } from './policies.ts';
import { type Cover, offer, proposalsOf, withdraw } from './proposals.ts';

/**
 * Each entry is cover code, name and amount; the answer below sends the amount as text, so 15
 * becomes '15'.
 */
const covers: Cover[] = [
  ['1000571', 'İkame Araç', 15],
  ['1000110', 'Yol Yardım', 1],
  ['1000559', 'Mini Onarım', 1],
  ['1000529', 'Koltuk Ferdi Kaza', 100_000],
];

/** Offers another year of a usage-based casco. A new offer replaces the one before. */
export function offerCascoRenewal({ owner, record: policy }: Policy): ICascoProposal {
  // Must run before the new offer, which carries the same policy number and would otherwise be
  // withdrawn too.
  proposalsOf(owner)
    .filter(({ record }) => record.policyNumber === policy.policyNumber)
    .forEach(withdraw);

  // The premium rises by 32 percent and is rounded to a whole number: 10,000 becomes 13,200. The
  // new term starts on the day the old one ends, which leaves no gap.
  const { record } = offer(owner, {
    product: '762',
    premium: Math.round(policy.amount * 1.32),
    covers,
    policyStartDate: policy.endDate,
    proposalType: 'RENEWAL',
    policyNumber: policy.policyNumber,
    licencePlateInfo: {
      plateCityCode: policy.assets.licencePlateCityCode ?? '',
      plateNumber: policy.assets.licencePlate ?? '',
    },
  });
  return {
    proposalNumber: record.proposalNumber,
    revisionNumber: String(record.revisionNumber),
    grossPremiumTl: record.grossPremium,
    paymentCacheId: record.paymentCacheId,
    availableInstallments: record.availableInstallments,
    packageType: '5',
    packageName: 'Tarvo',
    cascoProductName: record.policyName,
    policyTypeCode: record.policyType.extCode,
    covers: covers.map(([coverExtCode, value, amount]) => ({
      value,
      extCode: String(amount),
      coverExtCode,
    })),
  };
}
