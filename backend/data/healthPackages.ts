/*
 * Turns a health request into one stored proposal for each matching package. For each, offerHealth
 * withdraws what the owner had under the same package name, adds the chosen covers, prices them
 * with premiumOf and stores the result through offer. The answer joins that record with the list
 * of covers.
 */
import type { ICountyAgency } from '../../src/services/agency.ts';
import type { IHealthProposal, IHealthRequest } from '../../src/stores/useHealth.ts';
import type { Customer } from './customers.ts';
import { networks } from './institutions.ts';
import { type Cover, offer, offered, proposalsOf, unlimited, withdraw } from './proposals.ts';
import { inCents } from './waysToPay.ts';

/**
 * An amount of 0 means no limit: the proposal stores unlimited for it, and the answer shows 0.0.
 */
const inHospital: Cover[] = [
  ['3000201', 'Yatarak Tedavi', 0],
  ['3000204', 'Yoğun Bakım', 0],
  ['3000205', 'Suni Uzuv', 60_000],
];
const outside: Cover[] = [
  ['3000202', 'Ayakta Tedavi', 15_000],
  ['3000203', 'Check-up', 0],
];

/** In the order in which they are offered. */
const packages = [
  {
    type: '2000004',
    name: 'Tamamlayıcı Sağlık (Yatışlı)',
    premium: 12_480.5,
    covers: inHospital,
  },
  {
    type: '2000005',
    name: 'Tamamlayıcı Sağlık (Yatışlı + Yatışsız)',
    premium: 19_960,
    covers: [...inHospital, ...outside],
  },
];

export const packageTypes = packages.map(({ type }) => type);

const birth: Cover = ['3000206', 'Doğum', 45_000];
const ivf: Cover = ['3000207', 'Tüp Bebek', 30_000];
/**
 * Added after the network factor, so the smaller network doesn't lower it: 12,480.5 × 0.8 + 6,750
 * = 16,734.4.
 */
const BIRTH_PREMIUM = 6_750;
const IVF_PREMIUM = 4_200;

/** The smaller network is cheaper. */
const premiumOf = (basic: number, request: IHealthRequest) =>
  inCents(
    basic * (request.networkCode === networks[0] ? 1 : 0.8) +
      (request.birthCoverageAdded ? BIRTH_PREMIUM : 0) +
      (request.ivfCoverageAdded ? IVF_PREMIUM : 0),
  );

/** All packages, or the one that the request names. They replace what was offered under their names. */
export function offerHealth(
  owner: Customer,
  request: IHealthRequest,
  agency: ICountyAgency,
): IHealthProposal[] {
  const { networkCode, packageTypeVORef } = request;
  return packages
    .filter(({ type }) => !packageTypeVORef || type === packageTypeVORef)
    .map(({ type, name, premium, covers: basic }) => {
      const packageName = `956/${type}`;
      // Has to come before offer, or the new proposal, which bears the same name, would be
      // withdrawn too.
      proposalsOf(owner)
        .filter((proposal) => proposal.packageName === packageName)
        .forEach(withdraw);

      // A new array, so that the lists shared by later requests don't grow.
      const covers: Cover[] = [
        ...basic,
        ...(request.birthCoverageAdded ? [birth] : []),
        ...(request.ivfCoverageAdded ? [ivf] : []),
      ];
      const { record } = offer(owner, {
        product: '956',
        premium: premiumOf(premium, request),
        covers: covers.map(([code, cover, amount]) => [code, cover, amount || unlimited]),
        packageName,
        refType: [
          { extCode: networkCode, value: networkCode },
          { extCode: type, value: name },
        ],
        agency,
      });
      // offered is spread last, so its fields win over packageName and covers if it has fields of
      // those names.
      return {
        packageName: name,
        covers: covers.map(([, value, amount]) => ({
          value,
          extCode: amount === 0 ? '0.0' : String(amount),
        })),
        ...offered(record),
      };
    });
}
