/*
 * Prices casco packages for a vehicle and records them as proposals. A request is turned into a
 * list price, reduced by the discounts the customer has earned, and multiplied by the factor of
 * each package that fits, including covers he has added. Every offer, renewals too, passes through
 * one function that first withdraws the earlier offer of that name for the same plate.
 */
import type { ICountyAgency } from '../../src/services/agency.ts';
import type {
  ICreateCascoProposalsRequest,
  IPolicyCoverDetails,
} from '../../src/services/casco.ts';
import type { ICascoProposal } from '../../src/stores/useTempCascoStore.ts';
import {
  type CascoPackage,
  covers,
  GLASS,
  LIABILITY,
  packages,
  usageBased,
} from './cascoPackages.ts';
import { hasKnownScore } from './creditBureau.ts';
import type { Customer } from './customers.ts';
import { today } from './dates.ts';
import { type Policy, runningPolicyOfVehicle } from './policies.ts';
import { products } from './products.ts';
import { offer, offered, proposalsOf, unlimited, withdraw } from './proposals.ts';

type Plate = Pick<ICreateCascoProposalsRequest, 'plateCityCode' | 'plateNumber'>;

/**
 * A model of next year counts as new, not as minus one year old.
 */
const ageOf = (modelYear: number) => Math.max(0, today().year() - modelYear);

/** Glass can be insured while a vehicle is young, liability without a limit for all but vans. */
export const coversToAdd = (
  vehicle: Pick<ICreateCascoProposalsRequest, 'modelYear' | 'mainVehicleTypeVORef'>,
): IPolicyCoverDetails[] => [
  {
    coverExtCode: { extCode: GLASS },
    coverType: ageOf(vehicle.modelYear) <= 10 ? '2' : '1',
    coverInsuranceAmount: 0,
  },
  {
    coverExtCode: { extCode: LIABILITY },
    coverType: '1',
    coverInsuranceAmount: vehicle.mainVehicleTypeVORef === '01' ? 9_999_999_999 : 3_000_000,
  },
];

/** Offers the packages that are asked for. All that the customer has chosen shows in the price. */
export function offerCasco(
  owner: Customer,
  request: ICreateCascoProposalsRequest,
  agency: ICountyAgency,
): ICascoProposal[] {
  const { packageType, vehicleAmount, modelYear, plateCityCode, plateNumber } = request;
  // Set only if this customer already has a running casco for the vehicle; it then decides both
  // the discount and the start of the new policy.
  const renews = runningCasco(owner, request);
  const affinityName = packageType === 4 ? owner.record.affinities[0]?.affinity.value : undefined;
  // Worked out before any offer is made, because it may read an earlier offer that propose then
  // withdraws. A renewal gets 30 percent instead of the no-claims discount, not on top of it.
  const discountRate = renews ? 30 : noClaimsDiscount(owner, request);
  const affinityDiscount = affinityName ? 15 : 0;
  // The rate grows with age: a vehicle worth 1,000,000 that is 4 years old costs 2.7 percent,
  // 27,000, or 24,300 if the customer has a known score.
  const listPrice =
    vehicleAmount * (0.021 + 0.0015 * ageOf(modelYear)) * (hasKnownScore(owner) ? 0.9 : 1);
  // The discounts are added, not applied in turn: 30 and 15 take 45 percent off, so 27,000 becomes
  // 14,850.
  const price = listPrice * (1 - (discountRate + affinityDiscount) / 100);
  // Covers are added before proposing, so that the factor already contains them when the premium
  // is rounded.
  return packages
    .filter(({ askedAs }) => askedAs.includes(packageType))
    .map((chosen) => withAddedCovers(chosen, request))
    .map((chosen) => ({
      ...propose(owner, chosen, {
        premium: Math.round(price * chosen.factor),
        percentageOfSurcharge: -discountRate,
        licencePlateInfo: { plateCityCode, plateNumber },
        agency,
        renews,
      }),
      discountRate,
      affinityName,
      affinityDiscount,
    }));
}

