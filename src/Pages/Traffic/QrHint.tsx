import { StyleSheet, View } from 'react-native';
import { PageWindow } from '../../Components/Overlays/PageWindow';
import { Picture } from '../../Components/Picture';
import { RadiusButton } from '../../Components/RadiusButton';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';

interface QrHintProps {
  isOpen: boolean;
  onClose: () => void;
  onContinue: () => void;
}

/** How to hold the registration document before the camera. */
export function QrHint({ isOpen, onClose, onContinue }: QrHintProps) {
  const identify = useProductIdentifier();
  return (
    <PageWindow
      isOpen={isOpen}
      label="Ruhsat QR Kodu"
      onClose={onClose}
      close={identify('qrModalClose')}
    >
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
    </PageWindow>
  );
}

const styles = StyleSheet.create({
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 32,
    paddingHorizontal: 24,
  },
  picture: { width: '100%', flexShrink: 1 },
  button: { marginBottom: 40 },
});
