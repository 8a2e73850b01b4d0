import { warnOfFailure } from '../../Purchase/warn';
import { isUnknownVehicle } from '../../services/vehicle';
import { useTempCascoStore } from '../../stores';

/** A vehicle that the registries do not know is typed in by hand. Other faults stop the customer. */
export function handleFailedLookUp(failure: unknown, openCarInfo: () => void) {
  useTempCascoStore.inFront().clearPolicyAssetDetails();
  if (isUnknownVehicle(failure)) openCarInfo();
  warnOfFailure(failure);
}
