import { type Animated, Platform, useWindowDimensions } from 'react-native';

interface WalletLayout {
  isSmall: boolean;
  /** It does not hold the page, which is to be scrolled then. */
  isLow: boolean;
  /** Of the sheet with the history. */
  sheetHeights: [low: `${number}%`, high: `${number}%`];
}

/** The measures of the wallet, which are smaller on a small iPhone. */
export function useWalletLayout(): WalletLayout {
  const { width, height } = useWindowDimensions();
  const isSmall = Platform.OS === 'ios' && height <= 844 && width <= 390;
  const pageHeight = Math.max(LOWEST_PAGE, height - HEADER);
  return {
    isSmall,
    isLow: pageHeight > height - HEADER,
    sheetHeights: isSmall ? ['42%', '75%'] : [`${lowSheet(pageHeight)}%`, '80%'],
  };
}

const HEADER = 100;
/** From the header to the end of the two buttons. */
const BALANCE = 388;
/** With the beginning of the sheet. */
export const LOWEST_PAGE = 450;

/** How high the sheet stands at first, in per cent. The buttons above it stay in sight on a low screen. */
const lowSheet = (pageHeight: number) =>
  Math.min(48, Math.round(100 - (100 * BALANCE) / pageHeight));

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
