/*
 * Draws a fixed square of corner marks with a line that sweeps down and up inside it for as long
 * as the component is mounted. One animated value running between 0 and 1 drives the line, and
 * interpolation turns it into a vertical offset. The overlay takes no touches, so what lies
 * beneath stays usable.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { nativeDriver } from '../../platform/nativeDriver';
import { useColors } from '../../theme';

const SIZE = 240;
const WAY_ACROSS = 2000;

/** Shows where in the camera's picture the code belongs: four corners, and a line that looks for it. */
export function Finder() {
  const { primary } = useColors();
  // The initializer function runs on the first render, so later renders keep the same value and
  // the sweep does not start over.
  const [place] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const move = (toValue: number) =>
      Animated.timing(place, { toValue, duration: WAY_ACROSS, ...nativeDriver });
    // Down and back up make one round of twice WAY_ACROSS, 4000 ms. Without the way back the line
    // would jump to the top at each repeat.
    const search = Animated.loop(Animated.sequence([move(1), move(0)]));
    search.start();
    // An endless loop has to be stopped on unmount, or it would go on without a view.
    return () => search.stop();
  }, [place]);

  // Halfway, at 0.5, the line stands 120 below the upper edge of the 240 square.
  const translateY = place.interpolate({ inputRange: [0, 1], outputRange: [0, SIZE] });
  return (
    <View pointerEvents="none" style={styles.finder}>
      <View style={styles.square}>
        {corners.map((corner) => (
          <View
            key={Object.keys(corner).join()}
            style={[styles.corner, corner, { borderColor: primary }]}
          />
        ))}
        <Animated.View
          style={[styles.line, { backgroundColor: primary, transform: [{ translateY }] }]}
        />
      </View>
    </View>
  );
}

const EDGE = 4;
/**
 * The property names of an entry, joined, serve as its React key, so no two entries may have the
 * same set of names.
 */
const corners = [
  { top: 0, left: 0, borderTopWidth: EDGE, borderLeftWidth: EDGE },
  { top: 0, right: 0, borderTopWidth: EDGE, borderRightWidth: EDGE },
  { bottom: 0, left: 0, borderBottomWidth: EDGE, borderLeftWidth: EDGE },
  { bottom: 0, right: 0, borderBottomWidth: EDGE, borderRightWidth: EDGE },
];

const styles = StyleSheet.create({
  finder: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  square: { width: SIZE, height: SIZE },
  corner: { position: 'absolute', width: 32, height: 32 },
  line: { height: 2 },
});
