import { AlertController } from '../controllers/overlayControllers';
import { isOutage, reasonOf } from '../services/client/backend.types';

/** For what the customer can only take note of. */
export const warn = (message?: string) => new AlertController().warning('Uyarı', message);

/** Tells why a call has failed that is quiet otherwise. */
export function warnOfFailure(failure: unknown) {
  if (!isOutage(failure)) warn(reasonOf(failure));
}
