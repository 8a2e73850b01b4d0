/*
 * Tells the customer that the request was made, in a window that slides in over the review. Its
 * cross navigates to the main policies page, not back to the form.
 */
import { SuccessOrFailComponent } from '../../../../Components/SuccessOrFailComponent';
import { go } from '../../../../navigation';
import { OverlayWindow } from '../../../../platform/overlayWindow';

/**
 * Both the window's label and the title in it.
 */
const TITLE = 'İşlem Başarıyla Tamamlandı!';

/** Leads back to the customer's policies. */
export const SuccessModal = ({ isOpen }: { isOpen: boolean }) => (
  <OverlayWindow isOpen={isOpen} slides label={TITLE}>
    <SuccessOrFailComponent
      iconName="Checkmark"
      iconSize={48}
      title={TITLE}
      text="1000001 numaralı talebiniz oluşturulmuş ve ornek@poliksa.example adresine gönderilmiştir."
      assetGroup="RequestCreated"
      assetName="logo"
      onCrossPress={() =>
        go('HomeInsurancePoliciesNavigator', { screen: 'InsurancePoliciesMainPage' })
      }
    />
  </OverlayWindow>
);
