/*
 * Keeps the plate, the registry document, the asset details and the offered proposals of one
 * traffic insurance purchase. The methods here only clear; no setter for filling the fields is
 * defined.
 */
import { createStore } from './createStore';
import type { IOffer } from './offer';
import { emptyPolicyAssetDetails, type IPolicyAssetDetails, type IVehicleCover } from './vehicle';

export interface ITrafficProposal extends IOffer {
  covers: IVehicleCover[];
  affinityName?: string;
  affinityDiscount?: number;
  percentageOfSurcharge?: number;
}

interface TrafficPurchase {
  plateInfo: { plateCityCode: string; plateNumber: string };
  registryInfo: { registrySerialCode: string; registrySerialNumber: string };
  policyAssetDetails: IPolicyAssetDetails;
  proposals: ITrafficProposal[];
}

/** The compulsory traffic insurance being bought: the vehicle and the packages offered for it. */
export const useTempTrafficStore = createStore(
  'useTempTrafficStore',
  (): TrafficPurchase => ({
    plateInfo: { plateCityCode: '', plateNumber: '' },
    registryInfo: { registrySerialCode: '', registrySerialNumber: '' },
    policyAssetDetails: emptyPolicyAssetDetails(),
    proposals: [],
  }),
  ({ reset }) => ({
    // Leaves plate, registry data and proposals in place, so the vehicle stays identified while
    // its details are emptied. `clearTrafficObject` drops those too.
    clearPolicyAssetDetails: () => reset('policyAssetDetails'),
    clearTrafficObject: () => reset(),
  }),
);