/** Offers another year of a usage-based casco. */
export const offerCascoRenewal = (policy: Policy): ICascoProposal =>
  propose(policy.owner, usageBased, {
    premium: Math.round(policy.premium * 1.32),
    licencePlateInfo: {
      plateCityCode: policy.record.assets.licencePlateCityCode ?? '',
      plateNumber: policy.record.assets.licencePlate ?? '',
    },
    renews: policy,
  });

const runningCasco = (owner: Customer, plate: Plate) => {
  const policy = runningPolicyOfVehicle(plate, products['701'].productType);
  // Vehicles without a plate cannot be told apart.
  return policy?.owner === owner && plate.plateNumber !== 'YK' ? policy : undefined;
};

/** In percent. Only the first request names the old policy, not those that add covers. */
function noClaimsDiscount(owner: Customer, request: ICreateCascoProposalsRequest) {
  // A currentBm of 4 gives 20 percent.
  if (request.referencePolicy) return 5 * Number(request.referencePolicy.currentBm);
  const last = request.packageType === 2 ? lastOffer(owner, 'Birleşik', request) : undefined;
  // The record keeps a discount as a negative surcharge, so -20 is turned back into 20.
  return last ? -last.record.percentageOfSurcharge : 0;
}

/**
 * Makes a copy, since the packages are shared by all customers. Both covers raise a factor of 1 to
 * 1.13.
 */
const withAddedCovers = (
  chosen: CascoPackage,
  {
    glassDamageCoverAdded: hasGlass,
    increasedFinancalResponsibilityCoverAdded: hasLiability,
  }: ICreateCascoProposalsRequest,
): CascoPackage => ({
  ...chosen,
  factor: chosen.factor + (hasGlass ? 0.05 : 0) + (hasLiability ? 0.08 : 0),
  covers: {
    ...chosen.covers,
    ...(hasGlass && { glass: 1 }),
    ...(hasLiability && { liability: unlimited }),
  },
});

/**
 * City code and number have to match together, as the number alone does not identify a plate.
 */
const lastOffer = (owner: Customer, packageName: string, plate: Plate) =>
  proposalsOf(owner).find(
    ({ packageName: name, record: { licencePlateInfo } }) =>
      name === packageName &&
      licencePlateInfo.plateCityCode === plate.plateCityCode &&
      licencePlateInfo.plateNumber === plate.plateNumber,
  );

/**
 * What varies between offers of the same package. A negative percentageOfSurcharge is a discount.
 */
interface Terms {
  premium: number;
  licencePlateInfo: Plate;
  percentageOfSurcharge?: number;
  agency?: ICountyAgency;
  renews?: Policy;
}

/** Replaces what was offered for the vehicle under the same name. */
function propose(
  owner: Customer,
  { name, product, type, covers: included }: CascoPackage,
  { renews, ...terms }: Terms,
): ICascoProposal {
  const last = lastOffer(owner, name, terms.licencePlateInfo);
  if (last) withdraw(last);

  // A renewal starts on the day the old policy ends and keeps its number. Without one, the spread
  // adds nothing.
  const { record } = offer(owner, {
    ...terms,
    product,
    packageName: name,
    covers: covers.flatMap(({ key, code, name }) => {
      // An amount of 1 marks a cover that is included without a sum and is recorded as 0; a
      // missing or zero amount leaves the cover out.
      const amount = included[key];
      return amount ? [[code, name, amount === 1 ? 0 : amount]] : [];
    }),
    ...(renews && {
      proposalType: 'RENEWAL',
      policyNumber: renews.record.policyNumber,
      policyStartDate: renews.record.endDate,
    }),
  });
  // Unlike the record, the answer lists every cover, with '0' for those not included.
  return {
    ...offered(record),
    packageType: type,
    packageName: name,
    cascoProductName: 'Kasko',
    policyTypeCode: product,
    covers: covers.map(({ key, code, name }) => ({
      value: name,
      extCode: String(included[key] ?? 0),
      coverExtCode: code,
    })),
  };
}
