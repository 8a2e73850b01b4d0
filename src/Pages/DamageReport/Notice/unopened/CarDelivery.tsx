/*
 * Lays out the return of a replacement car as one scrolling page: a picture, a card for the date,
 * a card for the address, and two buttons below. It takes nothing from the route or a store and
 * keeps no state.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { ScrollPageContainer } from '../../../../Components/PageContainer';
import { Picture } from '../../../../Components/Picture';
import { RadiusButton } from '../../../../Components/RadiusButton';
import { Text } from '../../../../Components/Text';
import type { DamageReportRoutes } from '../../../../navigation/routes/damageReport';
import { InfoCard, ServiceToCome } from '../../unopened/InfoCard';

/** When and where the replacement car is given back, or that it is needed for longer. */
export function CarDelivery({ navigation }: StackScreenProps<DamageReportRoutes, 'CarDelivery'>) {
  return (
    <ScrollPageContainer style={styles.page}>
      <Picture group="VehicleAndHousingDamageStack" name="carDelivery" style={styles.picture} />
      <ServiceToCome caption="Şikayet Et" />
      <InfoCard title="Teslim Tarihi">
        <Text typography="text14" color="blueGrey">
          6 Haziran 2021 - Çarşamba, 09.30 - 11.30
        </Text>
        <ServiceToCome caption="Takvime Ekle" />
      </InfoCard>
      <InfoCard title="Teslim Adresi">
        <Text typography="text14" color="blueGrey">
          Çınar Mah. Liman Cad. No: 8 Karşıyaka / İzmir
        </Text>
      </InfoCard>
      <RadiusButton
        innerText="Teslim Et"
        disabled
        onPress={() => navigation.navigate('CarSuccess')}
      />
      <RadiusButton
        innerText="Süreyi Uzat"
        disabled
        isOutlined
        onPress={() => navigation.navigate('AddFile')}
      />
    </ScrollPageContainer>
  );
}

/**
 * The gap sets the distance between the parts, so none of them needs a margin of its own. The
 * picture centres itself, which leaves the cards and buttons free to keep their width.
 */
const styles = StyleSheet.create({
  page: { gap: 20 },
  picture: { alignSelf: 'center' },
});
