import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../Icon';
import { PressableOpacity } from '../PressableOpacity';
import type { Identifier } from '../useIdentifier';

interface CloseButtonProps extends Partial<Identifier> {
  onPress: () => void;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** The cross at the upper right of a dialog or a screen. A finger may miss it by 20. */
export const CloseButton = ({
  onPress,
  size = 28,
  color = 'black',
  style,
  testID,
  accessibilityLabel,
}: CloseButtonProps) => (
  <PressableOpacity
    testID={testID}
    accessibilityLabel={accessibilityLabel}
    onPress={onPress}
    hitSlop={20}
    style={[styles.place, style]}
  >
    <View role="img" aria-label="Kapat" style={styles.face}>
      <Icon name="Cross" size={size} color={color} strokeWidth={15} />
    </View>
  </PressableOpacity>
);

const styles = StyleSheet.create({
  place: { alignSelf: 'flex-end' },
  // Room for a finger. Browsers know no `hitSlop`.
  face: { margin: -10, padding: 10 },
});
