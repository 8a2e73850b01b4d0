import { getPolicyAssetDetails } from '../../services/vehicle';
import { useContact, useTempTrafficStore } from '../../stores';

/** What the registries know of the car that is to be insured: by its plate, or by its document as well. */
export function lookUp() {
  const { plateInfo, registryInfo } = useTempTrafficStore.getState();
  return getPolicyAssetDetails({
    _getPolicyAssetDetailsRequest: {
      externalContactNumber: useContact.getState().externalContactNumber,
      ...plateInfo,
      ...registryInfo,
      policyType: '410',
      productType: '1000031',
      asbisRefNo: '',
    },
  });
}
