import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useColors } from '../theme';
import { PressableOpacity } from './PressableOpacity';
import { Text } from './Text';
import type { Identifier } from './useIdentifier';

interface RadioButtonProps extends Partial<Identifier> {
  onPress: () => void;
  text: string;
  /** Follows the text in colour, on one line. */
  hint?: string;
  /** The width of the ring: 6 for the chosen option, 1 for the others. */
  borderWidth: number;
  /** Greys an option that cannot be chosen now. */
  disabled?: boolean;
  /** Of the area that can be pressed. */
  style?: StyleProp<ViewStyle>;
}

export function RadioButton({
  text,
  hint,
  borderWidth,
  disabled = false,
  style,
  ...props
}: RadioButtonProps) {
  const { primary } = useColors();
  return (
    <PressableOpacity
      role="radio"
      aria-checked={borderWidth > 1}
      aria-disabled={disabled}
      disabled={disabled}
      {...props}
      style={[styles.row, style]}
    >
      <View style={[styles.ring, { borderWidth, borderColor: disabled ? '#c1c1c1' : primary }]} />
      <Text typography="h3" style={[styles.text, disabled && styles.disabledText]}>
        {text}
        {hint && (
          <Text typography="h3" color="primary">
            {` ${hint.replaceAll(' ', '\u00a0')}`}
          </Text>
        )}
      </Text>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  ring: { width: 18, height: 18, marginRight: 12, borderRadius: 9 },
  text: { flexShrink: 1, marginHorizontal: 4 },
  disabledText: { opacity: 0.45 },
});
