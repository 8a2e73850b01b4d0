import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { EXIT_DURATION, useIsLeaving } from './presence';

interface EntranceProps extends PropsWithChildren {
  /** Where it comes from, and in which size. */
  from: { translateY?: number; scale?: number };
  /** Milliseconds until it begins. */
  delay?: number;
  style?: StyleProp<ViewStyle>;
}

/** Fades its content in while this comes to its place, and goes back when its section leaves. */
export function Entrance({ from, delay = 0, style, children }: EntranceProps) {
  const [progress] = useState(() => new Animated.Value(0));
  const isLeaving = useIsLeaving();

  useEffect(() => {
    const way = isLeaving
      ? Animated.timing(progress, { toValue: 0, duration: EXIT_DURATION, useNativeDriver: true })
      : Animated.spring(progress, {
          toValue: 1,
          delay,
          overshootClamping: true,
          useNativeDriver: true,
        });
    way.start();
    return () => way.stop();
  }, [progress, delay, isLeaving]);

  const { translateY = 0, scale = 1 } = from;
  const transform = [
    { translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [translateY, 0] }) },
    { scale: progress.interpolate({ inputRange: [0, 1], outputRange: [scale, 1] }) },
  ];
  return (
    <Animated.View style={[style, { opacity: progress, transform }]}>{children}</Animated.View>
  );
}
