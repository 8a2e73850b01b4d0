/*
 * Lets the browser animate a view between its own style and a transparent, shifted and scaled one,
 * in one direction on arrival and in the other while its section leaves.
 */
import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type * as phone from './entrance';
import { EXIT_DURATION, useIsLeaving } from './presence';

/** The browser moves it by itself, without a step of the app's code in each frame. */
export const Entrance: typeof phone.Entrance = ({
  from: { translateY = 0, scale = 1 },
  delay = 0,
  style,
  children,
}) => {
  const view = useRef<ComponentRef<typeof View> & HTMLElement>(null);
  const isLeaving = useIsLeaving();

  // Runs before the browser paints; in a later effect the view could flash in its final place
  // first.
  useLayoutEffect(() => {
    const away = { opacity: 0, transform: `translateY(${translateY}px) scale(${scale})` };
    // The empty keyframe stands for the view's own style. "forwards" keeps it away once it has
    // left, "backwards" hides it during the delay.
    const way = isLeaving
      ? view.current?.animate?.([{}, away], { duration: EXIT_DURATION, fill: 'forwards' })
      : view.current?.animate?.([away, {}], {
          duration: 350,
          delay,
          easing: 'cubic-bezier(0.2, 0.8, 0.3, 1)',
          fill: 'backwards',
        });
    return () => way?.cancel();
  }, [translateY, scale, delay, isLeaving]);

  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
};
