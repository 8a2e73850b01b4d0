import { stillWanted } from '../../navigation/heard';
import { getPolicyAssetDetailsObject } from '../../Purchase/Vehicle/vehicleRecord';
import { isOutage, reasonOf } from '../../services/client/backend.types';
import { isUnknownVehicle } from '../../services/vehicle';
import { useTempTrafficStore } from '../../stores';
import type { Area } from '../../stores/areas';
import { lookUp } from './lookUp';

/** What a look-up has led to; nothing when nobody waits for it any more. */
interface Finding {
  /** The customer goes on, perhaps to type in by hand what the registries do not know. */
  canGoOn: boolean;
  /** What he has to hear, unless he has been told already that nothing works. */
  warning?: string;
}

/** Looks for a second-hand car by the serial of its registration document. */
export async function findByDocument(
  area: Area,
  registrySerialCode: string,
  registrySerialNumber: string,
): Promise<Finding | undefined> {
  const purchase = useTempTrafficStore.in(area);
  purchase.setRegistryInfo({ registrySerialCode, registrySerialNumber });
  const isWanted = stillWanted();
  try {
    const found = await lookUp(area);
    if (!(await isWanted())) return undefined;
    // The registry may still know the day on which the car was registered for its last owner.
    const car = getPolicyAssetDetailsObject({ ...found, vehicleRegistryDetails: undefined });
    purchase.setPolicyAssetDetails(car);
    return { canGoOn: true };
  } catch (failure) {
    if (!(await isWanted())) return undefined;
    purchase.clearPolicyAssetDetails();
    if (isOutage(failure)) return { canGoOn: false };
    return { canGoOn: isUnknownVehicle(failure), warning: reasonOf(failure) };
  }
}
