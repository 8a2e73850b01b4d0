import { type PropsWithChildren, type ReactNode, useEffect, useRef } from 'react';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

export interface SwipeRowProps extends PropsWithChildren {
  /** Lies behind the row, at its right end. */
  action: ReactNode;
  actionWidth: number;
  isOpen: boolean;
  onMoved: (isOpen: boolean) => void;
}

/** Slides to the left with a finger, as far as its action is wide. Pressing the open row closes it. */
export function SwipeRow({ action, actionWidth, isOpen, onMoved, children }: SwipeRowProps) {
  const row = useRef<SwipeableMethods>(null);

  useEffect(() => {
    if (!isOpen) row.current?.close();
  }, [isOpen]);

  return (
    <Swipeable
      ref={row}
      overshootRight={false}
      rightThreshold={actionWidth / 2}
      renderRightActions={() => action}
      onSwipeableWillOpen={() => onMoved(true)}
      onSwipeableWillClose={() => onMoved(false)}
    >
      {children}
    </Swipeable>
  );
}
