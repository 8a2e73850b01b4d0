/*
 * Offers travel insurance in up to four packages, one for a single journey and three for a year.
 * For each package the covers are gathered first, the premium in euros is worked out from them,
 * and the offer is then recorded in lira. The app gets the euro amounts back beside a way to pay
 * that comes from the recorded offer.
 */
import type { ICountyAgency } from '../../src/services/agency.ts';
import type { ICreateTravelProposalsRequest } from '../../src/services/travel.ts';
import type { ITravelProposal } from '../../src/stores/useTempTravelStore.ts';
import { zones } from './countries.ts';
import type { Customer } from './customers.ts';
import { read } from './dates.ts';
import { type Cover, offer, offered, proposalsOf, withdraw } from './proposals.ts';
import { inCents, wayToPay } from './waysToPay.ts';

interface TravelPackage {
  /** What the app calls it. */
  type: string | null;
  /** For one traveller in the nearest zone, in euros. */
  premium: (days: number) => number;
  /**
   * Sum for medical treatment in euros, which becomes the amount of the first cover.
   */
  treatment: number;
  isYearly: boolean;
}

/** In the order in which the app names them. */
const packages: TravelPackage[] = [
  { type: null, premium: (days) => 6 + 0.9 * days, treatment: 30_000, isYearly: false },
  { type: '2000002', premium: () => 42, treatment: 30_000, isYearly: true },
  { type: '2000001', premium: () => 68, treatment: 50_000, isYearly: true },
  { type: '2000000', premium: () => 95.5, treatment: 100_000, isYearly: true },
];

export const packageTypes = packages.map(({ type }) => type);

/** In lira. */
const EURO = 52.4;

/**
 * premiumOf recognises these three by identity, so coversOf must pass on the very same arrays. A
 * copy would still be listed as a cover but would not be charged.
 */
const skiing: Cover = ['7000105', 'Kayak Teminatı', 350];
const accident: Cover = ['7000106', 'Ferdi Kaza', 10_000];
const covid: Cover = ['7000107', 'Covid-19 Tedavi Masrafları', 5_000];

const coversOf = (
  { treatment }: TravelPackage,
  request: ICreateTravelProposalsRequest,
): Cover[] => [
  ['7000101', 'Tıbbi Tedavi Masrafları', treatment],
  ['7000102', 'Tıbbi Nakil', 0],
  ['7000103', 'Bagaj Kaybı', 500],
  ['7000104', 'Uçuş İptali', 250],
  ...(request.skiingCoverageAdded ? [skiing] : []),
  ...(request.individualCoverageAdded ? [accident] : []),
  ...(request.covidCoverageAdded ? [covid] : []),
];

/** Each cover that has been added costs the same. */
const ADDED_COVER = 7.5;

/**
 * Ten days in a zone of factor 1 with skiing for two travellers cost (6 + 0.9 * 10 + 7.5) * 2 = 45
 * euros. The zone multiplies the package's premium but not the added covers.
 */
function premiumOf(
  { premium }: TravelPackage,
  covers: Cover[],
  request: ICreateTravelProposalsRequest,
) {
  const { firstCountryToBeVisitedVORef: country, travellerContactNumbers } = request;
  // Both the first and the last day count, so the 1st to the 10th is a difference of 9 and makes
  // 10 days.
  const days = read(request.travelEndDate).diff(read(request.travelStartDate), 'day') + 1;
  const added = covers.filter((cover) => [skiing, accident, covid].includes(cover)).length;
  // A country without a code, or one that zones does not list, is priced at factor 1.
  const zone = zones[country.mainDescriptionExtCode ?? ''] ?? 1;
  return inCents((premium(days) * zone + added * ADDED_COVER) * travellerContactNumbers.length);
}

/** All packages, or the one that the request names. They replace what was offered under their names. */
export function offerTravel(
  owner: Customer,
  request: ICreateTravelProposalsRequest,
  agency: ICountyAgency,
): ITravelProposal[] {
  const { packageType, travelStartDate, travelEndDate } = request;
  return packages
    .filter(({ type }) => packageType === '' || type === packageType)
    .map((travelPackage) => {
      // The single journey has no type, so its name reads "710/null". That serves as well as any
      // other, as long as the filter below builds it the same way.
      const packageName = `710/${travelPackage.type}`;
      // Only the offer for this same package goes, so asking for one package leaves the others
      // standing. It must happen before the new offer is made, which bears the same name.
      proposalsOf(owner)
        .filter((proposal) => proposal.packageName === packageName)
        .forEach(withdraw);

      const covers = coversOf(travelPackage, request);
      const euros = premiumOf(travelPackage, covers, request);
      const { record } = offer(owner, {
        product: '710',
        premium: inCents(euros * EURO),
        covers: covers.map(([code, name, amount]) => [code, name, amount * EURO]),
        packageName,
        policyStartDate: travelStartDate,
        agency,
        ends: travelPackage.isYearly ? undefined : read(travelEndDate),
      });
      // grossPremium follows the spread so that euros replace whatever offered gives. The single
      // payment is worked out from the record, whose premium was passed in lira: 45 euros are
      // 2,358.
      return {
        ...offered(record),
        grossPremium: euros,
        availableInstallments: [wayToPay(1, record.grossPremium)],
        covers: covers.map(([, value, amount]) => ({
          value,
          extCode: amount === 0 ? '0.0' : String(amount),
        })),
      };
    });
}
