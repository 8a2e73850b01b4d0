import { type Animated, useWindowDimensions } from 'react-native';

type Heights = [low: `${number}%`, high: `${number}%`];

/** On a low screen all is smaller, or the sheet with the history would cover the buttons above it. */
export function useWalletLayout() {
  const { height } = useWindowDimensions();
  const sheetHeights: Heights =
    height > 844 ? ['48%', '80%'] : [height > 700 ? '42%' : '33%', '75%'];
  return { isSmall: height <= 844, sheetHeights };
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
