/*
 * Prices traffic insurance for a vehicle as three packages, each with all the covers of the one
 * before and a few more. offerTraffic first looks for a policy of the owner's to renew, then
 * withdraws his older offers for that plate, and only then makes the new ones. What it returns is
 * reshaped for the app, with amounts written as text by decimal.
 */
import type { ICountyAgency } from '../../src/services/agency.ts';
import type { ITrafficProposal } from '../../src/stores/useTempTrafficStore.ts';
import type { Customer } from './customers.ts';
import { policiesOf } from './policies.ts';
import { type Cover, offer, offered, proposalsOf, unlimited, withdraw } from './proposals.ts';

const compulsory: Cover[] = [
  ['1000101', 'Maddi Hasar - Araç Başına', 300_000],
  ['1000102', 'Sağlık Giderleri - Kişi Başına', 2_700_000],
  ['1000103', 'Ölüm ve Sakatlık - Kişi Başına', 2_700_000],
];
const accident: Cover[] = [
  ['1000529', 'Koltuk Ferdi Kaza', 50_000],
  ['1000110', 'Yol Yardım', 0],
];
const liability: Cover[] = [['10000004', 'Artan Mali Sorumluluk', unlimited]];

const packages = [
  { premium: 9_480.25, covers: compulsory },
  { premium: 10_120.75, covers: [...compulsory, ...accident] },
  { premium: 11_890.5, covers: [...compulsory, ...accident, ...liability] },
];

interface TrafficRequest {
  licencePlateInfo: { plateCityCode: string; plateNumber: string };
  make: string;
  policyStartDate: string;
  agency: ICountyAgency;
  /** The last policy of the vehicle. Somebody else may have had it, or another insurer sold it. */
  lastPolicy?: string;
}

/** The compulsory insurance alone, and with more around it. New offers replace older ones. */
export function offerTraffic(
  owner: Customer,
  { lastPolicy, ...request }: TrafficRequest,
): ITrafficProposal[] {
  const { plateNumber } = request.licencePlateInfo;
  // Stays undefined when no last policy is given or when the number is not among the owner's own,
  // as with a policy from another insurer. The offers then carry no renewal fields.
  const renewed = policiesOf(owner).find(({ record }) => record.policyNumber === lastPolicy);
  // Has to come before the new offers, which have the same product and plate and would otherwise
  // be withdrawn as well.
  proposalsOf(owner)
    .filter(({ record }) => record.policyType.extCode === '410')
    .filter(({ record }) => record.licencePlateInfo.plateNumber === plateNumber)
    .forEach(withdraw);

  // lastPolicy was split off above, so it does not reach offer with the rest of the request. In
  // the result an amount of 2,700,000 reads "2700000.0".
  return packages
    .map((terms) =>
      offer(owner, {
        product: '410',
        percentageOfSurcharge: -30,
        ...(renewed && { proposalType: 'RENEWAL', policyNumber: renewed.record.policyNumber }),
        ...terms,
        ...request,
      }),
    )
    .map(({ record }) => ({
      ...offered(record),
      percentageOfSurcharge: record.percentageOfSurcharge,
      covers: record.coverList.map(({ coverExtCode, coverInsuranceAmountSystem }) => ({
        value: coverExtCode.value,
        extCode: decimal(coverInsuranceAmountSystem),
        coverExtCode: coverExtCode.extCode,
      })),
    }));
}

/** The pricing service writes "0.0", "300000.0", and from ten millions on "9.9999999E7". */
const decimal = (amount: number) =>
  amount < 10_000_000 ? amount.toFixed(1) : amount.toExponential().toUpperCase().replace('+', '');
