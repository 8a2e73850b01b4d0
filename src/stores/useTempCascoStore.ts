/*
 * Holds what is gathered while a casco is bought: how the vehicle is identified, its asset
 * details, an earlier policy and the proposals with their covers. Setters write single values, and
 * the clearing methods put either one named part or the whole purchase back to its initial value.
 * The proposals, the amount and the selections have no setter of their own here.
 */
import { createStore } from './createStore';
import type { IOffer } from './offer';
import {
  emptyPolicyAssetDetails,
  emptyReferencePolicy,
  type IPolicyAssetDetails,
  type IReferencePolicy,
  type IVehicleCover,
} from './vehicle';

/** How the customer identifies the vehicle. */
export interface CascoProcessTypeInfo {
  /** Whether the vehicle has a plate yet. */
  processType: '' | 'Plakam Var' | 'Plakam Yok';
  cityCode: string;
  plate: string;
  licenseCode: string;
  licenseNumber: string;
}

/** What the customer has had added to a package. */
export interface IAddedCovers {
  glassDamage: boolean;
  financialResponsibility: boolean;
}

export interface ICascoProposal extends IOffer {
  packageType: string;
  packageName?: string;
  cascoProductName?: string;
  policyTypeCode: string;
  covers: IVehicleCover[];
  affinityName?: string;
  affinityDiscount?: number;
  discountRate?: number;
  percentageOfSurcharge?: number;
  /** Kept here beside the price that holds them. */
  addedCovers?: IAddedCovers;
}

interface CascoPurchase {
  processTypeInfo: CascoProcessTypeInfo;
  policyAssetDetails: IPolicyAssetDetails;
  isValidGlassDamageCover: boolean;
  isValidIncreasedFinancialResponsibility: boolean;
  vehicleAmount: number;
  proposals: ICascoProposal[];
  oldCascoReference: IReferencePolicy;
  selectedAgencyNumber: string;
  /**
   * A position in `proposals`. It starts at 0 while that list starts empty, so a reader must
   * expect to find no proposal there.
   */
  selectedProposalIndex: number;
}

/** The casco being bought, usage-based or not: the vehicle, its history and the proposals for it. */
export const useTempCascoStore = createStore(
  'useTempCascoStore',
  (): CascoPurchase => ({
    processTypeInfo: {
      processType: '',
      cityCode: '',
      plate: '',
      licenseCode: '',
      licenseNumber: '',
    },
    policyAssetDetails: emptyPolicyAssetDetails(),
    isValidGlassDamageCover: false,
    isValidIncreasedFinancialResponsibility: false,
    vehicleAmount: 0,
    proposals: [],
    oldCascoReference: emptyReferencePolicy(),
    selectedAgencyNumber: '',
    selectedProposalIndex: 0,
  }),
  ({ get, set, reset }) => ({
    // The nested object is replaced as a whole, so the current one is spread first. Without that,
    // setting the city code would drop the plate, the licence fields and the process type.
    setCityCode: (cityCode: string) =>
      set({ processTypeInfo: { ...get().processTypeInfo, cityCode } }),
    setPlate: (plate: string) => set({ processTypeInfo: { ...get().processTypeInfo, plate } }),
    setGlassDamageCoverValidity: (isValid: boolean) => set({ isValidGlassDamageCover: isValid }),
    setIncreasedFinancialResponsibilityCoverValidity: (isValid: boolean) =>
      set({ isValidIncreasedFinancialResponsibility: isValid }),
    // Just the vehicle's details go back to empty; the plate, the proposals and the selections
    // stay as they are.
    clearPolicyAssetDetails: () => reset('policyAssetDetails'),
    clearOldCascoReference: () => reset('oldCascoReference'),
    clearCascoObject: () => reset(),
  }),
);
