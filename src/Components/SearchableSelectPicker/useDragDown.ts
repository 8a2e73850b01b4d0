import { useRef } from 'react';
import type { GestureResponderEvent, GestureResponderHandlers } from 'react-native';

interface DragDown {
  /** Told how far the finger has moved down. */
  onMove: (distance: number) => void;
  /** Told at the end, with the finger's speed in points per millisecond. */
  onEnd: (distance: number, speed: number) => void;
}

/** For the top of a sheet, which a finger can pull down. */
export function useDragDown({ onMove, onEnd }: DragDown): GestureResponderHandlers {
  const start = useRef({ pageX: 0, pageY: 0, timestamp: 0 });

  const distance = ({ nativeEvent }: GestureResponderEvent) =>
    Math.max(0, nativeEvent.pageY - start.current.pageY);

  return {
    onStartShouldSetResponderCapture: ({ nativeEvent }) => {
      const { pageX, pageY, timestamp } = nativeEvent;
      start.current = { pageX, pageY, timestamp };
      return false;
    },
    // Taken from the search box only when the finger clearly moves down.
    onMoveShouldSetResponderCapture: (event) => {
      const aside = Math.abs(event.nativeEvent.pageX - start.current.pageX);
      return distance(event) > 8 && distance(event) > 2 * aside;
    },
    onResponderMove: (event) => onMove(distance(event)),
    onResponderRelease: (event) =>
      onEnd(
        distance(event),
        distance(event) / (event.nativeEvent.timestamp - start.current.timestamp),
      ),
    onResponderTerminate: () => onEnd(0, 0),
  };
}
