/*
 * Tells the customer that a search has found nothing, in words for agencies or for auto services.
 * Its button runs `onPress` alone, while closing the window calls `setVisible(false)`, so an owner
 * can lead on from the button to another window instead of just closing this one.
 */
import { DialogWindow } from '../../Components/Overlays/DialogWindow';
import { Picture } from '../../Components/Picture';
import { useIdentifier } from '../../Components/useIdentifier';

interface NotFoundModalProps {
  visible: boolean;
  setVisible: (isVisible: boolean) => void;
  onPress: () => void;
  /** Agencies have been looked for, and not auto services. */
  agency: boolean;
}

export function NotFoundModal({ visible, setVisible, onPress, agency }: NotFoundModalProps) {
  const identify = useIdentifier();
  const wanted = agency ? 'Acente' : 'Oto Servis';
  return (
    <DialogWindow
      isOpen={visible}
      picture={<Picture group="TheNearest" name="search" style={{ alignSelf: 'center' }} />}
      title={`Aradığınız Kriterde ${wanted} Bulunamamıştır`}
      buttons={[{ label: 'Tamam', action: onPress }]}
      onClose={() => setVisible(false)}
      identifiers={{ close: identify('notFoundClose'), buttons: [identify('notFoundButton')] }}
    />
  );
}
