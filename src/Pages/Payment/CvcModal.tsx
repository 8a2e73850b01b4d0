/*
 * Asks for the CVV in a dialog and hands it to the caller. The typed digits live only in this
 * component's state and are dropped on both ways out, by continuing and by closing.
 */
import { useState } from 'react';
import { DialogWindow } from '../../Components/Overlays/DialogWindow';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { useProductIdentifier } from '../../Components/useIdentifier';

interface CvcModalProps {
  visible: boolean;
  /** Masked. */
  cardNumber?: string;
  onPress: (cvv: string) => void;
  closeModal: () => void;
}

/** Some banks want the CVV of a card before they show their page. */
export function CvcModal({ visible, cardNumber, onPress, closeModal }: CvcModalProps) {
  const identify = useProductIdentifier();
  const [cvv, setCvv] = useState('');
  // Hiding the dialog does not unmount this component, so without the reset the old digits would
  // stand there when it opens again. onPress still gets what was typed, because cvv is the value
  // of this render.
  const leaveWith = (leave: () => void) => {
    setCvv('');
    leave();
  };
  return (
    <DialogWindow
      isOpen={visible}
      staysInFront
      title="CVV"
      message={`${cardNumber ? `${cardNumber} numaralı kartınızın` : 'Kartınızın'} CVV numarasını yazınız.`}
      buttons={[{ label: 'Devam', action: () => leaveWith(() => onPress(cvv)) }]}
      canContinue={cvv !== ''}
      onClose={() => leaveWith(closeModal)}
      identifiers={{ close: identify('cvvClose'), buttons: [identify('cvvContinue')] }}
    >
      <TextInputHoveringLabel
        {...identify('cvv')}
        label="CVV"
        value={cvv}
        onChangeText={setCvv}
        autoComplete="cc-csc"
        inputType="digits"
        maxLength={4}
      />
    </DialogWindow>
  );
}
