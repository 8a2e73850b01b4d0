import { createStore } from './createStore';
import type { IExtCodeRef } from './extCodeRef';
import type { IInstallmentOption } from './installment';
import type { InsurerKey } from './offer';

/** The header of a proposal. The insurer gets it back when the proposal is priced anew. */
export interface IProposalHeader {
  agencyCode: string | null;
  asItCame: object;
}

export interface IProposalCover {
  coverExtCode: IExtCodeRef;
  /** 0 for a cover without an amount. */
  coverInsuranceAmountSystem: number;
}

/** The dwelling that a housing proposal insures. */
export interface IProposalDwelling {
  buildingConstructionYear?: InsurerKey;
  grossBuildingArea?: number;
  asItCame: object;
}

/** Who has a claim on what is insured: a bank, a branch of it or a finance company. */
export interface ICreditor {
  extCode: string;
  asItCame: object;
}

/** One proposal as the insurer's lists carry it. The fields at the end exist for some products only. */
export interface IProposal {
  proposalNumber: InsurerKey;
  revisionNumber: InsurerKey;
  proposalGroup: string;
  /** False: the list of open proposals leaves it out. */
  activeProposal: boolean;
  /** False: it can be viewed, but not bought in the app. */
  proposalValid: boolean;
  /** "DD-MM-YYYY" */
  validUntil: string;

  policyName: string;
  policyNumber: InsurerKey;
  policyType: IExtCodeRef;
  policyHeader: IProposalHeader;
  leadingIntermediaryName: string;
  coverList: IProposalCover[];

  grossPremium: number;
  paymentCacheId: InsurerKey;
  availableInstallments: IInstallmentOption[];
  /** Discounts in percent, at times with a minus sign. */
  percentageOfSurcharge: number;
  affinityDiscountRate: number;

  /** Height and weight must be asked before this health proposal is bought. */
  hasStatusAttrId: boolean;
  /** Goes back to the insurer with what the customer declares. */
  familyAffinityTypeVORef?: unknown;
  /** Health: the network first, then the package. */
  refType: IExtCodeRef[];

  make: string;
  licencePlateInfo: { plateCityCode: string; plateNumber: string };

  address: string;
  /** National address code of the dwelling. */
  uavt?: string;
  vdkAssetFire?: IProposalDwelling;
  bankInfo?: ICreditor;
  bankBranchInfo?: ICreditor;
  loanAgreementNumber?: InsurerKey;
  financeInfo?: ICreditor;

  /** "RENEWAL" when it renews a policy. */
  proposalType?: string;
  endorsementTypeVORef?: IExtCodeRef;
}

export const noHeader = (): IProposalHeader => ({
  agencyCode: null,
  asItCame: { agencyCode: null },
});

const emptyProposal = (): IProposal => ({
  proposalNumber: '',
  revisionNumber: '',
  proposalGroup: 'TRAVEL',
  activeProposal: false,
  proposalValid: false,
  validUntil: '',

  policyName: '',
  policyNumber: '',
  policyType: { extCode: '', value: '' },
  policyHeader: noHeader(),
  leadingIntermediaryName: '',
  coverList: [],

  grossPremium: 0,
  paymentCacheId: '',
  availableInstallments: [],
  percentageOfSurcharge: 0,
  affinityDiscountRate: 0,

  hasStatusAttrId: false,
  refType: [],
  make: '',
  licencePlateInfo: { plateCityCode: '', plateNumber: '' },
  address: '',
});

/** The proposal that the customer is looking at or buying. */
export const useProposal = createStore(
  'useProposal',
  () => ({ selectedProposal: emptyProposal() }),
  ({ reset }) => ({
    resetProposal: () => reset(),
  }),
);
