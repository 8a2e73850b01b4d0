import type { IExtCodeRef } from './extCodeRef';

/** The policy that a new vehicle policy follows. The insurer wants it back with his record of claims. */
export interface IReferencePolicy {
  agencyCode: string;
  policyEndDate: string;
  policyNumber: string;
  insuranceCompanyCode: string;
  asItCame: Record<string, unknown>;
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
  /** As the registries tell it, or in words as the customer does. */
  transportationFlag: boolean | 'true' | 'false';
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
  policyEndDate: '',
  policyNumber: '',
  insuranceCompanyCode: '',
  asItCame: {},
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
