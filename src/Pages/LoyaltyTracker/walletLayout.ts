import { type Animated, useWindowDimensions } from 'react-native';

/** On a low screen all is smaller. */
export function useWalletLayout() {
  const { height } = useWindowDimensions();
  return { isSmall: height <= 844, sheetHeights: sheetHeights(height) };
}

/** The sheet with the history never covers the buttons above it. */
function sheetHeights(screenHeight: number): [low: `${number}%`, high: `${number}%`] {
  if (screenHeight > 844) return ['48%', '75%'];
  if (screenHeight > 800) return ['42%', '75%'];
  if (screenHeight > 700) return ['42%', '70%'];
  return ['33%', '64%'];
}

/**
 * Moves a measure with the history's sheet: from its value above the low sheet to that above the high
 * one. The third value belongs to a sheet that is out of sight.
 */
export const alongRise =
  (rise: Animated.Value) =>
  (low: number, high: number, hidden = low) =>
    rise.interpolate({
      inputRange: [-1, 0, 1],
      outputRange: [hidden, low, high],
      extrapolate: 'clamp',
    });
