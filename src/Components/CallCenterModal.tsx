import { callCallCenter } from '../controllers/callCenter';
import { fireBaseController } from '../controllers/fireBaseController';
import type { Identifier } from './useIdentifier';
import { WarningModal } from './WarningModal';

interface CallCenterModalProps extends Partial<Identifier> {
  visible: boolean;
  setIsVisible: (isVisible: boolean) => void;
  /** Some pages do not count their calls. */
  isCounted?: boolean;
}

/** Asks before the phone dials the customer call centre. It stays open, for a second try. */
export function CallCenterModal({
  visible,
  setIsVisible,
  isCounted = true,
  ...identifier
}: CallCenterModalProps) {
  const call = () => {
    if (isCounted) fireBaseController().logEvents('call_center_click', {});
    callCallCenter();
  };
  return (
    <WarningModal
      {...identifier}
      visible={visible}
      setIsVisible={setIsVisible}
      asset="CallCenter"
      header="Uyarı"
      text="Çağrı Merkezimize yönlendirileceksiniz. Onaylıyor musunuz?"
      buttonText="Evet"
      onPress={call}
      backToMainPage="Geri Dön"
      onBackPress={() => setIsVisible(false)}
    />
  );
}
