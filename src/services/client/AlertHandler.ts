import { AlertController } from '../../controllers/overlayControllers';
import { type BackendAnswer, type BackendRequest, reasonOf } from './backend.types';
import { tellFailure } from './tellFailure';

/** What the customer sees when a call fails, before the screen that made it says anything. */
export const AlertHandler = {
  handleHttpError(
    request: BackendRequest,
    answer: BackendAnswer | undefined,
    isSameSession: () => boolean,
  ) {
    if (answer?.status === 503) new AlertController().blocker('Bilgilendirme', reasonOf(answer));
    else AlertHandler.showServerAlert(request, answer, isSameSession);
  },

  showServerAlert(
    { isQuiet }: BackendRequest,
    answer: BackendAnswer | undefined,
    isSameSession: () => boolean,
  ) {
    if (!isQuiet) tellFailure(answer, isSameSession);
  },
};
