/*
 * Shows a dialog with one text field and passes the entered address to the caller, who decides
 * when it is open and does the saving. Just the text is kept here. It is trimmed and judged at
 * each change, and the verdict decides both the field's error and whether the dialog can continue.
 */
import { useState } from 'react';
import { DialogWindow } from '../../../Components/Overlays/DialogWindow';
import { TextInputHoveringLabel } from '../../../Components/TextInputHoveringLabel';
import { useIdentifier } from '../../../Components/useIdentifier';
import { ValidatorProvider } from '../../../Components/ValidatorProvider';

interface AddEmailModalProps {
  isOpen: boolean;
  /**
   * Called on a plain closing and also right before `onAdd`, so it does not mean that he has given
   * up.
   */
  onClose: () => void;
  onAdd: (address: string) => unknown;
}

/** Asks for another e-mail address. Who only closes it finds again what he has typed. */
export function AddEmailModal({ isOpen, onClose, onAdd }: AddEmailModalProps) {
  const identify = useIdentifier();
  const [email, setEmail] = useState('');
  const isValid = new ValidatorProvider().emailValidator(email) && !email.includes('*');

  // Closing comes first, so that it cannot shut a message opened by `onAdd`.
  const add = () => {
    onClose();
    onAdd(email);
    setEmail('');
  };

  return (
    <DialogWindow
      isOpen={isOpen}
      identifier={identify('addEmailModal')}
      title="E-Posta Ekle"
      message="Alternatif e-posta adresinizi ekleyiniz."
      buttons={[{ label: 'Ekle', action: add }]}
      canContinue={isValid}
      onClose={onClose}
      identifiers={{
        close: identify('addEmailModalCloseButton'),
        buttons: [identify('addEmailModalAddButton')],
      }}
    >
      <TextInputHoveringLabel
        {...identify('addEmailModalEmail')}
        label="E-Posta Adresi"
        value={email}
        onChangeText={(text) => setEmail(text.trim())}
        error={isValid ? undefined : 'Lütfen mail bilginizi giriniz.'}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        keyboardType="email-address"
      />
    </DialogWindow>
  );
}
