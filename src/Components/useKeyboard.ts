import { useEffect, useState } from 'react';
import { onKeyboardMoved } from '../platform/keyboard';

/** Whether the on-screen keyboard is up, and how much of the screen it takes. */
export function useKeyboard() {
  const [keyboardHeight, setKeyboardHeight] = useState(0);
  useEffect(() => onKeyboardMoved(setKeyboardHeight), []);
  return { isKeyboardActive: keyboardHeight > 0, keyboardHeight };
}
