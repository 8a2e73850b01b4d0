/*
 * Tells the customer that his phone number does not match the registered one, and offers the
 * registration or a way back. The parent decides when it is open.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { DialogWindow } from '../../Components/Overlays/DialogWindow';
import { useIdentifier } from '../../Components/useIdentifier';
import type { SignInRoutes } from '../../navigation/routes/signIn';

interface LoginWarningModalProps {
  visible: boolean;
  setVisible: (isVisible: boolean) => void;
}

/** For a customer whose phone number has changed. The back-end does not tell the app of him yet. */
export function LoginWarningModal({ visible, setVisible }: LoginWarningModalProps) {
  const identify = useIdentifier();
  // Taken from the context, as the parent passes no navigation in.
  const navigation = useNavigation<StackNavigationProp<SignInRoutes>>();
  const close = () => setVisible(false);
  // Closes first: the page beneath stays mounted in the stack, so the window would still be open
  // when the customer came back from the registration.
  const register = () => {
    close();
    navigation.navigate('Registration');
  };
  // The identifiers stand in the same order as the buttons; keep the two lists in step.
  return (
    <DialogWindow
      isOpen={visible}
      title="Uyarı"
      message="Girdiğiniz telefon numarası ile sistemimizde kayıtlı telefon numaranız eşleşmemektedir. Telefon numaranız değiştiyse poliçe numarasıyla giriş butonuna tıklayınız."
      buttons={[
        { label: 'Poliçe Numarasıyla Giriş', action: register },
        { label: 'İptal', action: close },
      ]}
      onClose={close}
      identifiers={{ buttons: [identify('loginWithPolicyNo'), identify('cancelButton')] }}
    />
  );
}
