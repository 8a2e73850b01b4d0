import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { dialogTexts } from '../../Components/Overlays/DialogCard';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { RadiusButton } from '../../Components/RadiusButton';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import type { SignInRoutes } from '../../navigation/routes/signIn';
import { OverlayWindow } from '../../platform/overlayWindow';

interface LoginWarningModalProps {
  visible: boolean;
  setVisible: (isVisible: boolean) => void;
}

/** For a customer whose phone number has changed. The back-end does not tell the app of him yet. */
export function LoginWarningModal({ visible, setVisible }: LoginWarningModalProps) {
  const identify = useIdentifier();
  const navigation = useNavigation<StackNavigationProp<SignInRoutes>>();
  const close = () => setVisible(false);
  return (
    <OverlayWindow isOpen={visible} label="Uyarı" onBack={close}>
      <View style={styles.backdrop}>
        <View style={styles.card}>
          <Text role="heading" center style={dialogTexts.title}>
            Uyarı
          </Text>
          <Text typography="h4" center style={dialogTexts.message}>
            Girdiğiniz telefon numarası ile sistemimizde kayıtlı telefon numaranız eşleşmemektedir.
            Telefon numaranız değiştiyse poliçe numarasıyla giriş butonuna tıklayınız.
          </Text>
          <RadiusButton
            {...identify('loginWithPolicyNo')}
            innerText="Poliçe Numarasıyla Giriş"
            disabled
            width={220}
            onPress={() => {
              close();
              navigation.navigate('Registration');
            }}
          />
          <PressableOpacity {...identify('cancelButton')} hitSlop={12} onPress={close}>
            <Text typography="h3" color="darkGreyBlue" center>
              İptal
            </Text>
          </PressableOpacity>
        </View>
      </View>
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.5)' },
  card: { gap: 20, margin: 32, padding: 24, borderRadius: 12, backgroundColor: 'white' },
});
