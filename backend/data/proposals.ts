import { randomUUID } from 'node:crypto';
import type { IAgencyOfTown } from '../../src/services/agency.ts';
import type { IInstallmentOption } from '../../src/stores/installment.ts';
import type { IProposal, IProposalCover } from '../../src/stores/useProposal.ts';
import { refuse } from '../refusal.ts';
import { digitalAgency } from './agencies.ts';
import type { Customer } from './customers.ts';
import { inDays, today, written } from './dates.ts';
import { nextProposalNumber } from './numbers.ts';
import { lira, type ProductCode, products } from './products.ts';

/** Stands for a cover without a limit. */
export const unlimited = 99_999_999;

export interface Proposal {
  owner: Customer;
  /** The proposal as the app reads it. */
  record: IProposal;
}

export type Cover = [code: string, name: string, amount: number];

interface Offer extends Partial<IProposal> {
  product: ProductCode;
  premium: number;
  covers: Cover[];
  /** Today, unless said otherwise. */
  policyStartDate?: string;
  agency?: IAgencyOfTown;
}

const proposals: Proposal[] = [];

/** Offers somebody a product at a price. He finds it among his proposals from then on. */
export function offer(owner: Customer, terms: Offer): Proposal {
  const { product, premium, covers, agency = digitalAgency, ...others } = terms;
  const { policyStartDate = written(today()), ...details } = others;
  const { name, group, productType } = products[product];
  const policyType = { extCode: product, value: name, id: product };
  const none = { extCode: '', value: '' };

  const proposal: Proposal = {
    owner,
    record: {
      proposalNumber: nextProposalNumber(),
      revisionNumber: '1',
      proposalGroup: group,
      proposalSubGroup: '',
      activeProposal: true,
      proposalValid: true,
      validUntil: written(inDays(15)),
      type: '',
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
      policyPackageVORef: '',
      endorsementTypeVORef: null,
      leadingIntermediaryName: agency.agencyName,
      coverList: covers.map(
        ([extCode, value, amount]): IProposalCover => ({
          coverExtCode: { extCode, value },
          coverInsuranceAmountSystem: amount,
        }),
      ),
      grossPremium: premium,
      currency: lira,
      paymentCacheId: randomUUID(),
      availableInstallments: waysToPay(premium),
      percentageOfSurcharge: 0,
      noClaimBonusRate: '',
      affinityDiscountRate: '',
      affinityDiscountValue: '',
      familyAffinityTypeVORef: none,
      hasStatusAttrId: false,
      make: '',
      licencePlateInfo: { plateCityCode: '', plateNumber: '' },
      address: '',
      ...details,
    },
  };
  proposals.push(proposal);
  return proposal;
}

export const withdraw = ({ record }: Proposal) => {
  record.activeProposal = false;
};

/** Each pricing gives the proposal another revision, and its payment another key. */
export function reprice({ record }: Proposal) {
  record.revisionNumber = String(Number(record.revisionNumber) + 1);
  record.paymentCacheId = randomUUID();
  record.availableInstallments = waysToPay(record.grossPremium);
  return record;
}

export const proposalsOf = (owner: Customer) =>
  proposals.filter((proposal) => proposal.owner === owner && proposal.record.activeProposal);

export const proposalWithNumber = (proposalNumber: string) =>
  proposals.find(({ record }) => record.proposalNumber === proposalNumber) ??
  refuse('Teklif bilgilerine ulaşılamadı.', {
    mistake: `there is no proposal ${proposalNumber}`,
  });

export const waysToPay = (total: number): IInstallmentOption[] =>
  [1, 3, 6, 9].map((count) => ({
    detailValue: String(count),
    value: count === 1 ? 'Peşin' : `${count} Taksit`,
    extCode: String(2_000_388 + count),
    mainDescriptionExtCode: String(total),
  }));
