import { StyleSheet } from 'react-native';
import { Picture } from '../../../Components/Picture';
import { useGeneralDamageStore } from '../../../stores';

/** A car or a house, at the foot of a question. */
export const DamagePicture = () =>
  useGeneralDamageStore().damageType === 'vehicle' ? (
    <Picture group="VehicleAndHousingDamageStack" name="blueCar" style={styles.picture} />
  ) : (
    <Picture group="DaskAndHouse" name="illustration" style={styles.picture} />
  );

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 200, height: 140, marginTop: 'auto' },
});
