import { StyleSheet } from 'react-native';
import { Picture } from '../../Components/Picture';

/** Stands under the fields where a page has room left. */
export const Plane = () => (
  <Picture group="TravelAbroadStack" name="plane" style={styles.picture} />
);

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 209, height: 128, marginTop: 24 },
});
