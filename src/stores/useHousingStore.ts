import { createStore } from './createStore';
import type { InsurerKey, IOffer } from './offer';

/** Who lives in the home: its owner, the customer as a tenant, or the owner's tenants. */
type PolicyInsured = 'HASHOUSE' | 'RENTER' | 'RENTINGMYHOUSE';

/** All that the customer and an old policy say about the home, from which its price is asked. */
export interface IHousingQuote {
  renewal: boolean;
  bankInfo: string;
  bankBranchInfo: string;
  financeInfo: string;
  loanAgreementNumber: string;
  uavtCode: string;
  address: string;
  agencyCode: string;
  salesChannel: string;
  policyStartDate: string;
  policyEndDate: string;
  goodSumInsured: number;
  minGoodSumInsured: number;
  maxGoodSumInsured: number;
  buildingSumInsured: number;
  minBuildingSumInsured: number;
  maxBuildingSumInsured: number;
  /** A `PolicyInsured`, or what else the insurer knows. */
  policyInsured: string;
  /** The home stands empty for long periods. */
  houseUsaged: boolean;
  /** The home carries a mortgage or a loan. */
  mortgageFlag: boolean;
  externalContactNumber: string;
  bondedExternalContactNumber?: string;
  policyTypeExtCode: string;
  productTypeExtCode: string;
  productTypeVoRef: string;
  storeyArea: number;
  buildingConstructionYear: string;
  constructionDate: string;
  constructionFloor: string;
  supCoverFamilyPackage: string;
  supCoverMachinePackage: string;
  thereAreHomeAccidentsAndOthers: boolean;
  thereAreLiftAndOthers: boolean;
  campaignExtCode: string;
  campaignCodeNumber: string;
  proposalNumber: InsurerKey;
  revisonNumber: InsurerKey;
  marketingAuth: boolean;
  /** The earthquake policy to renew with this one: its numbers, joined by "/". */
  daskRenewalInfo: string;
  policyInfo: {
    policyNumber: string;
    renewalNumber: string;
    endorsementNumber: string;
    revisionNumber: string;
    proposalNumber: string;
    tckn: string;
    searchType: 'POLICY' | 'RENEWAL' | '';
  };
}

export interface IHousingCover {
  extCode: string;
  /** The amount covered, 0 for a cover without one. */
  value: string;
  mainDescriptionExtCode?: string;
}

/** The insurer's offer for the home. */
export interface IProposalResidence extends IOffer {
  covers: IHousingCover[];
  /** An earthquake policy has to be bought or renewed first. */
  daskRequired: boolean;

  /** Such as his profession. The rates are in percent. */
  affinityValue?: string;
  affinityDiscountRate?: number;
  renewalDiscount?: number;
}

/** A cover as the customer sees it in the list of his covers. */
export interface HousingGuarantee {
  id: string;
  guarantee: string;
  price: string;
  assetName: string;
}

const emptyQuote = (): IHousingQuote => ({
  renewal: false,
  bankInfo: '',
  bankBranchInfo: '',
  financeInfo: '',
  loanAgreementNumber: '',
  uavtCode: '',
  address: '',
  agencyCode: '',
  salesChannel: '',
  policyStartDate: '',
  policyEndDate: '',
  goodSumInsured: 0,
  minGoodSumInsured: 0,
  maxGoodSumInsured: 0,
  buildingSumInsured: 0,
  minBuildingSumInsured: 0,
  maxBuildingSumInsured: 0,
  policyInsured: '',
  houseUsaged: false,
  mortgageFlag: false,
  externalContactNumber: '',
  policyTypeExtCode: '',
  productTypeExtCode: '',
  productTypeVoRef: '',
  storeyArea: 0,
  buildingConstructionYear: '',
  constructionDate: '',
  constructionFloor: '',
  supCoverFamilyPackage: '',
  supCoverMachinePackage: '',
  thereAreHomeAccidentsAndOthers: false,
  thereAreLiftAndOthers: false,
  campaignExtCode: '',
  campaignCodeNumber: '',
  proposalNumber: '',
  revisonNumber: '',
  marketingAuth: false,
  daskRenewalInfo: '',
  policyInfo: {
    policyNumber: '',
    renewalNumber: '',
    endorsementNumber: '',
    revisionNumber: '',
    proposalNumber: '',
    tckn: '',
    searchType: '',
  },
});

const emptyOffer = (): IProposalResidence => ({
  proposalNumber: '',
  revisionNumber: '',
  paymentCacheId: '',
  availableInstallments: [],
  grossPremiumTl: 0,
  covers: [],
  daskRequired: false,
});

interface HousingPurchase {
  residanceCalculatePremium: IHousingQuote;
  proposal: IProposalResidence;
  guaranteesArray: HousingGuarantee[];
  proposalNumberForRenewal: InsurerKey;
  revisionNumberForRenewal: InsurerKey;
  daskRequired: boolean;
}

