import { Pressable, StyleSheet, View } from 'react-native';
import { useColors } from '../theme';
import { Text } from './Text';

interface RadioButtonProps {
  onPress: () => void;
  text: string;
  /** The width of the ring: 6 for the chosen option, 1 for the others. */
  borderWidth: number;
}

export function RadioButton({ onPress, text, borderWidth }: RadioButtonProps) {
  const { primary } = useColors();
  return (
    <Pressable role="radio" aria-checked={borderWidth > 1} onPress={onPress} style={styles.row}>
      <View style={[styles.ring, { borderWidth, borderColor: primary }]} />
      <Text typography="h3" style={styles.text}>
        {text}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  ring: { width: 18, height: 18, marginRight: 12, borderRadius: 9 },
  text: { flexShrink: 1, marginHorizontal: 4 },
});
