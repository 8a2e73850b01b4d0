import { createStore } from './createStore';
import type { IExtCodeRef } from './extCodeRef';
import type { IInstallmentOption } from './installment';

/** The header of a proposal. All of it goes back to the insurer when the proposal is priced anew. */
export interface IProposalHeader {
  agencyCode: string | null;
  salesChannelVORef: object;
  /** "DD-MM-YYYY" */
  policyStartDate?: string;
  campaignInfo?: object;
  [more: string]: unknown;
}

export interface IProposalCover {
  coverExtCode: IExtCodeRef;
  /** 0 for a cover without an amount. */
  coverInsuranceAmountSystem: number;
}

/** The dwelling that a housing proposal insures. What is missing goes back to the insurer missing. */
export interface IProposalDwelling {
  buildingConstructionYear?: string;
  grossBuildingArea?: number;
  goodSumInsured?: number;
  buildingSumInsured?: number;
  /** "HASHOUSE", "RENTER" or "RENTINGMYHOUSE" */
  policyInsured?: string;
  /** The home stands empty for long periods. */
  houseUsaged?: boolean;
}

/** One proposal as the insurer's lists carry it. The fields at the end exist for some products only. */
export interface IProposal {
  proposalNumber: string;
  revisionNumber: string;
  proposalGroup: string;
  /** False: the list of open proposals leaves it out. */
  activeProposal: boolean;
  /** False: it can be viewed, but not bought in the app. */
  proposalValid: boolean;
  /** "DD-MM-YYYY" */
  validUntil: string;

  policyName: string;
  policyNumber: string;
  policyType: IExtCodeRef;
  policyHeader: IProposalHeader;
  leadingIntermediaryName: string;
  coverList: IProposalCover[];

  grossPremium: number;
  paymentCacheId: string;
  availableInstallments: IInstallmentOption[];
  /** Discounts in percent, at times with a minus sign. */
  percentageOfSurcharge: number;
  affinityDiscountRate: number;

  /** Height and weight must be asked before this health proposal is bought. */
  hasStatusAttrId: boolean;
  familyAffinityTypeVORef?: IExtCodeRef;
  /** Health: the network first, then the package. */
  refType: IExtCodeRef[];

  make: string;
  licencePlateInfo: { plateCityCode: string; plateNumber: string };

  address: string;
  /** National address code of the dwelling. */
  uavt?: string;
  vdkAssetFire?: IProposalDwelling;
  bankInfo?: IExtCodeRef;
  bankBranchInfo?: IExtCodeRef;
  loanAgreementNumber?: string;
  financeInfo?: IExtCodeRef;

  /** "RENEWAL" when it renews a policy. */
  proposalType?: string;
  endorsementTypeVORef?: IExtCodeRef;
}

export const noHeader = (): IProposalHeader => ({ agencyCode: null, salesChannelVORef: {} });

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
