/*
 * Draws a ring whose coloured part grows by shifting the dash of an SVG circle. An effect runs one
 * animated value up to the share, and the render maps that value to an offset along a single dash.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Circle, Svg } from 'react-native-svg';

interface ProgressRingProps {
  /** Across, with the stroke. */
  size: number;
  stroke: number;
  /** How much of it is filled, from 0 to 1. */
  share: number;
  color: string;
  trackColor: string;
  /** Milliseconds until it begins to fill. */
  delay?: number;
}

const FILLING = 500;

const FillingCircle = Animated.createAnimatedComponent(Circle);

/** Fills once, clockwise from the top. */
export function ProgressRing({
  size,
  stroke,
  share,
  color,
  trackColor,
  delay = 0,
}: ProgressRingProps) {
  const [filled] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const filling = Animated.timing(filled, {
      toValue: share,
      duration: FILLING,
      delay,
      useNativeDriver: true,
    });
    filling.start();
    // The value outlives each run, so a new share or delay stops the old run and the next one goes
    // on from the share reached, not from 0.
    return () => filling.stop();
  }, [filled, share, delay]);

  // Half of the stroke lies outside the path, so it is taken off: size 100 and stroke 10 give a
  // radius of 45.
  const radius = (size - stroke) / 2;
  // One dash covers the whole circle, about 283 at radius 45. A value of 0.25 shifts it by about
  // 212, which leaves a quarter coloured.
  const length = 2 * Math.PI * radius;
  const circle = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: stroke, fill: 'none' };
  return (
    <Svg width={size} height={size} style={styles.fromTop}>
      <Circle {...circle} stroke={trackColor} />
      <FillingCircle
        {...circle}
        stroke={color}
        strokeDasharray={length}
        strokeDashoffset={filled.interpolate({ inputRange: [0, 1], outputRange: [length, 0] })}
      />
    </Svg>
  );
}

/**
 * An SVG circle begins at three o'clock, and a quarter turn back brings that to the top.
 */
const styles = StyleSheet.create({ fromTop: { transform: [{ rotate: '-90deg' }] } });
