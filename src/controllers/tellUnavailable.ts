import { AlertController } from './overlayControllers';

/** For failures that the client does not announce by itself. */
export const tellUnavailable = (reason?: unknown) =>
  new AlertController().alert(
    'Hata',
    (typeof reason === 'string' && reason) ||
      'Şu anda işleminizi gerçekleştiremiyoruz. Lütfen daha sonra tekrar deneyiniz',
  );
