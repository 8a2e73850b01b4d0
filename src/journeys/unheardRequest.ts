import { AlertController } from '../controllers/overlayControllers';
import { openArea } from '../navigation/areas';

const MAYBE_SENT =
  'İşleminizin sonucu öğrenilemedi, talebiniz bize ulaşmış olabilir. Lütfen tekrar denemeden önce bildirimlerinizi kontrol ediniz.';

/** A second try could bring the customer a second tow truck: he looks first at what the insurer has by now. */
export function showWhatHasArrived() {
  openArea('ReachUs', { screen: 'PreviousMessages', params: { single: false } });
  new AlertController().lastingWarning('Uyarı', MAYBE_SENT);
}
