import { StyleSheet } from 'react-native';
import { Picture } from '../../Components/Picture';
import { useUtilStore } from '../../stores';

/** The house over a page about it, in the colours of the partner bank for its customers. */
export function HousePicture() {
  const { fromTulvarBank } = useUtilStore();
  const name = fromTulvarBank ? 'darkerBlueHouse' : 'homeIllustrationAlternative';
  return <Picture group="DaskAndHouse" name={name} style={styles.picture} />;
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 180, height: 114, marginBottom: 16 },
});
