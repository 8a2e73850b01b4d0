/*
 * Shows the logo and three dots that jump one after another for as long as it is mounted. A single
 * looping value from 0 to 1 drives all three; each dot reads it with its own delay, so they cannot
 * drift apart.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Picture } from '../../../Components/Picture';
import { nativeDriver } from '../../../platform/nativeDriver';

/** The assistant is writing. */
export function TypingIndicator() {
  // Made once and kept, so a new render does not start the wave over.
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const wave = Animated.loop(
      Animated.timing(time, { toValue: 1, duration: 1200, easing: Easing.linear, ...nativeDriver }),
    );
    wave.start();
    // Without this the endless loop would run on after the answer has come.
    return wave.stop;
  }, [time]);
  return (
    <View role="img" aria-label="Yazıyor" style={styles.row}>
      <Picture group="chatBot" name="logo" style={styles.logo} />
      {[0, 1, 2].map((dot) => (
        <Animated.View
          key={dot}
          style={[styles.dot, { transform: [{ translateY: jump(time, dot / 6) }] }]}
        />
      ))}
    </View>
  );
}

/** Up and down again, a little later than the dot before. */
const jump = (time: Animated.Value, delay: number) =>
  time.interpolate({
    inputRange: [0, delay + 0.01, delay + 0.2, delay + 0.4, 1],
    outputRange: [0, 0, -6, 0, 0],
  });

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  logo: { width: 42, height: 42 },
  dot: { width: 5, height: 5, borderRadius: 2.5, backgroundColor: 'black' },
});
