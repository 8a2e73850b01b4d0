/*
 * Draws a sheet as a full-size layer that a CSS transform pushes down, over a black shade. One
 * state, a place and a motion, drives both: the ref's methods, the finger and the back button
 * write it through `move`, and rendering turns it into heights, darkness and transition length.
 * While it slides, an effect takes `position` along and starts a timer; when that runs out the
 * sheet is resting, and a closed one tells `onClose`.
 */
import {
  type CSSProperties,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { holdWindow } from './backButton';
import { useIsInFront } from './screenInFront';
import type * as phone from './sheet';
import { SheetBar, SheetGround } from './sheetParts';
import { useSheetFinger } from './useSheetFinger';

export { FlatList as SheetList } from 'react-native';
export { SHEET_BAR_HEIGHT } from './sheetParts';

const DURATION = 250;

interface Way {
  /** -1 is out of sight, 0 the first snap point, 1 the second. */
  place: number;
  motion: 'held' | 'sliding' | 'resting';
}

/** The browser slides it by itself, without a step of the app's code in each frame. */
export const Sheet: typeof phone.Sheet = ({
  ref,
  snapPoints,
  onClose,
  position,
  shade = snapPoints.map(() => 0),
  handle = <SheetBar />,
  style,
  children,
}) => {
  const sheet = useRef<HTMLDivElement>(null);
  /** The height of what it lies in, once that is known. */
  const [room, setRoom] = useState(0);
  const [{ place, motion }, move] = useState<Way>({ place: -1, motion: 'held' });
  const highest = snapPoints.length - 1;
  // The leading 0 belongs to place -1, so a place's height is at index place + 1. In a room of
  // 800, the snap points 200 and '50%' give [0, 200, 400].
  const heights = [
    0,
    ...snapPoints.map((point) =>
      typeof point === 'number' ? point : (room * Number.parseFloat(point)) / 100,
    ),
  ];

  useImperativeHandle(ref, () => {
    const snapTo = (place: number) => move({ place, motion: 'sliding' });
    return { snapTo, close: () => snapTo(-1) };
  }, []);

  // A share of an unknown height would be 0, so the sheet waits out of sight for the first layout.
  // `room` never falls back to 0, so this happens once.
  const isReady = room > 0;
  useEffect(() => {
    if (isReady) move({ place: 0, motion: 'sliding' });
  }, [isReady]);

  // Reads the newest `place` and `onClose` without being a dependency, so a new `onClose` from the
  // parent does not start the slide's timer again.
  const arrive = useEffectEvent(() => {
    move({ place, motion: 'resting' });
    if (place < 0) onClose?.();
  });
  useEffect(() => {
    if (motion !== 'sliding') {
      position?.setValue(place);
      return;
    }
    // The curve is the CSS ease-out written as numbers, so that `position` keeps step with the
    // browser's transition.
    const follower =
      position &&
      Animated.timing(position, {
        toValue: place,
        duration: DURATION,
        easing: Easing.bezier(0, 0, 0.58, 1),
        useNativeDriver: false,
      });
    follower?.start();
    const arrival = setTimeout(arrive, DURATION);
    // A new place or a finger ends the slide early. Without this, a sheet caught while closing
    // would still report that it had closed.
    return () => {
      follower?.stop();
      clearTimeout(arrival);
    };
  }, [place, motion, position]);

  const isInFront = useIsInFront();
  const closesByBack = isInFront && onClose !== undefined;
  useEffect(() => {
    if (closesByBack) return holdWindow(() => move({ place: -1, motion: 'sliding' }));
  }, [closesByBack]);

  const finger = useSheetFinger({
    sheet,
    heights,
    place,
    canClose: onClose !== undefined,
    onPull: (place) => move({ place, motion: 'held' }),
    onLetGo: (place) => move({ place, motion: 'sliding' }),
  });

  // A held sheet must stay under the finger, so a transition runs only while it slides.
  const duration = motion === 'sliding' ? `${DURATION}ms` : '0s';
  return (
    <View
      pointerEvents="none"
      // Behind another page it has no height.
      onLayout={({ nativeEvent }) => setRoom((known) => nativeEvent.layout.height || known)}
      style={styles.room}
    >
      <div
        style={{
          ...filling,
          background: 'black',
          opacity: valueAt([0, ...shade], place),
          transition: `opacity ${duration} ease-out`,
        }}
      />
      <div
        ref={sheet}
        {...finger}
        style={{
          ...filling,
          pointerEvents: 'auto',
          userSelect: 'none',
          transform: `translateY(calc(100% - ${valueAt(heights, place)}px))`,
          transition: `transform ${duration} ease-out`,
        }}
      >
        <SheetGround style={style} />
        {/* At rest, also the end of a list is in sight. */}
        <View style={{ height: valueAt(heights, motion === 'resting' ? place : highest) }}>
          {handle}
          {children}
        </View>
      </div>
    </View>
  );
};

/** The value for a sheet at this place. The list begins with the value for one that is out of sight. */
function valueAt(values: number[], place: number) {
  // The last pair is also used for the highest place, which has no value after it. With [0, 200,
  // 400], place 0.5 gives 200 + 200 * 0.5 = 300, and place 1 stays at the pair 200 and 400 and
  // gives 400.
  const below = Math.min(Math.floor(place) + 1, values.length - 2);
  const [from = 0, to = 0] = values.slice(below);
  return from + (to - from) * (place + 1 - below);
}

const filling: CSSProperties = { position: 'absolute', inset: 0 };

const styles = StyleSheet.create({
  room: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
});
