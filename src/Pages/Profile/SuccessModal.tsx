/*
 * Provides a confirmation window with a check mark and one button, and a ready form of it for
 * changed customer data. The caller holds the open state; the window reports through onClose that
 * it should be closed, and the button additionally runs onContinue if there is one.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { DialogWindow } from '../../Components/Overlays/DialogWindow';
import { useIdentifier } from '../../Components/useIdentifier';
import { goOn } from '../../navigation/areas';
import { useColors } from '../../theme';

interface SuccessDialogProps {
  /**
   * The stem of the identifiers: 'successModal' also gives 'successModalCloseButton' and
   * 'successModalContinue'.
   */
  control?: string;
  isOpen: boolean;
  title: string;
  /**
   * Runs for the cross and for "Tamam" alike, and must set isOpen to false, since the window keeps
   * no state of its own.
   */
  onClose: () => void;
  /** For "Tamam", where that does more than to close it. */
  onContinue?: () => void;
}

/** Confirms what has been saved. */
export function SuccessDialog({
  control = 'successModal',
  isOpen,
  title,
  onClose,
  onContinue,
}: SuccessDialogProps) {
  const identify = useIdentifier();
  // Closes before going on, so the open state is already cleared when onContinue moves to another
  // page.
  const proceed = () => {
    onClose();
    onContinue?.();
  };
  return (
    <DialogWindow
      isOpen={isOpen}
      identifier={identify(control)}
      picture={<Badge />}
      title={title}
      buttons={[{ label: 'Tamam', action: proceed }]}
      onClose={onClose}
      identifiers={{
        close: identify(`${control}CloseButton`),
        buttons: [identify(`${control}Continue`)],
      }}
    />
  );
}

/**
 * The check mark in the theme's primary colour, inside a pale ring.
 */
function Badge() {
  const { primary } = useColors();
  return (
    <View style={styles.ring}>
      <View style={[styles.circle, { backgroundColor: primary }]}>
        <Icon name="Checkmark" size={44} color="white" strokeWidth={20} />
      </View>
    </View>
  );
}

/**
 * Shaped so that a useState pair can be passed straight in.
 */
interface SuccessModalProps {
  showSuccessModal: boolean;
  setShowSuccessModal: (isShown: boolean) => void;
}

/** Tells the customer that his data have been changed. "Tamam" takes him on, the cross does not. */
export const SuccessModal = ({ showSuccessModal, setShowSuccessModal }: SuccessModalProps) => (
  <SuccessDialog
    isOpen={showSuccessModal}
    title="Bilgileriniz Başarıyla Güncellenmiştir!"
    onClose={() => setShowSuccessModal(false)}
    onContinue={goOn}
  />
);

/**
 * The circle is 72 wide with a radius of 36. The ring adds 10 on each side, which makes 92, and
 * its radius of 60 is more than half of that, so it is round as well.
 */
const styles = StyleSheet.create({
  ring: {
    alignSelf: 'center',
    marginBottom: 16,
    padding: 10,
    borderRadius: 60,
    backgroundColor: '#dbf1ff',
  },
  circle: {
    width: 72,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 36,
  },
});
