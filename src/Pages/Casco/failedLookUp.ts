import { warn } from '../../Purchase/warn';
import { reasonOf, refusal } from '../../services/client/backend.types';
import { useTempCascoStore } from '../../stores';

const NO_DATA = 'GD3000572';

/** A vehicle that the registries do not know is typed in by hand. Other faults stop the customer. */
export function handleFailedLookUp(failure: unknown, openCarInfo: () => void) {
  useTempCascoStore.getState().clearPolicyAssetDetails();
  if (refusal(failure).exceptionCode === NO_DATA) openCarInfo();
  warn(reasonOf(failure));
}
