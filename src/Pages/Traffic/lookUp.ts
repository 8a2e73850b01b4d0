import { getPolicyAssetDetails } from '../../services/vehicle';
import { buyer, useTempTrafficStore } from '../../stores';

/** What the registries know of the car that is to be insured: by its plate, or by its document as well. */
export function lookUp() {
  const { plateInfo, registryInfo } = useTempTrafficStore.inFront();
  return getPolicyAssetDetails({
    _getPolicyAssetDetailsRequest: {
      externalContactNumber: buyer().externalContactNumber,
      ...plateInfo,
      ...registryInfo,
      policyType: '410',
      productType: '1000031',
      asbisRefNo: '',
    },
  });
}
