import { randomUUID } from 'node:crypto';
import type { Dayjs } from 'dayjs';
import type { ICountyAgency } from '../../src/services/agency.ts';
import type { IInstallmentOption } from '../../src/stores/installment.ts';
import type { InsurerKey } from '../../src/stores/offer.ts';
import type { IPolicyAssets } from '../../src/stores/usePolicies.ts';
import type { IProposal, IProposalCover } from '../../src/stores/useProposal.ts';
import { refuse } from '../refusal.ts';
import { digitalAgency } from './agencies.ts';
import type { Customer } from './customers.ts';
import { inDays, read, today, written } from './dates.ts';
import { nextProposalNumber } from './numbers.ts';
import type { PaymentCampaign } from './paymentCampaigns.ts';
import { insure, type Policy, pay, policiesOf } from './policies.ts';
import { type ProductCode, products } from './products.ts';
import { inCents, inInstalments, waysToPay, waysToPayForPhone } from './waysToPay.ts';

/** A home, as its proposal describes it. */
export interface Dwelling {
  buildingConstructionYear: string;
  grossBuildingArea: number;
  goodSumInsured: number;
  buildingSumInsured: number;
  policyInsured: string;
  houseUsaged: boolean;
}

/** A proposal as the app gets it. */
export interface ProposalRecord
  extends Omit<IProposal, 'proposalNumber' | 'policyNumber' | 'policyHeader' | 'vdkAssetFire'> {
  proposalNumber: string;
  policyNumber: string;
  policyHeader: { agencyCode: string; policyStartDate: string; [more: string]: unknown };
  vdkAssetFire?: Dwelling;
}

/** Stands for a cover without a limit. */
export const unlimited = 99_999_999;

export interface Proposal {
  owner: Customer;
  product: ProductCode;
  record: ProposalRecord;
  /** What the policy will insure. */
  assets: IPolicyAssets;
  /** Tells it from others of the product. A new offer of the same package replaces it. */
  packageName?: string;
  /** When the policy will end, if not after a year. */
  ends?: Dayjs;
  /** The latest comes first. */
  pricings: [Pricing, ...Pricing[]];
  /** This offer is sold, or another one for the same thing: nothing is insured twice. */
  isSold: boolean;
}

/** What the customer chooses while he pays. */
export interface PaymentTerms {
  campaign?: PaymentCampaign;
  points: number;
}

export interface Pricing extends PaymentTerms {
  revisionNumber: number;
  /** A payment names it by this key. */
  paymentCacheId: string;
  /** Before any points, in as many instalments as it was asked for. */
  grossPremium: number;
  /** The totals are without the points. */
  waysToPay: IInstallmentOption[];
}

export type Cover = [code: string, name: string, amount: number];

interface Offer extends Partial<ProposalRecord> {
  product: ProductCode;
  premium: number;
  covers: Cover[];
  /** Today, unless said otherwise. */
  policyStartDate?: string;
  agency?: ICountyAgency;
  packageName?: string;
  /** The insured pet. */
  pet?: string;
  ends?: Dayjs;
}

const proposals: Proposal[] = [];

/** Offers somebody a product at a price. He finds it among his proposals from then on. */
export function offer(owner: Customer, terms: Offer): Proposal {
  const {
    product,
    premium,
    covers,
    agency = digitalAgency,
    packageName,
    pet,
    ends,
    ...others
  } = terms;
  const { policyStartDate = written(today()), ...details } = others;
  const { name, group, productType } = products[product];
  const policyType = { extCode: product, value: name, id: product };
  const none = { extCode: '', value: '' };
  const pricing: Pricing = {
    revisionNumber: 1,
    paymentCacheId: randomUUID(),
    points: 0,
    grossPremium: premium,
    waysToPay: waysToPayFor(product, premium),
  };

  const proposal: Proposal = {
    owner,
    product,
    pricings: [pricing],
    isSold: false,
    packageName,
    ends,
    assets: pet ? { pet } : assetsOf(details),
    record: {
      proposalNumber: nextProposalNumber(),
      revisionNumber: String(pricing.revisionNumber),
      proposalGroup: group,
      activeProposal: true,
      proposalValid: true,
      validUntil: written(inDays(15)),
      policyName: name,
      policyNumber: '',
      policyType,
      policyHeader: {
        agencyCode: agency.agencyCode,
        campaignInfo: { campaignCode: '', campaignSale: none },
        currency: 'TRY',
        policyStartDate,
        policyTypeVORef: policyType,
        productTypeVORef: { extCode: productType, value: name },
        salesChannelVORef: { extCode: '2000010', value: 'Poliksa' },
      },
      leadingIntermediaryName: agency.agencyName,
      coverList: listed(covers),
      grossPremium: premium,
      paymentCacheId: pricing.paymentCacheId,
      availableInstallments: pricing.waysToPay,
      percentageOfSurcharge: 0,
      affinityDiscountRate: 0,
      familyAffinityTypeVORef: none,
      hasStatusAttrId: false,
      refType: [],
      make: '',
      licencePlateInfo: { plateCityCode: '', plateNumber: '' },
      address: '',
      ...details,
    },
  };
  proposals.push(proposal);
  return proposal;
}

