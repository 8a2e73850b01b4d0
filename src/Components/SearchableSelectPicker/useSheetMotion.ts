import { useEffect, useRef, useState } from 'react';
import { Animated, Platform, useWindowDimensions } from 'react-native';
import { onKeyboardMoving } from '../../platform/keyboard';
import type { Slide } from '../../platform/slidingView';
import { useDragDown } from '../../platform/useDragDown';

const RESTING_PART = 0.4;
/** On Android the grown sheet leaves this much free above it. */
const FREE_ABOVE = Platform.OS === 'android' ? 300 : 0;

const NO_KEYBOARD = { height: 0, pushedUp: 0 };

/** Slides a sheet in and out, lets a finger pull it down, and makes room for the keyboard. */
export function useSheetMotion(visible: boolean, onLeft: () => void) {
  const window = useWindowDimensions();
  const [keyboard, setKeyboard] = useState(NO_KEYBOARD);
  /** 0 at the sheet's own height, 1 while the keyboard is up. */
  const [growth] = useState(() => new Animated.Value(0));
  const slide = useRef<Slide>(null);
  const isLeaving = useRef(false);

  useEffect(() => {
    if (!visible) return;
    isLeaving.current = false;
    setKeyboard(NO_KEYBOARD);
    growth.setValue(0);
    slide.current?.to(0);
    return onKeyboardMoving((height, pushedUp) => {
      setKeyboard({ height, pushedUp });
      const toValue = height > 0 ? 1 : 0;
      Animated.timing(growth, { toValue, duration: 200, useNativeDriver: false }).start();
    });
  }, [visible, growth]);

  const slideOut = (onEnd?: () => void) => {
    if (isLeaving.current) return false;
    isLeaving.current = true;
    slide.current?.to(1, onEnd);
    return true;
  };
  const leave = () => {
    slideOut(onLeft);
  };

  const sheetHeight = window.height * (keyboard.height > 0 ? 1 : RESTING_PART);
  const drag = useDragDown({
    onMove: (distance) => slide.current?.put(distance / sheetHeight),
    onEnd: (distance, speed) => {
      if (distance > sheetHeight / 3 || speed > 0.5) leave();
      else slide.current?.to(0);
    },
  });

  return {
    slide,
    sheetHeight,
    drag,
    keyboard,
    /** Slides the sheet out and then tells that it was left. */
    leave,
    /** Does something at once while the sheet slides out, unless it does so already. */
    leaveWith: (action: () => void) => {
      if (slideOut()) action();
    },
    grownHeight: growth.interpolate({
      inputRange: [0, 1],
      outputRange: [`${RESTING_PART * 100}%`, `${100 * (1 - FREE_ABOVE / window.height)}%`],
    }),
  };
}
