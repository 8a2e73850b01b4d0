import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CloseButton } from '../../Components/Overlays/CloseButton';
import { ToastComponent } from '../../Components/Overlays/ToastComponent';
import { RadiusButton } from '../../Components/RadiusButton';
import { Text } from '../../Components/Text';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { OverlayWindow } from '../../platform/overlayWindow';
import { GlobalShadows } from '../../theme';

interface CvcModalProps {
  visible: boolean;
  /** Masked. */
  cardNumber?: string;
  onPress: (cvv: string) => void;
  closeModal: () => void;
}

/** Some banks want the CVV of a card before they show their page. */
export const CvcModal = ({ visible, ...props }: CvcModalProps) => (
  <OverlayWindow isOpen={visible} label="CVV" onBack={props.closeModal}>
    <ToastComponent />
    {visible && <Question {...props} />}
  </OverlayWindow>
);

function Question({ cardNumber, onPress, closeModal }: Omit<CvcModalProps, 'visible'>) {
  const identify = useProductIdentifier();
  const [cvv, setCvv] = useState('');
  return (
    <View style={styles.veil}>
      <View style={styles.card}>
        <CloseButton {...identify('cvvClose')} onPress={closeModal} />
        <Text role="heading" typography="h1Small" color="darkGreyBlue" center>
          CVV
        </Text>
        <Text typography="text14" color="blueGrey" center style={styles.question}>
          {cardNumber} numaralı kartınızın CVV numarasını yazınız.
        </Text>
        <TextInputHoveringLabel
          {...identify('cvv')}
          label="CVV"
          value={cvv}
          onChangeText={(text) => setCvv(text.replace(/\D/g, ''))}
          autoComplete="cc-csc"
          keyboardType="number-pad"
          maxLength={4}
        />
        <RadiusButton
          {...identify('cvvContinue')}
          innerText="Devam"
          disabled={cvv !== ''}
          onPress={() => onPress(cvv)}
          style={styles.button}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', paddingTop: '40%', backgroundColor: 'rgba(0,0,0,0.4)' },
  card: {
    width: '85%',
    maxWidth: 360,
    paddingVertical: 16,
    paddingHorizontal: 20,
    borderRadius: 12,
    backgroundColor: '#fff',
    ...GlobalShadows[10],
  },
  question: { marginTop: 8 },
  button: { marginTop: 24, marginBottom: 8 },
});
