/*
 * Shows how to hold the phone before a mirror and lets the customer go on in two ways: the page's
 * main button and the instruction card both run the same handler. That handler measures nothing.
 * It puts a fixed IMEI text into the phone store of this purchase's area and then opens
 * PolicyInfo. The colours of the card depend on whether the customer came from the bank.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { Icon } from '../../Components/Icon';
import { Picture } from '../../Components/Picture';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import type { PhoneRoutes } from '../../navigation/routes/phone';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { useTempPhoneStore, useUtilStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { CommonStyles, useColors } from '../../theme';

/**
 * Colours only the instruction's text, and only for customers who did not come from the bank.
 */
const RED = '#e02f2f';

/** A phone holds its screen into a mirror. It is a sample phone, whose screen cannot break. */
export function ScreenDamageTest({
  navigation,
}: StackScreenProps<PhoneRoutes, 'ScreenDamageTest'>) {
  const area = useArea();
  const identify = useIdentifier();
  const { primary, tulvarBankRed } = useColors();
  const { fromTulvarBank } = useUtilStore();
  // Stays undefined for other customers, so that each place below can fall back to its own colour
  // with ??: the icon to primary, the text to RED.
  const bankColor = fromTulvarBank ? tulvarBankRed : undefined;

  const startTest = () => {
    // Stored before the navigation, so that the next screen already finds it. The proposal carries
    // this text as deviceImei, and phone.test.tsx expects exactly this value there.
    useTempPhoneStore.in(area).setImei('debug*imei');
    navigation.navigate('PolicyInfo');
  };

  return (
    <PurchaseStep
      step="Poliksa Yönlendirme"
      button="Başla"
      control="beginTest"
      onContinue={startTest}
    >
      <Picture group="Dravo" name="illustration" style={styles.picture} />
      <Text role="heading" typography="h1Small" color="darkGreyBlue" style={styles.heading}>
        Ekran Hasarı Testi
      </Text>
      <Text typography="text14" color="darkGreyBlue">
        Ekranındaki çatlak ve kırıkları tespit etmek için bir test yapacağız. Yakınlarda temiz bir
        ayna olduğundan emin ol, test yaparken kullanman gerekecek! Lütfen, eğer varsa, telefon
        kılıfını ve ekran koruyucusunu telefonundan çıkararak başla.
      </Text>
      <PressableOpacity {...identify('instruction')} onPress={startTest} style={styles.instruction}>
        <Icon name="Info" size={24} color={bankColor ?? primary} strokeWidth={12} />
        <Text typography="h4" style={[styles.text, { color: bankColor ?? RED }]}>
          Cihazının ekranını sabit bir şekilde ve dik olarak, aynaya göster, arada yaklaşık 10 cm
          mesafe olmalı.
        </Text>
      </PressableOpacity>
    </PurchaseStep>
  );
}

/**
 * In the instruction style the shared card comes first, so the values after it win where both set
 * the same property.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: 'center' },
  heading: { marginTop: 24, marginBottom: 8 },
  instruction: {
    ...CommonStyles.card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 20,
    padding: 16,
  },
  text: { flex: 1 },
});
