import { getPolicyAssetDetails } from '../../services/vehicle';
import { buyer, useTempTrafficStore } from '../../stores';
import type { Area } from '../../stores/areas';

/** What the registries know of the car that is to be insured: by its plate, or by its document as well. */
export function lookUp(area: Area) {
  const { plateInfo, registryInfo } = useTempTrafficStore.in(area);
  return getPolicyAssetDetails({
    _getPolicyAssetDetailsRequest: {
      externalContactNumber: buyer(area).externalContactNumber,
      ...plateInfo,
      ...registryInfo,
      policyType: '410',
      productType: '1000031',
      asbisRefNo: '',
    },
  });
}
