import type { PropsWithChildren, ReactNode, Ref } from 'react';
import { type Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GlobalShadows } from '../theme';

/** Moves a sheet from outside. */
export interface SheetMotion {
  snapTo: (snapPoint: number) => void;
  close: () => void;
}

export interface SheetProps extends PropsWithChildren {
  ref?: Ref<SheetMotion>;
  /**
   * How high it can stand, from the lowest on: in points, or as a share of what it lies in. It comes
   * up to the first one as soon as it is drawn.
   */
  snapPoints: (number | `${number}%`)[];
  /** Told when it is out of sight. A sheet without this cannot be pulled down that far. */
  onClose?: () => void;
  /** Follows the sheet on its way: -1 is out of sight, 0 the first snap point, 1 the second. */
  position?: Animated.Value;
  /** How dark it makes what lies behind it, at each snap point. That stays usable. */
  shade?: number[];
  /** Lies at the top in place of the usual bar. */
  handle?: ReactNode;
  /** Of its ground, which is white. */
  style?: StyleProp<ViewStyle>;
}

export const SHEET_BAR_HEIGHT = 23;

export const SheetBar = () => (
  <View style={styles.top}>
    <View style={styles.bar} />
  </View>
);

export const SheetGround = ({ style }: Pick<SheetProps, 'style'>) => (
  <View style={[styles.ground, style]} />
);

const styles = StyleSheet.create({
  top: { height: SHEET_BAR_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  bar: { width: 50, height: 3, borderRadius: 2, backgroundColor: '#a9acc3' },
  ground: {
    ...StyleSheet.absoluteFill,
    borderTopLeftRadius: 26,
    borderTopRightRadius: 26,
    backgroundColor: 'white',
    ...GlobalShadows[5],
  },
});
