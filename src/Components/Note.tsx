/*
 * Draws an info icon in the primary colour with the children as text beside it, in one row.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useColors } from '../theme';
import { Icon } from './Icon';
import { Text } from './Text';

interface NoteProps extends PropsWithChildren {
  /**
   * Applied after the note's own style, so it can override the gap or the alignment, too.
   */
  style?: StyleProp<ViewStyle>;
}

/** Something to know about what stands around it. */
export function Note({ style, children }: NoteProps) {
  const { primary } = useColors();
  return (
    <View style={[styles.note, style]}>
      <Icon name="Info" size={24} color={primary} />
      <Text color="blueGrey" style={styles.text}>
        {children}
      </Text>
    </View>
  );
}

/**
 * The text takes the width that the icon leaves, so long text wraps inside the row.
 */
const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
});
