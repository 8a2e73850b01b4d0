/*
 * Shows, as a step of buying home insurance, which services come with the policy, and leads on to
 * the address. The list is drawn from a constant, so nothing is requested here. On continuing, the
 * journey's store for the current area decides which page comes next.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { Text } from '../../Components/Text';
import { region, useProductIdentifier } from '../../Components/useIdentifier';
import type { HousingRoutes } from '../../navigation/routes/housing';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { useHousingAndDaskStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { useColors } from '../../theme';
import { HousePicture } from './HousePicture';

/**
 * Each entry becomes a checkmark with its text. The text is also the React key, so no two entries
 * may be equal.
 */
const services = ['ÇİLİNGİR'];

/** What a housing insurance brings along for free. */
export function PacketService({ navigation }: StackScreenProps<HousingRoutes, 'PacketService'>) {
  const area = useArea();
  const identify = useProductIdentifier();
  const { primary } = useColors();

  const goOn = () => {
    // Read at the moment of the press and not while rendering, so the decision rests on what the
    // store holds then.
    const { uavtAddressDetail } = useHousingAndDaskStore.in(area);
    // An address detail that is already there skips the choice of address; null, undefined or an
    // empty one leads to that choice.
    navigation.navigate(uavtAddressDetail ? 'AddressInfo' : 'SelectAdressType');
  };

  return (
    <PurchaseStep onContinue={goOn}>
      <HousePicture />
      <Text typography="h1Small" color="navyBlue" center role="heading">
        Paket İçi Hizmetler
      </Text>
      <Text typography="h2" color="primary" center style={styles.product}>
        Yeni Nesil Konut Sigortası
      </Text>
      <Text typography="text14" color="blueGrey" center>
        Beyaz eşya montajından, ambulans çağırmaya, mobilya mini hasar onarımına kadar onlarca
        asistans hizmetimiz hayatınızı kolaylaştırmak için sigortanıza ücretsiz olarak eklendi.
      </Text>
      <View {...region(identify('services'))} style={styles.services}>
        {services.map((service) => (
          <View key={service} style={styles.service}>
            <Icon name="Checkmark" size={18} color={primary} strokeWidth={15} />
            <Text typography="h3" color="darkGreyBlue">
              {service}
            </Text>
          </View>
        ))}
      </View>
    </PurchaseStep>
  );
}

/**
 * Only the rows are set apart: a column gap on top of two halves of 50% would exceed the full
 * width, and the second service would wrap.
 */
const styles = StyleSheet.create({
  product: { marginTop: 4, marginBottom: 12 },
  services: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, marginTop: 24 },
  service: { width: '50%', flexDirection: 'row', alignItems: 'center', gap: 8 },
});
