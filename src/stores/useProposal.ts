import { createStore } from './createStore';
import type { IExtCodeRef } from './extCodeRef';
import type { IInstallmentOption } from './installment';

/** The header of a proposal, which goes back to the insurer when the proposal is priced anew. */
export interface IProposalHeader {
  agencyCode: string | null;
  campaignInfo: { campaignCode: string; campaignSale: IExtCodeRef };
  currency: string;
  /** "DD-MM-YYYY" */
  policyStartDate: string;
  policyTypeVORef: IExtCodeRef;
  productTypeVORef: IExtCodeRef;
  salesChannelVORef: IExtCodeRef;
}

export interface IProposalCover {
  coverExtCode: IExtCodeRef;
  coverInsuranceAmountSystem: number | string;
}

/** The dwelling that a housing proposal insures. */
export interface IProposalDwelling {
  buildingConstructionYear: string;
  grossBuildingArea: number;
  goodSumInsured: number;
  buildingSumInsured: number;
  /** "HASHOUSE", "RENTER" or "RENTINGMYHOUSE" */
  policyInsured: string;
  /** The home stands empty for long periods. */
  houseUsaged: boolean;
}

/** One proposal as the insurer's lists carry it. The fields at the end exist for some products only. */
export interface IProposal {
  proposalNumber: string;
  revisionNumber: string | number;
  proposalGroup: string;
  proposalSubGroup: string;
  /** False: the list of open proposals leaves it out. */
  activeProposal: boolean;
  /** False: it can be viewed, but not bought in the app. */
  proposalValid: boolean;
  /** "DD-MM-YYYY" */
  validUntil: string;
  type: string;

  policyName: string;
  policyNumber: string;
  policyType: IExtCodeRef;
  policyHeader: IProposalHeader;
  policyPackageVORef: string | IExtCodeRef;
  endorsementTypeVORef: IExtCodeRef | null;
  leadingIntermediaryName: string;
  coverList: IProposalCover[];

  grossPremium: number;
  currency: IExtCodeRef;
  paymentCacheId: string;
  availableInstallments: IInstallmentOption[];
  percentageOfSurcharge: number;
  noClaimBonusRate: string;
  affinityDiscountRate: string;
  affinityDiscountValue: string;
  familyAffinityTypeVORef: IExtCodeRef;

  /** Height and weight must be asked before this health proposal is bought. */
  hasStatusAttrId: boolean;
  make: string;
  licencePlateInfo: { plateCityCode: string; plateNumber: string };
  address: string;

  /** "RENEWAL" when it renews a policy. */
  proposalType?: string;
  /** Health: the network first, then the package. */
  refType?: IExtCodeRef[];
  vdkAssetFire?: IProposalDwelling;
  /** National address code of the dwelling. */
  uavt?: string;
  bankInfo?: IExtCodeRef;
  bankBranchInfo?: IExtCodeRef;
  loanAgreementNumber?: string;
  financeInfo?: IExtCodeRef;
}

const emptyRef = (): IExtCodeRef => ({ extCode: '', id: '', value: '' });

const emptyDetailedRef = (): IExtCodeRef => ({
  ...emptyRef(),
  detailValue: '',
  mainDescriptionExtCode: '',
});

const emptyProposal = (): IProposal => ({
  proposalNumber: '',
  revisionNumber: '',
  proposalGroup: 'TRAVEL',
  proposalSubGroup: '',
  activeProposal: false,
  proposalValid: false,
  validUntil: '',
  type: '',

  policyName: '',
  policyNumber: '',
  policyType: emptyDetailedRef(),
  policyHeader: {
    agencyCode: '',
    campaignInfo: { campaignCode: '', campaignSale: emptyRef() },
    currency: '',
    policyStartDate: '',
    policyTypeVORef: emptyRef(),
    productTypeVORef: emptyRef(),
    salesChannelVORef: emptyRef(),
  },
  policyPackageVORef: '',
  endorsementTypeVORef: null,
  leadingIntermediaryName: '',
  coverList: [],

  grossPremium: 0,
  currency: { extCode: '', value: '', detailValue: '', mainDescriptionExtCode: '' },
  paymentCacheId: '',
  availableInstallments: [],
  percentageOfSurcharge: 0,
  noClaimBonusRate: '',
  affinityDiscountRate: '',
  affinityDiscountValue: '',
  familyAffinityTypeVORef: emptyDetailedRef(),

  hasStatusAttrId: false,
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
