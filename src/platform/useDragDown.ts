import { useRef } from 'react';
import type { GestureResponderEvent, GestureResponderHandlers } from 'react-native';

interface DragDown {
  /** Whether a finger that moves down drags, and does not scroll. */
  canBegin?: () => boolean;
  /** Told how far the finger has moved down. */
  onMove: (distance: number) => void;
  /** Told at the end, with the finger's speed in points per millisecond. */
  onEnd: (distance: number, speed: number) => void;
}

/** For what a finger can pull down: a sheet by its top, or a list that stands at its beginning. */
export function useDragDown({ canBegin, onMove, onEnd }: DragDown): GestureResponderHandlers {
  const start = useRef({ pageX: 0, pageY: 0, timestamp: 0 });

  const distance = ({ nativeEvent }: GestureResponderEvent) =>
    Math.max(0, nativeEvent.pageY - start.current.pageY);

  return {
    onStartShouldSetResponderCapture: ({ nativeEvent }) => {
      const { pageX, pageY, timestamp } = nativeEvent;
      start.current = { pageX, pageY, timestamp };
      return false;
    },
    // Taken from the controls under the finger only when this clearly moves down.
    onMoveShouldSetResponderCapture: (event) => {
      const aside = Math.abs(event.nativeEvent.pageX - start.current.pageX);
      const isDown = distance(event) > 8 && distance(event) > 2 * aside;
      return isDown && (canBegin?.() ?? true);
    },
    onResponderTerminationRequest: () => false,
    onResponderMove: (event) => onMove(distance(event)),
    onResponderRelease: (event) =>
      onEnd(
        distance(event),
        distance(event) / (event.nativeEvent.timestamp - start.current.timestamp),
      ),
    onResponderTerminate: () => onEnd(0, 0),
  };
}
