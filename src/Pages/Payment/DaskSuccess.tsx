/*
 * Covers the screen between the two payments of a home purchase, with a message that the
 * earthquake insurance is paid and the home insurance follows. It keeps no state: the caller opens
 * and closes it through visible, and the buyer's address is read from the store.
 */
import { StyleSheet, View } from 'react-native';
import { RadiusButton } from '../../Components/RadiusButton';
import { SuccessMark } from '../../Components/SuccessMark';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { OverlayWindow } from '../../platform/overlayWindow';
import { useBuyer } from '../../stores';

interface DaskSuccessProps {
  /**
   * The only thing that opens or closes the window; no close handler is passed to it.
   */
  visible: boolean;
  /** Of the new policy, where the insurer has told it. */
  proposalNumber: string;
  /**
   * The result is not used, so an async function fits as well.
   */
  onPress: () => unknown;
}

/** The earthquake insurance is paid. The insurance of the home is next. */
export function DaskSuccess({ visible, proposalNumber, onPress }: DaskSuccessProps) {
  const identify = useProductIdentifier();
  // Either the record or its address can be absent. The sentence about the mailed details is then
  // left out, and the rest of the text still stands.
  const { email } = useBuyer();
  return (
    <OverlayWindow isOpen={visible} staysInFront label="DASK Sigortası">
      <View style={styles.page}>
        <SuccessMark size={96} />
        <Text role="heading" typography="h1Small" color="darkGreyBlue" center>
          DASK Sigortası Ödemeniz Tamamlandı!
        </Text>
        <Text typography="text14" color="blueGrey" center>
          {proposalNumber ? `${proposalNumber} numaralı ödemeniz` : 'Ödemeniz'} başarıyla
          oluşturulmuştur.
          {email?.email && ` Ödeme detayları ${email.email} adresine gönderilmiştir.`}
        </Text>
        <Text typography="h3" color="primary" center>
          Konut Sigortası poliçenize yönlendiriliyorsunuz.
        </Text>
        <RadiusButton
          {...identify('daskContinue')}
          innerText="Devam"
          disabled
          onPress={onPress}
          style={styles.button}
        />
      </View>
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingHorizontal: 32,
    backgroundColor: '#fff',
  },
  button: { marginTop: 24 },
});
