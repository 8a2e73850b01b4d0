/*
 * Draws a ring with a day number and a month name in its centre. The stroke and the letters follow
 * the ring's size, though the letters have a least size.
 */
import { StyleSheet, View } from 'react-native';
import { ProgressRing } from '../platform/progressRing';
import { GlobalFonts } from '../theme';
import { Text } from './Text';

interface TermRingProps {
  policyDate?: number;
  circleMonth: string;
  /**
   * The part that is not filled: 25 fills three quarters of the ring. Below 0 the ring is held at
   * full, above 100 at empty.
   */
  circlePercentage: number;
  color: string;
  size?: number;
  /** Milliseconds until it begins to fill. */
  delay?: number;
}

/** How much of a policy's term is left, around the day on which it ends or begins. */
export const TermRing = ({
  policyDate,
  circleMonth,
  circlePercentage,
  color,
  size = 44,
  delay,
}: TermRingProps) => (
  <View style={[styles.ring, { width: size, height: size }]}>
    <View style={StyleSheet.absoluteFill}>
      <ProgressRing
        size={size}
        stroke={size / 15}
        share={Math.min(1, Math.max(0, 1 - circlePercentage / 100))}
        color={color}
        trackColor="rgb(215, 216, 224)"
        delay={delay}
      />
    </View>
    <Text typography="h5Extra" color="navyBlue" style={lettersOf(Math.max(14, size * 0.27))}>
      {policyDate}
    </Text>
    <Text color="blueGrey" style={[styles.month, lettersOf(Math.max(10, size * 0.18))]}>
      {circleMonth.toLocaleUpperCase('tr')}
    </Text>
  </View>
);

/**
 * At the default size of 44 the day would get 11.88 and the month 7.92, so their least sizes, 14
 * and 10, apply.
 */
const lettersOf = (fontSize: number) => ({ fontSize, lineHeight: fontSize * 1.2 });

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  month: { ...GlobalFonts.bold },
});
