/*
 * Slides a filling in from the left over a given time, with pauses. The animated value holds the
 * share reached, an effect stops it or runs it on from there, and the measured width turns it into
 * a shift.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

interface RunningBarProps {
  /** Milliseconds that it takes to fill the bar, without the pauses. */
  duration: number;
  isPaused: boolean;
  color: string;
  onFull: () => void;
}

/** Fills its parent from left to right, beside the app's own code. */
export function RunningBar({ duration, isPaused, color, onFull }: RunningBarProps) {
  const [filled] = useState(() => new Animated.Value(0));
  const [width, setWidth] = useState(0);
  const tellFull = useEffectEvent(onFull);

  useEffect(() => {
    if (isPaused) return;
    // The share may arrive after a pause or after the bar has gone, and must not start a run then.
    let isWanted = true;
    // The share is asked for because the native side moves the value. After 5 of 20 seconds it is
    // 0.25, and the rest gets 15 seconds.
    filled.stopAnimation((share) => {
      if (!isWanted) return;
      Animated.timing(filled, {
        toValue: 1,
        duration: duration * (1 - share),
        easing: Easing.linear,
        useNativeDriver: true,
      }).start(({ finished }) => finished && tellFull());
    });
    return () => {
      isWanted = false;
      // A stopped run reports that it has not finished, so a pause does not call onFull.
      filled.stopAnimation();
    };
  }, [filled, duration, isPaused]);

  // At width 200 and share 0.25 the filling is shifted by -150, which leaves 50 inside the bar.
  const translateX = filled.interpolate({ inputRange: [0, 1], outputRange: [-width, 0] });
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={StyleSheet.absoluteFill}
    >
      {width > 0 && (
        <Animated.View
          style={[styles.filling, { backgroundColor: color, transform: [{ translateX }] }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ filling: { flex: 1, borderRadius: 2 } });
