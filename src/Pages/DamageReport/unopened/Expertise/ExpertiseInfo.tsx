/*
 * Repeats the video appointment so that the customer can check it, and leads to the success page
 * on continuing. It is the middle step between `ExpertiseDate`, which writes the values, and
 * `ExpertiseSuccess`, which closes the path. Nothing is changed here.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { Picture } from '../../../../Components/Picture';
import { StepPage } from '../../../../Components/StepPage';
import type { DamageReportRoutes } from '../../../../navigation/routes/damageReport';
import { useVehicleAndHousingStore } from '../../../../stores';
import { InfoCard, InfoRow } from '../InfoCard';

/** The appointment with the expert, to be confirmed. */
export function ExpertiseInfo({
  navigation,
}: StackScreenProps<DamageReportRoutes, 'ExpertiseInfo'>) {
  // Both values are shown as stored, without a check for empty ones, because `ExpertiseDate` lets
  // the customer continue only when both are filled.
  const { expertiseDate, expertiseTime } = useVehicleAndHousingStore();
  return (
    <StepPage onContinue={() => navigation.navigate('ExpertiseSuccess')}>
      <Picture group="VehicleAndHousingDamageStack" name="blueHouse" style={styles.picture} />
      <InfoCard title="Görüntülü Ekspertiz Randevu Bilgileri">
        <InfoRow label="Tarih:" value={expertiseDate} />
        <InfoRow label="Saat:" value={expertiseTime} />
      </InfoCard>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 220, height: 220, marginVertical: 24 },
});
