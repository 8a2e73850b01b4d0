import { warn } from '../../Purchase/warn';
import { NO_CONNECTION } from '../../services/client/AlertHandler';
import { refusal } from '../../services/client/backend.types';
import { useTempCascoStore } from '../../stores';

const NO_DATA = 'GD3000572';

/** A vehicle that the registries do not know is typed in by hand. Other faults stop the customer. */
export function handleFailedLookUp(failure: unknown, openCarInfo: () => void) {
  const { exceptionCode, exceptionMsg } = refusal(failure);
  useTempCascoStore.getState().clearPolicyAssetDetails();
  if (exceptionCode === NO_DATA) openCarInfo();
  warn(exceptionMsg ?? NO_CONNECTION);
}
