import { StyleSheet } from 'react-native';
import { Picture } from '../../Components/Picture';

/** For the room that a page about a journey has left. */
export const Plane = () => (
  <Picture group="TravelAbroadStack" name="plane" style={styles.picture} />
);

const styles = StyleSheet.create({
  picture: { width: 209, height: 128 },
});
