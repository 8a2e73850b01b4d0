import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon } from '../Icon';
import type { Identifier } from '../useIdentifier';

interface CloseButtonProps extends Partial<Identifier> {
  onPress: () => void;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** The cross at the upper right of a dialog. A finger may miss it by 20. */
export const CloseButton = ({
  onPress,
  size = 35,
  color = 'black',
  style,
  ...identifier
}: CloseButtonProps) => (
  <Pressable
    role="button"
    accessibilityLabel="Kapat"
    {...identifier}
    onPress={onPress}
    hitSlop={20}
    style={[styles.place, style]}
  >
    <Icon name="Cross" size={size} color={color} />
  </Pressable>
);

const styles = StyleSheet.create({ place: { alignSelf: 'flex-end' } });
