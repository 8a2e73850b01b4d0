/*
 * Draws the border around a field and, while the caller says it is focused, a ring outside it.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useColors } from '../theme';

interface FieldFrameProps extends PropsWithChildren {
  isFocused: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Exported because containers that clip their content must leave this much room for the ring.
 */
export const RING_WIDTH = 3;

/** The frame of every field. A soft ring around it shows where the customer is. */
export function FieldFrame({ isFocused, style, children }: FieldFrameProps) {
  // Must be a six-digit hex colour: the 33 appended to it is the alpha, about 20 %.
  const { primary } = useColors();
  return (
    <View
      style={[
        styles.frame,
        isFocused && { boxShadow: `0 0 0 ${RING_WIDTH}px ${primary}33` },
        style,
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { borderWidth: 1.2, borderColor: 'rgba(181, 183, 197, 0.57)', borderRadius: 10 },
});
