import { createStore } from './createStore';
import type { InsurerKey } from './offer';

interface BuildingOption {
  key: string;
  value: string;
}

/** The answers that the back-end accepts about a building. */
export interface IBuildingInformation {
  BuildingConstructionUsageType: BuildingOption[];
  BuildingFloorSize: BuildingOption[];
  BuildingStatus: BuildingOption[];
  BuildingType: BuildingOption[];
  BuildingYears: BuildingOption[];
  InsurerRoles: BuildingOption[];
}

export const noTitleDeed = {
  deedFloor: '',
  deedPostalCode: '',
  deedLandBlock: '',
  deedLandSheet: '',
  deedLandLot: '',
  deedAddressPage: '',
  deedTabubolumno: '',
  deedEvraktarih: '',
};

const emptyApplication = () => ({
  uavtCode: '',
  riskAddress: '',
  isRenewalPolicy: false,

  // The building. "Text" names what the customer reads for the code in the field before it.
  insurantRole: '',
  insurantRoleText: '',
  constractionUsageType: '',
  constractionUsageTypeText: '',
  constructionType: '',
  constructionTypeText: '',
  constructionDates: '',
  constructionDateText: '',
  constractionFloor: '',
  constractionFloorText: '',
  constractionDamage: '',
  constructionDamageText: '',
  storeyArea: '',
  buildingInfo: undefined as IBuildingInformation | undefined,

  ...noTitleDeed,

  // The creditor that the flat is pledged to.
  bankInfo: '',
  bankBranchInfo: '',
  financeInfo: '',
  loanAgreementNumber: '',

  // The policy and its price.
  agencyCode: '',
  externalContactNumber: '',
  policyStartDate: '',
  policyEndDate: '',
  grossPremiumTl: 0,
  renewalDiscount: 0,
  renewalNumber: '',
  conversationId: '' as InsurerKey,
  paymentCacheId: '' as InsurerKey,
});

/** The application for the compulsory earthquake insurance, new or renewed. */
export const useDaskStore = createStore('useDaskStore', emptyApplication, ({ get, set }) => ({
  setConstrationUsageType: (constractionUsageType: string) => set({ constractionUsageType }),
  setConstrationUsageTypeText: (constractionUsageTypeText: string) =>
    set({ constractionUsageTypeText }),
  setConstrationFloor: (constractionFloor: string) => set({ constractionFloor }),
  setConstrationFloorText: (constractionFloorText: string) => set({ constractionFloorText }),
  setConstrationDamage: (constractionDamage: string) => set({ constractionDamage }),
  setLoanAgrementNumber: (loanAgreementNumber: string) => set({ loanAgreementNumber }),
  clearDask: () => {
    const { insurantRoleText, paymentCacheId, buildingInfo } = get();
    set({ ...emptyApplication(), insurantRoleText, paymentCacheId, buildingInfo });
  },
}));
