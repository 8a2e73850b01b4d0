import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useColors } from '../theme';
import { PressableOpacity } from './PressableOpacity';
import { Text } from './Text';
import type { Identifier } from './useIdentifier';

/** The width of the chosen option's ring. */
export const CHOSEN = 6;

interface RadioButtonProps extends Partial<Identifier> {
  onPress: () => void;
  text: string;
  /** Follows the text in colour, on one line. */
  hint?: string;
  /** Under the text. */
  note?: string;
  /** At the other end of the row. */
  aside?: ReactNode;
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
  note,
  aside,
  borderWidth,
  disabled = false,
  style,
  ...props
}: RadioButtonProps) {
  const { primary } = useColors();
  return (
    <PressableOpacity
      role="radio"
      aria-checked={borderWidth === CHOSEN}
      aria-disabled={disabled}
      disabled={disabled}
      {...props}
      style={[styles.row, style]}
    >
      <View style={[styles.ring, { borderWidth, borderColor: disabled ? '#c1c1c1' : primary }]} />
      <View style={styles.texts}>
        <Text typography="h3" style={disabled && styles.disabledText}>
          {text}
          {hint && (
            <Text typography="h3" color="primary">
              {` ${hint.replaceAll(' ', '\u00a0')}`}
            </Text>
          )}
        </Text>
        {note && <Text color="blueGrey">{note}</Text>}
      </View>
      {aside && <View style={styles.aside}>{aside}</View>}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  ring: { width: 18, height: 18, marginRight: 12, borderRadius: 9 },
  texts: { flexShrink: 1, gap: 4, marginHorizontal: 4 },
  disabledText: { opacity: 0.45 },
  aside: { marginLeft: 'auto' },
});