/** How each answer names a proposal and its price. */
export const offered = (record: ProposalRecord) => ({
  proposalNumber: record.proposalNumber,
  revisionNumber: record.revisionNumber,
  paymentCacheId: record.paymentCacheId,
  grossPremiumTl: record.grossPremium,
  availableInstallments: record.availableInstallments,
});

export const listed = (covers: Cover[]): IProposalCover[] =>
  covers.map(([extCode, value, amount]) => ({
    coverExtCode: { extCode, value },
    coverInsuranceAmountSystem: amount,
  }));

export const withdraw = ({ record }: Proposal) => {
  record.activeProposal = false;
};

/**
 * Prices a proposal for one payment. Its record stays as it is: what the customer chooses now says
 * nothing about the next time.
 */
export function price(
  proposal: Proposal,
  { campaign, points }: PaymentTerms = { points: 0 },
  instalments = 1,
) {
  const premium = inCents(proposal.record.grossPremium * (1 - (campaign?.discount ?? 0) / 100));
  if (points > premium) refuse('Poliçe tutarından fazla puan kullanamazsınız.');
  const pricing: Pricing = {
    revisionNumber: proposal.pricings.length + 1,
    paymentCacheId: randomUUID(),
    campaign,
    points,
    grossPremium: inInstalments(instalments, premium),
    waysToPay: waysToPayFor(proposal.product, premium - points),
  };
  proposal.pricings.unshift(pricing);
  return pricing;
}

const waysToPayFor = (product: ProductCode, total: number) =>
  product === '463' ? waysToPayForPhone(total) : waysToPay(total);

/** Makes the policy that was proposed. What else was offered for the same thing is withdrawn. */
export function sell(proposal: Proposal, choice: IInstallmentOption): Policy {
  const { owner, product, record, assets, ends, pricings } = proposal;
  const { policyHeader, policyNumber, leadingIntermediaryName: agencyName } = record;
  const renews = policiesOf(owner).findLast(
    (policy) => policy.record.policyNumber === policyNumber,
  );
  const policy = insure(owner, {
    product,
    starts: read(renews?.record.endDate ?? policyHeader.policyStartDate ?? ''),
    ends,
    premium: inCents(Number(choice.mainDescriptionExtCode) + pricings[0].points),
    installments: Number(choice.detailValue),
    assets,
    agency: { agencyCode: policyHeader.agencyCode ?? digitalAgency.agencyCode, agencyName },
    renews,
  });
  pay(policy.installments);

  const others = proposalsOf(owner).filter((other) => isForSame(other, proposal));
  for (const closed of [proposal, ...others]) {
    closed.isSold = true;
    withdraw(closed);
  }
  return policy;
}

const isForSame = (one: Proposal, other: Proposal) =>
  kindOf(one) === kindOf(other) && JSON.stringify(one.assets) === JSON.stringify(other.assets);

/** Each casco package is a product of its own. */
const kindOf = ({ product }: Proposal) =>
  products[product].productType === CASCO ? CASCO : product;

const CASCO = '1000032';

export const proposalsOf = (owner: Customer) =>
  proposals.filter((proposal) => proposal.owner === owner && proposal.record.activeProposal);

export const proposalWithNumber = (proposalNumber: InsurerKey) =>
  proposals.find(({ record }) => record.proposalNumber === proposalNumber) ??
  refuse('Teklif bilgilerine ulaşılamadı.', {
    mistake: `there is no proposal ${proposalNumber}`,
  });

export const proposalWithKey = (paymentCacheId: InsurerKey) =>
  proposals.find(({ pricings }) =>
    pricings.some((pricing) => pricing.paymentCacheId === paymentCacheId),
  ) ??
  refuse('Teklif bilgilerine ulaşılamadı.', {
    mistake: `nothing was priced under the key "${paymentCacheId}"`,
  });

const assetsOf = ({ licencePlateInfo, address, uavt }: Partial<ProposalRecord>): IPolicyAssets => ({
  ...(licencePlateInfo && {
    licencePlateCityCode: licencePlateInfo.plateCityCode,
    licencePlate: licencePlateInfo.plateNumber,
  }),
  ...(address && { address, uavtAddressCode: uavt }),
});
