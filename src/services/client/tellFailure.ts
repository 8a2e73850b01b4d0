import { AlertController } from '../../controllers/overlayControllers';
import { isRecord, reasonOf } from './backend.types';

/** Until the veil is gone: an iPhone opens no window while another one closes. */
const ALERT_DELAY = 400;

/** Announces the failure of a quiet call, where the customer's press would end in silence. */
export function tellFailure(failure: unknown) {
  // Of an outage he knows, and that message stays.
  if (isRecord(failure) && failure.status === 503) return;
  setTimeout(() => new AlertController().alert('Uyarı', reasonOf(failure)), ALERT_DELAY);
}
