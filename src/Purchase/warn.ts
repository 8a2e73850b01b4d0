import { AlertController } from '../controllers/overlayControllers';

/** For what the customer can only take note of. */
export const warn = (message?: string) => new AlertController().warning('Uyarı', message);
