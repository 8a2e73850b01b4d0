import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { onKeyboardMoved } from '../platform/keyboard';

/** Whether the on-screen keyboard is up, and how much of the screen it takes. */
export function useKeyboard() {
  const [keyboardHeight, setKeyboardHeight] = useState(0);
  useEffect(() => onKeyboardMoved(setKeyboardHeight), []);
  return { isKeyboardActive: keyboardHeight > 0, keyboardHeight };
}

/**
 * How much of its foot a window over the app keeps free. It reaches below the bar of Android's own buttons,
 * which the height of the keyboard there leaves out.
 */
export function useFootRoom(keyboardHeight: number) {
  const { bottom } = useSafeAreaInsets();
  return Platform.OS === 'android' ? keyboardHeight + bottom : Math.max(keyboardHeight, bottom);
}
