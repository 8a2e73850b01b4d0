import type { Animated } from 'react-native';

/** Moves between values, one per page, while a pager with pages of this width is scrolled. */
export const follow = <Value extends string | number>(
  scrollX: Animated.Value,
  pageWidth: number,
  values: Value[],
) =>
  scrollX.interpolate({
    // The point before the first page lets a bar with a single tab have its two points, too.
    inputRange: [-1, ...values.map((_, page) => page * pageWidth)],
    outputRange: [...values.slice(0, 1), ...values],
    extrapolate: 'clamp',
  });
