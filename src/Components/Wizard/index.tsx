import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useColors } from '../../theme';

interface WizardProps {
  steps: number;
  /** The step to reach, counted from 0. */
  progress?: number;
  /** The step that the bar moves from. */
  previous?: number;
  /** Moves the bar from 0, at `previous`, to 1, at `progress`. */
  animatedProgress?: Animated.Value;
}

/** The bar over the steps of a purchase or a claim, filled up to the current one. */
export default function Wizard({
  steps,
  progress = 0,
  previous = progress,
  animatedProgress,
}: WizardProps) {
  const { primary, lightGreyBlue } = useColors();
  const [standing] = useState(() => new Animated.Value(0));
  const position = Animated.add(
    previous,
    Animated.multiply(
      progress - previous,
      (animatedProgress ?? standing).interpolate({
        inputRange: [0, 1],
        outputRange: [0, 1],
        extrapolate: 'clamp',
      }),
    ),
  );
  const width = position.interpolate({
    inputRange: [0, Math.max(steps - 1, 1)],
    outputRange: ['12.5%', '87.5%'],
    extrapolate: 'clamp',
  });

  return (
    <View style={styles.bar}>
      <View style={[styles.line, { backgroundColor: lightGreyBlue }]} />
      <Animated.View style={[styles.line, { width, backgroundColor: primary }]} />
      <View style={styles.dots}>
        {Array.from({ length: steps }, (_, step) => (
          <Animated.View
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is nothing but its step
            key={step}
            style={[
              styles.dot,
              {
                borderColor: position.interpolate({
                  inputRange: [step - 0.01, step],
                  outputRange: [lightGreyBlue, primary],
                  extrapolate: 'clamp',
                }),
              },
            ]}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 9, width: '100%' },
  line: { position: 'absolute', top: 7, left: 0, width: '100%', height: 2, borderRadius: 5 },
  dots: { flexDirection: 'row', justifyContent: 'space-around' },
  dot: { width: 15, height: 15, borderRadius: 7.5, borderWidth: 2, backgroundColor: '#fff' },
});
