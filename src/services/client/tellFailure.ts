import { AlertController, WINDOW_CLOSING } from '../../controllers/overlayControllers';
import { isOutage, reasonOf } from './backend.types';
import { sameSession } from './lateAnswers';

/**
 * Tells the customer why a call has failed. The client does so by itself, but for quiet calls: their
 * callers do, where his press would end in silence. Of a session that has ended he knows already.
 */
export function tellFailure(failure: unknown, isSameSession = sameSession()) {
  if (isOutage(failure)) return;
  setTimeout(() => {
    if (isSameSession()) new AlertController().alert('Uyarı', reasonOf(failure));
  }, WINDOW_CLOSING);
}
