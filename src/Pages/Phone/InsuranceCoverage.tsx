/*
 * Shows a fixed text on what the phone insurance covers and leads on to ScreenTest. It neither
 * reads nor writes the purchase, so the chosen plan must be in the store before it opens;
 * InsurancePrices stores it on the way here.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { Picture } from '../../Components/Picture';
import { Text } from '../../Components/Text';
import type { PhoneRoutes } from '../../navigation/routes/phone';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { useColors } from '../../theme';

/**
 * The lines continue the sentence that the lead text opens, and the last one carries its verb and
 * full stop, so their order matters. Each is also its own React key and must stay unique.
 */
const services = [
  'Telefon ekranı değişimi,',
  'Ekran kırılması ile zarar görebilecek ekrana entegre parçaların onarımı ve değişimi,',
  'Orijinal parça kullanan yetkili servislerde tamir ettirilir.',
];

/** What is insured. */
export function InsuranceCoverage({
  navigation,
}: StackScreenProps<PhoneRoutes, 'InsuranceCoverage'>) {
  // The icons take a colour value here, while the texts take the name of a colour.
  const { primary } = useColors();
  return (
    <PurchaseStep control="continue" onContinue={() => navigation.navigate('ScreenTest')}>
      <Picture group="Dravo" name="illustration" style={styles.picture} />
      <Text role="heading" typography="h1Small" color="darkGreyBlue" style={styles.heading}>
        Paket İçi Hizmetler
      </Text>
      <Text typography="h2" color="primary">
        Cep Telefonu Sigortası
      </Text>
      <Text typography="text14" color="darkGreyBlue" style={styles.lead}>
        Yılda 2 defaya mahsus olmak üzere;
      </Text>
      {services.map((service) => (
        <View key={service} style={styles.service}>
          <Icon name="Checkmark" size={20} color={primary} strokeWidth={12} />
          <Text typography="text14" color="darkGreyBlue" style={styles.text}>
            {service}
          </Text>
        </View>
      ))}
      <Text color="blueGrey" style={styles.note}>
        *Ekrana entegre olarak belirtilen parçalar, markadan markaya ve zaman içerisinde
        farklılaşabilmektedir.
      </Text>
    </PurchaseStep>
  );
}

/**
 * In a service row, flex: 1 lets a long text wrap beside its check mark instead of running past
 * the edge.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: 'center' },
  heading: { marginTop: 24, marginBottom: 4 },
  lead: { marginTop: 16 },
  service: { flexDirection: 'row', gap: 12, marginTop: 12 },
  text: { flex: 1 },
  note: { marginTop: 20 },
});
