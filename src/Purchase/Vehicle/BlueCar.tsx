import { type ImageProps, StyleSheet } from 'react-native';
import { Picture } from '../../Components/Picture';

/** Stands under the fields where a page about a vehicle has room left. */
export const BlueCar = ({ style }: Pick<ImageProps, 'style'>) => (
  <Picture group="VehicleAndHousingDamageStack" name="blueCar" style={[styles.picture, style]} />
);

const styles = StyleSheet.create({ picture: { alignSelf: 'center', width: 209, height: 128 } });
