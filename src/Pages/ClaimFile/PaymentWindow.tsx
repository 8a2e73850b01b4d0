import { ScrollView, StyleSheet, View } from 'react-native';
import { CloseButton } from '../../Components/Overlays/CloseButton';
import { DialogBox } from '../../Components/Overlays/DialogBox';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { OverlayWindow } from '../../platform/overlayWindow';
import type { IClaimPayment } from '../../services/claim';
import { Payment } from './Payment';

interface PaymentWindowProps {
  isOpen: boolean;
  /** Stays while the window fades away. */
  payment: IClaimPayment;
  onClose: () => void;
}

/** What a payment is made up of. */
export function PaymentWindow({ isOpen, payment, onClose }: PaymentWindowProps) {
  const identify = useIdentifier();
  return (
    <OverlayWindow isOpen={isOpen} label={TITLE} onBack={onClose}>
      <View style={styles.window}>
        <DialogBox style={styles.panel}>
          <CloseButton {...identify('closePayment')} onPress={onClose} style={styles.cross} />
          <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
            <Text typography="h2" color="darkGreyBlue" role="heading">
              {TITLE}
            </Text>
            <Payment payment={payment} items={payment.claimPaymentDetails} />
          </ScrollView>
        </DialogBox>
      </View>
    </OverlayWindow>
  );
}

const TITLE = 'Tüm Ödeme Detayları';

const styles = StyleSheet.create({
  window: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 24,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  panel: { flexShrink: 1, width: '95%' },
  cross: { marginTop: 12, marginRight: 12 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { gap: 16, padding: 20, paddingTop: 0 },
});
