/*
 * Picks the picture by the kind of damage in the general store: the car for 'vehicle', the house
 * for any other value, even one not set yet.
 */
import { StyleSheet } from 'react-native';
import { Picture } from '../../../../Components/Picture';
import { useGeneralDamageStore } from '../../../../stores';

/** A car or a house, under a question. */
export const DamagePicture = () =>
  useGeneralDamageStore().damageType === 'vehicle' ? (
    <Picture group="VehicleAndHousingDamageStack" name="blueCar" style={styles.picture} />
  ) : (
    <Picture group="DaskAndHouse" name="illustration" style={styles.picture} />
  );

const styles = StyleSheet.create({
  picture: { width: 200, height: 128 },
});
