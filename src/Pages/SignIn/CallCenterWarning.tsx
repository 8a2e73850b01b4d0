/*
 * Warns that the phone number could not be verified and offers a call to the call center or a way
 * back; the parent owns the visibility.
 */
import { WarningModal } from '../../Components/WarningModal';
import { callCallCenter } from '../../controllers/callCenter';

interface CallCenterWarningProps {
  visible: boolean;
  setIsVisible: (isVisible: boolean) => void;
}

/** For a customer whose phone number the insurer cannot verify by itself. */
export const CallCenterWarning = ({ visible, setIsVisible }: CallCenterWarningProps) => (
  <WarningModal
    visible={visible}
    setIsVisible={setIsVisible}
    header="Uyarı!"
    text="Telefon numaranız doğrulanamamıştır. Lütfen numaranızın doğruluğundan emin olunuz. Telefonunuzu doğrulamak için Müşteri İletişim Merkezimizi aramanızı rica ederiz."
    asset="CallCenter"
    buttonText="Çağrı Merkezini Ara"
    onPress={() => {
      // Hidden before the call starts, so the warning is not still open when the customer returns
      // to the app.
      setIsVisible(false);
      callCallCenter();
    }}
    backToMainPage="Geri Dön"
    onBackPress={() => setIsVisible(false)}
  />
);
