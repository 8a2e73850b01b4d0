import { AlertController } from '../../controllers/overlayControllers';
import { type BackendAnswer, type BackendRequest, refusal } from './backend.types';

const ALERT_DELAY = 400;
export const NO_CONNECTION = 'Lütfen internet bağlantınızı kontrol edip tekrar deneyiniz.';

const alertController = new AlertController();

/** What the customer sees when a call fails, before the screen that made it says anything. */
export const AlertHandler = {
  handleHttpError(request: BackendRequest, answer?: BackendAnswer) {
    switch (answer?.status) {
      case 200:
      case 403:
        return;
      case 503:
        alertController.blocker('Bilgilendirme', refusal(answer).exceptionMsg);
        return;
      default:
        AlertHandler.showServerAlert(request, answer);
    }
  },

  showServerAlert({ isQuiet }: BackendRequest, answer?: BackendAnswer) {
    if (isQuiet) return;
    const message = answer ? refusal(answer).exceptionMsg : NO_CONNECTION;
    setTimeout(() => alertController.alert('Uyarı', message), ALERT_DELAY);
  },
};
