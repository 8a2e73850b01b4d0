import { warnOfFailure } from '../../Purchase/warn';
import { isUnknownVehicle } from '../../services/vehicle';
import { useTempCascoStore } from '../../stores';
import type { Area } from '../../stores/areas';

/** A vehicle that the registries do not know is typed in by hand. Other faults stop the customer. */
export function handleFailedLookUp(area: Area, failure: unknown, openCarInfo: () => void) {
  useTempCascoStore.in(area).clearPolicyAssetDetails();
  if (isUnknownVehicle(failure)) openCarInfo();
  warnOfFailure(failure);
}
