/*
 * Holds the policies in one module-level array and answers questions about them. insure builds a
 * policy from its terms, spreads the premium over instalments and appends the result; from then on
 * the other functions hand out and change that same object, so an edit made by cancel or pay is
 * seen by whoever holds it. isActive and inRenewalPeriod are worked out once, when the policy is
 * made, whereas hasBegun, hasEnded and isRunning compare the stored dates with today on each call.
 */
import { randomUUID } from 'node:crypto';
import type { Dayjs } from 'dayjs';
import type { ICountyAgency } from '../../src/services/agency.ts';
import type { IPolicyInstallment } from '../../src/services/policy.ts';
import type { IPolicy, IPolicyAssets } from '../../src/stores/usePolicies.ts';
import { refuse } from '../refusal.ts';
import { digitalAgency } from './agencies.ts';
import type { Customer } from './customers.ts';
import { read, today, written } from './dates.ts';
import { nextPolicyNumber } from './numbers.ts';
import { type ProductCode, products } from './products.ts';

export interface Policy {
  owner: Customer;
  /** The policy as the app reads it. */
  record: IPolicy;
  premium: number;
  installments: IPolicyInstallment[];
  /**
   * Starts as false and is set by insure when a later policy names this one in its renews term.
   */
  isRenewed: boolean;
  /** What is left of it can be paid back to the card. */
  isPaidByCard: boolean;
  /** The insured car was sold on this day. */
  soldOn?: Dayjs;
  /** A payment of its instalments names them by this key. The older system has none. */
  paymentCacheId: string;
  /** What the customer reported for a usage-based casco: the car's mileage by month. */
  mileages: Map<number, number>;
}

export interface Terms {
  product: ProductCode;
  starts: Dayjs;
  /** A year after its start, unless said otherwise. */
  ends?: Dayjs;
  premium: number;
  installments?: number;
  assets?: IPolicyAssets;
  agency?: ICountyAgency;
  /** The policy that this one continues. */
  renews?: Policy;
  /**
   * Padded to two digits in the record: 3 becomes "03", and leaving it out gives "00".
   */
  endorsements?: number;
  /** Older policies are kept in another system. */
  system?: 'IDIT' | 'AS400';
  soldOn?: Dayjs;
  /** The agency has taken the money. */
  isPaidInCash?: boolean;
}

const policies: Policy[] = [];

/** Makes somebody a policy holder. */
export function insure(owner: Customer, terms: Terms): Policy {
  const { product, starts, premium, renews, soldOn } = terms;
  const { name, group, productType } = products[product];
  const { ends = starts.add(1, 'year'), agency = digitalAgency } = terms;
  // The difference is cut to whole months, so the default term gives 12 and counts as yearly,
  // while a journey of a few weeks gives 0. Only yearly policies can enter the renewal period,
  // which covers the last 30 days before the end.
  const isYearly = ends.diff(starts, 'month') >= 12;

  const policy: Policy = {
    owner,
    record: {
      policyNumber: renews?.record.policyNumber ?? nextPolicyNumber(),
      renewalNumber: String(renews ? Number(renews.record.renewalNumber) + 1 : 0),
      endorsementNumber: String(terms.endorsements ?? 0).padStart(2, '0'),
      policyName: name,
      policyGroup: group,
      policyType: { extCode: product, value: name, mainDescriptionExtCode: null },
      productType: { extCode: productType, value: name, mainDescriptionExtCode: null },
      assets: terms.assets ?? {},
      information: terms.assets?.address ?? '',
      startDate: written(starts),
      endDate: written(ends),
      isActive: ends.isAfter(today()),
      inRenewalPeriod: isYearly && ends.isAfter(today()) && ends.diff(today(), 'day') <= 30,
      disablePolicyRenewal: false,
      showPaymentInfo: true,
      agentNumber: `${agency.agencyCode}0001`,
      agentName: agency.agencyName,
      isOnlyAsAgent: false,
      channelType: terms.system ?? 'IDIT',
    },
    premium,
    isRenewed: false,
    installments: spread(premium, terms.installments ?? 1, starts),
    isPaidByCard: !terms.isPaidInCash,
    soldOn,
    paymentCacheId: terms.system === 'AS400' ? '' : randomUUID(),
    mileages: new Map(),
  };
  // The successor keeps the policy number and raises the renewal number, say from "0" to "1". The
  // old record must leave its renewal period here, as nothing recalculates that flag later.
  if (renews) {
    renews.isRenewed = true;
    renews.record.inRenewalPeriod = false;
  }
  policies.push(policy);
  return policy;
}

