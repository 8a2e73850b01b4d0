import { StyleSheet } from 'react-native';
import { Picture } from '../../Components/Picture';

/** For the room that a page about a vehicle has left. */
export const BlueCar = () => (
  <Picture group="VehicleAndHousingDamageStack" name="blueCar" style={styles.picture} />
);

const styles = StyleSheet.create({ picture: { width: 209, height: 128 } });
