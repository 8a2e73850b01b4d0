/*
 * A window with a picture, a heading and one button, shown for as long as the caller holds
 * `visible` true. It keeps no state of its own: the button calls `setVisible(false)`, and the
 * caller has to pass the new value back to close it.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Picture } from '../../Components/Picture';
import { RadiusButton } from '../../Components/RadiusButton';
import { Text } from '../../Components/Text';
import { type Identifier, partOf } from '../../Components/useIdentifier';
import { OverlayWindow } from '../../platform/overlayWindow';

interface ComingSoonModalProps extends Identifier {
  visible: boolean;
  setVisible: (visible: boolean) => void;
}

/**
 * One text serves as both the label of the window and its heading, so the two can't drift apart.
 */
const TITLE = 'Pek Yakında Hizmetinize Sunacağız!';

/** Covers the screen until the customer has taken note that a service is still to come. */
export function ComingSoonModal({ visible, setVisible, ...identifier }: ComingSoonModalProps) {
  const { width, height } = useWindowDimensions();
  // The smaller limit keeps the square picture within either orientation: at 400 by 800 the side
  // is min(320, 400) = 320, at 800 by 400 it is min(640, 200) = 200.
  const side = Math.min(width * 0.8, height * 0.5);
  return (
    <OverlayWindow isOpen={visible} slides label={TITLE}>
      <SafeAreaView style={styles.window}>
        <Picture
          group="comingSoon"
          name="comingSoon"
          style={{ width: side, height: side, marginVertical: 'auto' }}
        />
        <Text typography="h1" color="darkGreyBlue" center role="heading" style={styles.title}>
          {TITLE}
        </Text>
        <RadiusButton
          {...partOf(identifier, ':closeComingSoonModal')}
          innerText="Tamam"
          disabled
          onPress={() => setVisible(false)}
          style={styles.close}
        />
      </SafeAreaView>
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', padding: 24, backgroundColor: 'white' },
  title: { maxWidth: '55%' },
  close: { marginTop: 'auto' },
});
