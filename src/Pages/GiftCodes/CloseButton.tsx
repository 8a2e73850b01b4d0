/*
 * A cross in the colour of the caller's choice that goes back one page when pressed.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { useIdentifier } from '../../Components/useIdentifier';
import { goBack } from '../../controllers/navigation';

export function CloseButton({ color }: { color: string }) {
  const identify = useIdentifier();
  // hitSlop widens the touch area by 8 points on each side without moving anything in the layout.
  return (
    <PressableOpacity {...identify('close')} hitSlop={8} onPress={goBack} style={styles.button}>
      <Icon name="Cross" size={35} color={color} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'flex-end', margin: 16 } });
