/*
 * Ties a screen's card to the progress of the navigation drawer, so that it shrinks and rounds as
 * the drawer opens. The outer view scales, and the inner one clips the children to its corners.
 */
import { useDrawerProgress } from '@react-navigation/drawer';
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';

interface DrawerCardProps extends PropsWithChildren {
  style?: StyleProp<ViewStyle>;
}

/** Shrinks while the drawer behind it opens, and its corners turn round. */
export function DrawerCard({ style, children }: DrawerCardProps) {
  const progress = useDrawerProgress();
  // At progress 0.5 the scale is already 0.85 and stays there, while this radius is 7.5 and
  // reaches 30 at progress 1.
  const card = useAnimatedStyle(() => ({
    borderRadius: 30 * progress.value ** 2,
    transform: [{ scale: interpolate(progress.value, [0, 0.5], [1, 0.85], 'clamp') }],
  }));
  const content = useAnimatedStyle(() => ({ borderRadius: 30 * progress.value }));
  return (
    <Animated.View style={[styles.card, style, card]}>
      <Animated.View style={[styles.content, content]}>{children}</Animated.View>
    </Animated.View>
  );
}

/** What the drawer shows. */
export const DrawerMenu = ({ children }: PropsWithChildren) => children;

const styles = StyleSheet.create({
  card: { flex: 1 },
  content: { flex: 1, overflow: 'hidden' },
});
