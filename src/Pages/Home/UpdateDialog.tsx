/*
 * Shows a warning that cannot be dismissed: it is permanently visible, ignores requests to hide
 * and answers both the button and the cross by opening the store page.
 */
import { WarningModal } from '../../Components/WarningModal';
import { openStorePage } from '../../platform/storePage';
import { settings } from '../../settings';

const navigateToStore = () => openStorePage(settings.storePages);

/** Stays until the customer has installed the new version. */
export default function UpdateDialog() {
  return (
    <WarningModal
      visible
      staysInFront
      setIsVisible={() => {}}
      header="Uyarı"
      text="Uygulamamız güncellenmiştir. Lütfen güncelleme işlemini tamamlayınız."
      buttonText="Tamam"
      onPress={navigateToStore}
      onCrossPress={navigateToStore}
      hideCross
    />
  );
}
