import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseButton } from '../../Components/Overlays/CloseButton';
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
  const { top, bottom } = useSafeAreaInsets();
  return (
    <OverlayWindow isOpen={isOpen} label="Ruhsat QR Kodu" slides onBack={onClose}>
      <View style={[styles.page, { paddingTop: top + 8, paddingBottom: bottom + 40 }]}>
        <CloseButton {...identify('qrModalClose')} onPress={onClose} />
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
        />
      </View>
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 24, backgroundColor: '#fff' },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 32 },
  picture: { width: '100%', flexShrink: 1 },
});
