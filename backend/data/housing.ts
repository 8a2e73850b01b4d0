/*
 * Prices home insurance and keeps its proposals in step with the home described. sumsFor suggests
 * the sums for an area, termsFor joins premium, covers and dwelling, and both kinds of offer pass
 * these terms to offer. describeAnew later changes the stored record in place when the description
 * differs. The building and goods sums go through insuredSums for the price as well as for the
 * covers, so the two agree on what is insured.
 */
import type { ICountyAgency } from '../../src/services/agency.ts';
import type { IEstimatedGrossPrice } from '../../src/services/house.ts';
import type { IHousingCover } from '../../src/stores/useHousingStore.ts';
import { refuse } from '../refusal.ts';
import type { Customer } from './customers.ts';
import { isRunning, type Policy, policiesOf } from './policies.ts';
import {
  type Cover,
  type Dwelling,
  listed,
  offer,
  type Proposal,
  type ProposalRecord,
  proposalsOf,
} from './proposals.ts';

/** A home, and what of it is to be insured. */
export interface Home extends Dwelling {
  /**
   * Adds the ACCIDENTS cover and 240 to the premium. It isn't part of the stored dwelling, so it
   * is later recognised by that cover.
   */
  thereAreHomeAccidentsAndOthers: boolean;
  thereAreLiftAndOthers: boolean;
}

/** The sliders of the app move in these steps. */
const inSteps = (amount: number) => 5_000 * Math.round(amount / 5_000);

/** What a home of so many square metres may be insured for. */
export function sumsFor(area: number): IEstimatedGrossPrice {
  // Written as a negated range so that NaN is refused too; area < 20 || area > 1_000 would let it
  // through.
  if (!(area >= 20 && area <= 1_000)) {
    refuse('Brüt yüz ölçümü 20 m2’den az, 1000 m2’den fazla olamaz.');
  }
  // For 115 m2 the building gets 2,300,000 and the goods 460,000. The lowest sum for goods shows
  // the rounding: 172,500 is 34.5 steps, which become 35, so 175,000.
  return {
    buildingSumInsured: inSteps(area * 20_000),
    minBuildingSumInsured: inSteps(area * 12_000),
    maxBuildingSumInsured: inSteps(area * 40_000),
    goodSumInsured: inSteps(area * 4_000),
    minGoodSumInsured: inSteps(area * 1_500),
    maxGoodSumInsured: inSteps(area * 12_000),
  };
}

/** Tenants insure their belongings, landlords the building. */
const insuredSums = (home: Home) => ({
  building: home.policyInsured === 'RENTER' ? 0 : home.buildingSumInsured,
  goods: home.policyInsured === 'RENTINGMYHOUSE' ? 0 : home.goodSumInsured,
});

/**
 * For the 115 m2 of insuredHome, 0.0015 × 2,300,000 + 0.004 × 460,000 = 5,290. Built in 1999, the
 * same home costs 5,980, since the age raises the part for the building alone. The extras are
 * added after the factor for houseUsaged and after rounding, so they keep their full price.
 */
function premiumOf(home: Home) {
  const { building, goods } = insuredSums(home);
  const isOld = Number(home.buildingConstructionYear) < 2000;
  const price = 0.0015 * building * (isOld ? 1.2 : 1) + 0.004 * goods;
  const extras =
    (home.thereAreHomeAccidentsAndOthers ? 240 : 0) + (home.thereAreLiftAndOthers ? 185 : 0);
  return Math.round(price * (home.houseUsaged ? 1.25 : 1)) + extras;
}

/**
 * Named because hasCover looks for the same codes that coversOf writes. If they differed,
 * describeAnew would take an unchanged home for a new one.
 */
const ACCIDENTS = '2001932';
const MACHINES = '2001937';

/**
 * Covers that don't apply are false at first and are filtered out at the end, which keeps the
 * order of the rest. A landlord has goods of 0, so theft drops out.
 */
function coversOf(home: Home): Cover[] {
  const { building, goods } = insuredSums(home);
  const all = building + goods;
  const covers: (Cover | false)[] = [
    ['2001857', 'Yangın Zararları', all],
    ['2001891', 'Deprem ve Yanardağ Püskürmesi', all],
    ['2001861', 'Sel, Su Baskını', all],
    ['2001864', 'Su Zararları', all],
    ['2001898', 'Grev, Lokavt ve Halk Hareketleri', all],
    goods > 0 && ['2001915', 'Hırsızlık', goods],
    ['2001910', 'Mali Sorumluluk', 500_000],
    ['2001924', 'Cam Kırılması', 25_000],
    ['2001940', 'Konut Asistansı', 0],
    home.thereAreHomeAccidentsAndOthers && [ACCIDENTS, 'Kapkaç ve Ev Kazaları', 50_000],
    home.thereAreLiftAndOthers && [MACHINES, 'Makine Kırılması', 100_000],
  ];
  return covers.filter((cover) => cover !== false);
}

