import { StyleSheet, View } from 'react-native';
import { CloseButton } from '../../Components/Overlays/CloseButton';
import { PageContainer } from '../../Components/PageContainer';
import { Picture } from '../../Components/Picture';
import { RadiusButton } from '../../Components/RadiusButton';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { OverlayWindow } from '../../platform/overlayWindow';

interface QrHintProps {
  isOpen: boolean;
  onClose: () => void;
  onContinue: () => void;
}

/** How to hold the registration document before the camera. */
export function QrHint({ isOpen, onClose, onContinue }: QrHintProps) {
  const identify = useProductIdentifier();
  return (
    <OverlayWindow isOpen={isOpen} label="Ruhsat QR Kodu" slides onBack={onClose}>
      <PageContainer>
        <CloseButton {...identify('qrModalClose')} onPress={onClose} style={styles.cross} />
        <View style={styles.content}>
          <Picture group="TrackFileSituation" name="trafficModal" style={styles.picture} />
          <Text typography="h3" color="darkGreyBlue" center>
            Ruhsatınızın üzerinde bulunan QR Kodunuzu, görselde gösterildiği gibi okutunuz.
          </Text>
        </View>
        <RadiusButton
          {...identify('qrModalProceed')}
          innerText="Tamam"
          disabled
          onPress={onContinue}
          style={styles.button}
        />
      </PageContainer>
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  cross: { marginTop: 8 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 32 },
  picture: { width: '100%', flexShrink: 1 },
  button: { marginBottom: 40 },
});
