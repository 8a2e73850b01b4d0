import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface HandleProps {
  style?: StyleProp<ViewStyle>;
  /** Follows the sheet: 0 is its lowest snap point, 1 the second. */
  animatedIndex: Animated.Value;
}

/** Lies at the top of a sheet. Its two strokes point to where the sheet can still be pulled. */
export function Handle({ style, animatedIndex }: HandleProps) {
  const follow = <Output extends number | string>(outputRange: Output[]) =>
    animatedIndex.interpolate({ inputRange: [0, 1, 2], outputRange, extrapolate: 'clamp' });
  const corner = animatedIndex.interpolate({
    inputRange: [1, 2],
    outputRange: [20, 0],
    extrapolate: 'clamp',
  });
  const middle = { x: 0, y: follow([-1, 0, 1]) };
  return (
    <Animated.View
      renderToHardwareTextureAndroid
      style={[styles.bar, { borderTopLeftRadius: corner, borderTopRightRadius: corner }, style]}
    >
      <Animated.View
        style={[
          styles.stroke,
          styles.left,
          {
            transform: transformOrigin(
              middle,
              { rotate: follow(['-30deg', '0deg', '30deg']) },
              { translateX: -5 },
            ),
          },
        ]}
      />
      <Animated.View
        style={[
          styles.stroke,
          styles.right,
          {
            transform: transformOrigin(
              middle,
              { rotate: follow(['30deg', '0deg', '-30deg']) },
              { translateX: 5 },
            ),
          },
        ]}
      />
    </Animated.View>
  );
}

type Length = number | Animated.AnimatedInterpolation<number>;

/** Lets transforms act about a point that is measured from the middle of the view. */
export const transformOrigin = <Transform extends object>(
  { x, y }: { x: Length; y: Length },
  ...transforms: Transform[]
) => [
  { translateX: x },
  { translateY: y },
  ...transforms,
  { translateX: opposite(x) },
  { translateY: opposite(y) },
];

const opposite = (length: Length) =>
  typeof length === 'number' ? -length : Animated.multiply(length, -1);

const styles = StyleSheet.create({
  bar: { height: 32, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
  stroke: { position: 'absolute', width: 10, height: 4, backgroundColor: '#999' },
  left: { borderTopStartRadius: 2, borderBottomStartRadius: 2 },
  right: { borderTopEndRadius: 2, borderBottomEndRadius: 2 },
});
