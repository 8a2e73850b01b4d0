import { type PropsWithChildren, type Ref, useImperativeHandle, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

/** Places are shares of the view's height: 0 is where it belongs, 1 is out of sight below. */
export interface Slide {
  /** Puts the view there at once, as a finger that drags it does. */
  put: (place: number) => void;
  to: (place: number, onEnd?: () => void) => void;
}

export interface SlidingViewProps extends PropsWithChildren {
  ref: Ref<Slide>;
  height: number;
}

/** Slides up from the foot of the screen, without a jerk even while its content is being drawn. */
export function SlidingView({ ref, height, children }: SlidingViewProps) {
  const [place] = useState(() => new Animated.Value(1));
  useImperativeHandle(
    ref,
    () => ({
      put: (toValue) => place.setValue(toValue),
      to: (toValue, onEnd) =>
        Animated.timing(place, {
          toValue,
          duration: 200,
          easing: Easing.out(Easing.quad),
          useNativeDriver: true,
        }).start(onEnd),
    }),
    [place],
  );
  return (
    <Animated.View
      style={[styles.view, { transform: [{ translateY: Animated.multiply(place, height) }] }]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ view: { flex: 1 } });
