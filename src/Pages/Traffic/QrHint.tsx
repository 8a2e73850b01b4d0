/*
 * Fills a page window with a picture and a sentence on how to scan the document, above a button
 * that leads on. It has no state of its own: the parent decides whether it is open and reacts to
 * both callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { FootButton } from '../../Components/FootButton';
import { PageWindow } from '../../Components/Overlays/PageWindow';
import { Picture } from '../../Components/Picture';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';

/**
 * Neither callback closes the window by itself. The parent has to set isOpen to false in both
 * cases, also after onContinue.
 */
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
      <FootButton
        {...identify('qrModalProceed')}
        isFixed
        innerText="Tamam"
        disabled
        onPress={onContinue}
      />
    </PageWindow>
  );
}

/**
 * The content takes the height left above the button. The picture spans the full width but may
 * shrink, so that the text beneath it keeps its room on low screens.
 */
const styles = StyleSheet.create({
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 32,
    paddingHorizontal: 24,
  },
  picture: { width: '100%', flexShrink: 1 },
});
