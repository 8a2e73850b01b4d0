import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon } from '../Icon';
import { PressableOpacity } from '../PressableOpacity';
import type { Identifier } from '../useIdentifier';

interface CloseButtonProps extends Partial<Identifier> {
  onPress: () => void;
  size?: number;
  color?: string;
  /** What it does, if it closes nothing. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/** The cross at the upper right of a dialog or a screen. A finger may miss it by 20. */
export const CloseButton = ({
  onPress,
  size = 28,
  color = 'black',
  label = 'Kapat',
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
    <Icon name="Cross" size={size} color={color} strokeWidth={15} label={label} />
  </PressableOpacity>
);

const styles = StyleSheet.create({ place: { alignSelf: 'flex-end' } });