/** Leaves out what only an old policy or an open proposal brings. */
const newPurchase = (): HousingPurchase => ({
  residanceCalculatePremium: emptyQuote(),
  proposal: emptyOffer(),
  guaranteesArray: [],
  proposalNumberForRenewal: '',
  revisionNumberForRenewal: '',
  daskRequired: false,
});

const wholeNumber = (text: string) => Number.parseInt(text, 10);

/** `answer` is the position of the customer's answer, or the code that an open proposal holds. */
function insuredFrom(answer: number | string): PolicyInsured {
  if (answer === 1 || answer === 'RENTER') return 'RENTER';
  if (answer === 2 || answer === 'RENTINGMYHOUSE') return 'RENTINGMYHOUSE';
  return 'HASHOUSE';
}

/** The housing insurance being bought or renewed: the home, and the insurer's offer for it. */
export const useHousingStore = createStore(
  'useHousingStore',
  (): HousingPurchase => ({
    ...newPurchase(),
    residanceCalculatePremium: { ...emptyQuote(), bondedExternalContactNumber: '' },
  }),
  ({ get, set }) => {
    const setInQuote = (change: Partial<IHousingQuote>) =>
      set({ residanceCalculatePremium: { ...get().residanceCalculatePremium, ...change } });
    const policyInfo = () => get().residanceCalculatePremium.policyInfo;

    return {
      setInQuote,
      setAddress: (address: string) => setInQuote({ address }),
      setUavtCodeForHousing: (uavtCode: string) => setInQuote({ uavtCode }),
      setBuildingConstructionYear: (buildingConstructionYear: string) =>
        setInQuote({ buildingConstructionYear }),
      setStoreyArea: (area: string) => setInQuote({ storeyArea: wholeNumber(area) }),

      setGoodSumInsured: (goodSumInsured: number) => setInQuote({ goodSumInsured }),
      setMinGoodSumInsured: (minGoodSumInsured: number) => setInQuote({ minGoodSumInsured }),
      setMaxGoodSumInsured: (maxGoodSumInsured: number) => setInQuote({ maxGoodSumInsured }),
      setBuildingSumInsured: (buildingSumInsured: number) => setInQuote({ buildingSumInsured }),
      setMinBuildingSumInsured: (minBuildingSumInsured: number) =>
        setInQuote({ minBuildingSumInsured }),
      setMaxBuildingSumInsured: (maxBuildingSumInsured: number) =>
        setInQuote({ maxBuildingSumInsured }),

      setBankInfoHousing: (bankInfo: string) => setInQuote({ bankInfo }),
      setBankBranchInfoHousing: (bankBranchInfo: string) => setInQuote({ bankBranchInfo }),
      setFinanceInfoHousing: (financeInfo: string) => setInQuote({ financeInfo }),
      setLoanAgreementNumberHousing: (loanAgreementNumber: string) =>
        setInQuote({ loanAgreementNumber }),

      setAgencyHousing: (agencyCode: string) => setInQuote({ agencyCode }),
      setExternalContactNumber: (externalContactNumber: string) =>
        setInQuote({ externalContactNumber }),
      setPolicyStartDate: (policyStartDate: string) => setInQuote({ policyStartDate }),
      setPolicyEndDate: (policyEndDate: string) => setInQuote({ policyEndDate }),
      setThereAreHomeAccidentsAndOthers: (thereAreHomeAccidentsAndOthers: boolean) =>
        setInQuote({ thereAreHomeAccidentsAndOthers }),
      setThereAreLiftAndOthers: (thereAreLiftAndOthers: boolean) =>
        setInQuote({ thereAreLiftAndOthers }),
      setRenewalPolicyHousing: (policyNumber: string) =>
        setInQuote({ policyInfo: { ...policyInfo(), policyNumber } }),

      setGeneralInformationForHousing: (
        area: string,
        marketingAuth: boolean,
        externalContactNumber: string,
        tckn: string,
        processAnswer: string,
      ) => {
        const isNewPolicy = processAnswer === 'Yeni Konut poliçesi yapmak istiyorum';
        setInQuote({
          storeyArea: wholeNumber(area),
          marketingAuth,
          externalContactNumber,
          policyInfo: { ...policyInfo(), tckn, searchType: isNewPolicy ? 'POLICY' : 'RENEWAL' },
        });
      },

      /**
       * Takes the positions of the answers on the page about the home, where "no" comes first for
       * the empty periods and "yes" comes first for the mortgage.
       */
      setHouseInformationForHousing: (insured: number | string, usage: number, mortgage: number) =>
        setInQuote({
          policyInsured: insuredFrom(insured),
          houseUsaged: usage !== 0,
          mortgageFlag: mortgage === 0,
        }),

      setProposalResponse: (proposal: IProposalResidence) => set({ proposal }),
      clearHousing: () => set(newPurchase()),
    };
  },
);
