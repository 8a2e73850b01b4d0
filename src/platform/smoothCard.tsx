import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

export interface SmoothCardProps extends PropsWithChildren {
  /** Free space at both sides. */
  margin: number;
  radius: number;
}

/** A white card that grows and shrinks smoothly when its measures change. */
export const SmoothCard = ({ margin, radius, children }: SmoothCardProps) => (
  <Animated.View style={[styles.card, { marginHorizontal: margin, borderRadius: radius }]}>
    {children}
  </Animated.View>
);

const styles = StyleSheet.create({
  card: {
    backgroundColor: '#fff',
    transitionProperty: ['marginHorizontal', 'borderRadius'],
    transitionDuration: 250,
  },
});
