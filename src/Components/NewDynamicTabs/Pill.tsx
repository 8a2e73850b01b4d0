import { Animated, StyleSheet } from 'react-native';
import { useColors } from '../../theme';
import { follow } from './follow';

interface PillProps {
  scrollX: Animated.Value;
  pageWidth: number;
  /** Where the pill stands on each page. */
  frames: { x: number; width: number }[];
}

const HEIGHT = 42;
const RADIUS = 20;
const CAP = 2 * RADIUS;

/**
 * Stretches from tab to tab. Only moving and scaling needs no layout at each frame, but scaling
 * would flatten round ends: so these are views of their own, and what lies between them is scaled.
 */
export function Pill({ scrollX, pageWidth, frames }: PillProps) {
  const { primary: backgroundColor } = useColors();
  const widest = Math.max(...frames.map(({ width }) => width)) - CAP;
  const along = (values: number[]) => follow(scrollX, pageWidth, values);

  const left = along(frames.map(({ x }) => x));
  const right = along(frames.map(({ x, width }) => x + width - CAP));
  const middle = along(frames.map(({ x, width }) => x + (width - widest) / 2));
  const scaleX = along(frames.map(({ width }) => (width - CAP) / widest));
  return (
    <>
      <Animated.View style={[styles.cap, { backgroundColor, transform: [{ translateX: left }] }]} />
      <Animated.View
        style={[
          styles.middle,
          { width: widest, backgroundColor, transform: [{ translateX: middle }, { scaleX }] },
        ]}
      />
      <Animated.View
        style={[styles.cap, { backgroundColor, transform: [{ translateX: right }] }]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  cap: { position: 'absolute', left: 0, width: CAP, height: HEIGHT, borderRadius: RADIUS },
  middle: { position: 'absolute', left: 0, height: HEIGHT },
});