const termsFor = (home: Home) => ({
  product: '732' as const,
  premium: premiumOf(home),
  covers: coversOf(home),
  vdkAssetFire: dwellingOf(home),
});

/** What a proposal holds of a home, in this order. */
const dwellingOf = (home: Dwelling): Dwelling => ({
  buildingConstructionYear: home.buildingConstructionYear,
  grossBuildingArea: home.grossBuildingArea,
  goodSumInsured: home.goodSumInsured,
  buildingSumInsured: home.buildingSumInsured,
  policyInsured: home.policyInsured,
  houseUsaged: home.houseUsaged,
});

interface Place extends Pick<ProposalRecord, 'address' | 'uavt'> {
  agency: ICountyAgency;
  /** "DD-MM-YYYY" */
  policyStartDate: string;
}

export const offerHousing = (owner: Customer, home: Home, place: Place): Proposal =>
  offer(owner, { ...termsFor(home), ...place });

/** There is one proposal for it, however often the customer asks. */
export const offerHousingRenewal = ({ owner, record }: Policy, agency: ICountyAgency): Proposal =>
  proposalsOf(owner).find((proposal) => proposal.record.policyNumber === record.policyNumber) ??
  offer(owner, {
    ...termsFor(insuredHome),
    address: record.assets.address,
    uavt: record.assets.uavtAddressCode,
    policyStartDate: record.endDate,
    policyNumber: record.policyNumber,
    proposalType: 'RENEWAL',
    agency,
  });

/** What the insurer knows of every home that it has insured before. */
export const insuredHome: Home = {
  buildingConstructionYear: '2004',
  grossBuildingArea: 115,
  ...sumsFor(115),
  policyInsured: 'HASHOUSE',
  houseUsaged: false,
  thereAreHomeAccidentsAndOthers: false,
  thereAreLiftAndOthers: false,
};

/** The proposal costs something else once the customer describes the home differently. */
export function describeAnew({ record }: Proposal, home: Home, agency: ICountyAgency) {
  // The agency is taken over before the comparison, so it changes even if the home is the same.
  record.policyHeader.agencyCode = agency.agencyCode;
  record.leadingIntermediaryName = agency.agencyName;
  // JSON.stringify compares the order of keys too, so both sides must come from dwellingOf. The
  // two extras aren't in the dwelling and are read from the covers.
  const isSameHome =
    JSON.stringify(dwellingOf(home)) === JSON.stringify(record.vdkAssetFire) &&
    home.thereAreHomeAccidentsAndOthers === hasCover(record, ACCIDENTS) &&
    home.thereAreLiftAndOthers === hasCover(record, MACHINES);
  if (isSameHome) return;
  const { premium, covers, vdkAssetFire } = termsFor(home);
  // Changes the record itself, so whoever holds the proposal sees the new price without looking it
  // up again.
  Object.assign(record, { vdkAssetFire, grossPremium: premium, coverList: listed(covers) });
}

const hasCover = ({ coverList }: ProposalRecord, code: string) =>
  coverList.some(({ coverExtCode }) => coverExtCode.extCode === code);

/** The building, not the belongings in it, needs the compulsory earthquake insurance first. */
export const needsDask = ({ owner, record }: Proposal) =>
  record.proposalGroup === 'RESIDENCE' &&
  record.vdkAssetFire?.policyInsured !== 'RENTER' &&
  !daskFor(owner, record.uavt);

/**
 * A policy counts only if it is running, has type 800 and bears the same address code. needsDask
 * uses this to tell whether the building is still without one.
 */
export const daskFor = (owner: Customer, uavtCode?: string) =>
  policiesOf(owner).find(
    (policy) =>
      isRunning(policy) &&
      policy.record.policyType.extCode === '800' &&
      policy.record.assets.uavtAddressCode === uavtCode,
  );

/** In percent. */
export const renewalDiscountOf = ({ proposalType }: ProposalRecord) =>
  proposalType === 'RENEWAL' ? 10 : 0;

/** The covers of a proposal, as the answers about it list them. */
export const coversIn = ({ coverList }: ProposalRecord): IHousingCover[] =>
  coverList.map(({ coverExtCode, coverInsuranceAmountSystem }) => ({
    extCode: coverExtCode.extCode,
    value: String(coverInsuranceAmountSystem),
    mainDescriptionExtCode: coverExtCode.value,
  }));
