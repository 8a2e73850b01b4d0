/*
 * Shows a static notice with a picture; its one button leads on to TestPermission. It keeps no
 * state and writes to no store, so a customer can come back to it and go on again without any
 * effect on his purchase. The step name is the same as on ScreenDamageTest.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { Picture } from '../../Components/Picture';
import { Text } from '../../Components/Text';
import type { PhoneRoutes } from '../../navigation/routes/phone';
import { PurchaseStep } from '../../Purchase/PurchaseStep';

/** Announces that the phone's screen is tested before it is insured. */
export const ScreenTest = ({ navigation }: StackScreenProps<PhoneRoutes, 'ScreenTest'>) => (
  <PurchaseStep
    step="Poliksa Yönlendirme"
    control="continue"
    onContinue={() => navigation.navigate('TestPermission')}
  >
    <Text typography="text16" color="darkGreyBlue" center style={styles.text}>
      Ekran testi adımlarına başlayacaksınız. Lütfen ekrandaki yönlendirmeleri takip edin.
    </Text>
    <Picture group="PhoneModel" name="illustration" style={styles.picture} />
  </PurchaseStep>
);

const styles = StyleSheet.create({
  text: { marginTop: 24 },
  picture: { alignSelf: 'center', marginTop: 32 },
});
