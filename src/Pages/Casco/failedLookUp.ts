import { warn } from '../../Purchase/warn';
import { reasonOf } from '../../services/client/backend.types';
import { isUnknownVehicle } from '../../services/vehicle';
import { useTempCascoStore } from '../../stores';

/** A vehicle that the registries do not know is typed in by hand. Other faults stop the customer. */
export function handleFailedLookUp(failure: unknown, openCarInfo: () => void) {
  useTempCascoStore.getState().clearPolicyAssetDetails();
  if (isUnknownVehicle(failure)) openCarInfo();
  warn(reasonOf(failure));
}
