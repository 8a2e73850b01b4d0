import type { IExtCodeRef } from './extCodeRef';

/** The policy that a new vehicle policy follows, as the back-end wants it back with a request. */
export interface IReferencePolicy {
  agencyCode: string;
  /** Bonus-malus step of the policy, and of the one before it. */
  currentBm: string;
  previousBm: string;
  delaySurcharge: string;
  percentageOfSurcharge: string;
  policyEndDate: string;
  policyNumber: string;
  renewalNumber: string;
  subAgencyCode: string;
  insuranceCompanyCode: string;
}

/** A vehicle and its current policy, as a look-up found them. */
export interface IPolicyAssetDetails {
  policyEndDate: string;
  agencyCode: string;
  modelYear: number;
  motorNumber: string;
  vinNumber: string;
  mainModel: IExtCodeRef;
  mainVehicleType: IExtCodeRef;
  make: IExtCodeRef;
  model: IExtCodeRef;
  ownershipDocumentDate: string;
  purposeOfUsage: IExtCodeRef;
  transportationFlag: boolean;
  vehicleType: IExtCodeRef;
  referencePolicy?: IReferencePolicy;
}

/** A cover of a vehicle proposal: its label, its amount and its code. */
export interface IVehicleCover {
  value: string;
  extCode: string;
  coverExtCode: string | null;
}

export const emptyReferencePolicy = (): IReferencePolicy => ({
  agencyCode: '',
  currentBm: '',
  previousBm: '',
  delaySurcharge: '',
  percentageOfSurcharge: '',
  policyEndDate: '',
  policyNumber: '',
  renewalNumber: '',
  subAgencyCode: '',
  insuranceCompanyCode: '',
});

const nothingChosen = (): IExtCodeRef => ({ extCode: '', value: '' });

export const emptyPolicyAssetDetails = (): IPolicyAssetDetails => ({
  policyEndDate: '',
  agencyCode: '',
  modelYear: 0,
  motorNumber: '',
  vinNumber: '',
  mainModel: nothingChosen(),
  mainVehicleType: nothingChosen(),
  make: nothingChosen(),
  model: nothingChosen(),
  ownershipDocumentDate: '',
  purposeOfUsage: nothingChosen(),
  transportationFlag: false,
  vehicleType: nothingChosen(),
});
