import { settings } from '../settings';
import { openAddress } from './openAddress';

/** The customer call centre, as customers read its number: "0850 000 00 00", on a single line. */
export const callCenterNumber = settings.callCenter.replace(
  /^\+90(\d{3})(\d{3})(\d\d)(\d\d)$/,
  '0$1\u00a0$2\u00a0$3\u00a0$4',
);

export const callCallCenter = () => openAddress(`tel:${settings.callCenter}`);
