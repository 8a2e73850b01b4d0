import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CloseButton } from '../../../Components/Overlays/CloseButton';
import { Picture } from '../../../Components/Picture';
import { PressableOpacity } from '../../../Components/PressableOpacity';
import { RadiusButton } from '../../../Components/RadiusButton';
import { Text } from '../../../Components/Text';
import { useIdentifier } from '../../../Components/useIdentifier';
import { goHome } from '../../../navigation';
import { OverlayWindow } from '../../../platform/overlayWindow';

interface AddedModalProps {
  visible: boolean;
  setIsVisible: (isVisible: boolean) => void;
}

const title = 'Tulvar Bankası yakın bağlantınız eklenmiştir.';

/** Says that a relative has been added, and what he has of it. */
export function AddedModal({ visible, setIsVisible }: AddedModalProps) {
  const identify = useIdentifier();
  const close = () => setIsVisible(false);
  return (
    <OverlayWindow isOpen={visible} slides label={title} onBack={close}>
      <SafeAreaView style={styles.window}>
        <CloseButton {...identify('addedModalClose')} onPress={close} />
        <Picture group="tulvarBank" name="handshake" style={styles.picture} />
        <Text typography="h1Small" color="darkGreyBlue" center role="heading">
          {title}
        </Text>
        <Text typography="text16" color="blueGrey" center>
          Kaskodan konuta, trafikten sağlık sigortasına kadar pek çok üründe %35’e varan indirim
          fırsatı Velmira Sigorta’da sizi bekliyor!
        </Text>
        <RadiusButton
          {...identify('addedModalContinue')}
          innerText="Düzenlemeye Devam Et"
          disabled
          onPress={close}
          style={styles.button}
        />
        <PressableOpacity {...identify('addedModalHome')} onPress={goHome} style={styles.home}>
          <Text typography="h3" color="primary">
            Ana Sayfaya Dön
          </Text>
        </PressableOpacity>
      </SafeAreaView>
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', gap: 16, padding: 24, backgroundColor: 'white' },
  picture: { flex: 1, maxWidth: '100%' },
  button: { marginTop: 24 },
  home: { padding: 8 },
});
