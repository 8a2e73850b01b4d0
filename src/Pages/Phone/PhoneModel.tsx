/*
 * Shows the model of the phone in use and fetches its premiums. Two separate readings feed the
 * screen: one decides whether the customer may continue, the other only fills the heading. The
 * premiums go to the temporary phone store, from where InsurancePrices reads them.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { Picture } from '../../Components/Picture';
import { ReadingNotice } from '../../Components/ReadingNotice';
import { Text } from '../../Components/Text';
import { useReading } from '../../Components/useReading';
import { heard } from '../../navigation/heard';
import type { PhoneRoutes } from '../../navigation/routes/phone';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { calculatePremium } from '../../services/phone';
import { useTempPhoneStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { GlobalFonts } from '../../theme';
import { describePhone, getDeviceModelFromService } from './describePhone';
import { agencyForPhone, insuredDevice } from './phoneRequest';

/** The phone that is insured: always the one that the customer has in his hand. */
export function PhoneModel({ navigation }: StackScreenProps<PhoneRoutes, 'PhoneModel'>) {
  const area = useArea();
  const phone = useReading(describePhone);
  // May still be empty while the other reading is ready. The heading keeps a minimum height, so
  // the picture below does not jump when a one-line label arrives.
  const model = useReading(getDeviceModelFromService);

  const calculatePremiumMobileDevice = async () => {
    // No plan or IMEI is known at this point, so 1 and '' take their places. One answer brings the
    // premiums for both ways to pay; PolicyInfo later sends the real values.
    const premiums = await heard(() =>
      calculatePremium({
        _ICalculatePremiumRequest: insuredDevice(area, 1, ''),
        agencyCode: agencyForPhone(area),
      }),
    );
    // Without an answer the customer stays here and the stored premiums are untouched.
    if (!premiums) return;
    // Picks the two premiums by name, so further fields of the answer stay out of the store.
    const { oneInstallmentPremium, twelveInstallmentPremium } = premiums;
    useTempPhoneStore.in(area).setPremiumInfo({ oneInstallmentPremium, twelveInstallmentPremium });
    navigation.navigate('InsurancePrices');
  };

  return (
    <PurchaseStep
      step="Poliksa Yönlendirme"
      control="continue"
      canContinue={phone.state === 'ready'}
      missing="Telefonunuzun modeli henüz belirlenemedi."
      onContinue={calculatePremiumMobileDevice}
    >
      <Text typography="text16" color="darkGreyBlue" center style={styles.prompt}>
        Kullanmakta olduğunuz telefonun modeli
      </Text>
      <Text role="heading" color="darkGreyBlue" center style={styles.model}>
        {model.answer?.label}
      </Text>
      {phone.state === 'failed' ? (
        <ReadingNotice of={phone} nothing="" />
      ) : (
        <Picture group="PhoneModel" name="illustration" style={styles.picture} />
      )}
    </PurchaseStep>
  );
}

const styles = StyleSheet.create({
  prompt: { marginTop: 24 },
  model: { minHeight: 44, marginTop: 8, fontSize: 30, ...GlobalFonts.light },
  picture: { alignSelf: 'center', marginTop: 32 },
});
