import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

interface GrowingViewProps extends PropsWithChildren {
  /** The place in the window that it grows out of. */
  from: { x: number; y: number };
  backgroundColor: string;
}

/** Grows from a point to the whole window as soon as it is drawn. */
export function GrowingView({ from, backgroundColor, children }: GrowingViewProps) {
  const [size] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const growth = Animated.timing(size, {
      toValue: 1,
      duration: 300,
      easing: Easing.bezier(0.25, 1, 0.5, 1),
      useNativeDriver: true,
    });
    growth.start();
    return () => growth.stop();
  }, [size]);

  const during = (start: number, end: number) =>
    size.interpolate({ inputRange: [0, 1], outputRange: [start, end] });
  const borderRadius = during(500, 0);
  const transform = [
    { translateX: during(from.x, 0) },
    { translateY: during(from.y, 0) },
    { scale: size },
  ];
  return (
    <Animated.View style={[styles.box, { backgroundColor, borderRadius, transform }]}>
      <Animated.View style={[styles.content, { borderRadius }]}>{children}</Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: {
    ...StyleSheet.absoluteFill,
    transformOrigin: 'top left',
    shadowColor: '#969bac',
    shadowOpacity: 0.8,
    shadowRadius: 8,
    elevation: 16,
  },
  // On iOS, what clips its content casts no shadow.
  content: { flex: 1, overflow: 'hidden' },
});