const PAID = '3';

export const isPaid = ({ status }: IPolicyInstallment) => status === PAID;

export function pay(installments: IPolicyInstallment[]) {
  for (const installment of installments) installment.status = PAID;
}

/** One instalment a month. Those that have fallen due are paid. */
const spread = (premium: number, count: number, starts: Dayjs): IPolicyInstallment[] =>
  Array.from({ length: count }, (_, month) => {
    // Counting from the start, not from the previous due date, keeps the day of the month: a start
    // on 31 January is due on 28 February in a common year and again on 31 March.
    const due = starts.add(month, 'month');
    return {
      installmentNumber: month + 1,
      date: written(due),
      amount: Math.round((premium / count) * 100) / 100,
      currency: 'TRY',
      status: due.isAfter(today()) ? '1' : PAID,
    };
  });

/**
 * Owners are compared by identity, so a copy of a customer finds nothing. The array is new, but
 * the policies in it are the stored ones.
 */
export const policiesOf = (owner: Customer) => policies.filter((policy) => policy.owner === owner);

interface PolicyTerm {
  policyNumber: string;
  renewalNumber: string;
}

/**
 * Both numbers are needed, because a renewal shares its policy number with its predecessor. They
 * are compared as strings, so "01" does not find "1".
 */
export const policyOf = (owner: Customer, { policyNumber, renewalNumber }: PolicyTerm) =>
  policiesOf(owner).find(
    ({ record }) => record.policyNumber === policyNumber && record.renewalNumber === renewalNumber,
  ) ??
  refuse('Poliçe bilgilerinize ulaşılamadı.', {
    mistake: `${owner.record.tckn} has no policy ${policyNumber}/${renewalNumber}`,
  });

export const hasBegun = ({ record }: Policy) => !read(record.startDate).isAfter(today());
/**
 * The end day itself no longer counts as covered. A renewal that starts on that day therefore
 * follows without gap or overlap.
 */
export const hasEnded = ({ record }: Policy) => !read(record.endDate).isAfter(today());
export const isRunning = (policy: Policy) => hasBegun(policy) && !hasEnded(policy);

/**
 * Ending the policy today is enough for hasEnded to be true at once. The two flags are stored
 * values and have to be cleared by hand; the instalments stay as they are.
 */
export function cancel({ record }: Policy) {
  record.endDate = written(today());
  record.isActive = false;
  record.inRenewalPeriod = false;
}

/**
 * A group without policies has no key in the result, so callers must expect undefined. The
 * parameter hides the module's array of the same name.
 */
export const byGroup = (policies: Policy[]) =>
  Object.groupBy(
    policies.map(({ record }) => record),
    ({ policyGroup }) => policyGroup,
  );

/**
 * Searches the policies of all customers, not just one owner's, and returns undefined if no
 * running policy matches both parts of the plate.
 */
export const runningPolicyOfVehicle = (
  { plateCityCode, plateNumber }: { plateCityCode: string; plateNumber: string },
  productType: string,
) =>
  policies.find(
    (policy) =>
      isRunning(policy) &&
      policy.record.productType.extCode === productType &&
      policy.record.assets.licencePlateCityCode === plateCityCode &&
      policy.record.assets.licencePlate === plateNumber,
  );
