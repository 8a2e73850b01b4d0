/*
 * Shows the success message shared by both ways of requesting a cancellation.
 */
import { AlertController } from '../../../controllers/overlayControllers';

export const tellRequested = () =>
  new AlertController().success(
    'Talebiniz Başarıyla Oluşturuldu!',
    'Talebiniz oluşturulmuştur. En kısa sürede sizinle iletişime geçeceğiz.',
  );
