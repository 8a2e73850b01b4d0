/*
 * Wraps its children in the common card look with padding and gaps; the caller's style comes last,
 * so it wins over both.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CommonStyles } from '../../theme';

interface CardProps extends PropsWithChildren {
  style?: StyleProp<ViewStyle>;
}

export const Card = ({ style, children }: CardProps) => (
  <View style={[CommonStyles.card, styles.content, style]}>{children}</View>
);

const styles = StyleSheet.create({
  content: { gap: 12, padding: 16 },
});
