import type { Animated } from 'react-native';
import { legible } from '../../theme';

const WHITE = 'rgb(255,255,255)';
const GREY = legible('rgb(169,172,195)');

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

/** The colour of a tab's title: white on the pill, grey beside it. */
export const followTitle = (
  scrollX: Animated.Value,
  pageWidth: number,
  count: number,
  index: number,
) =>
  follow(
    scrollX,
    pageWidth,
    Array.from({ length: count }, (_, page) => (page === index ? WHITE : GREY)),
  );
