import { useLayoutEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import type * as phone from './deadControl';

/** In a browser React Native would let go of `aria-disabled`, or else of the presses and the focus. */
export const useDeadControl: typeof phone.useDeadControl = (isDead) => {
  const control = useRef<ViewInstance & HTMLElement>(null);
  useLayoutEffect(() => {
    control.current?.setAttribute?.('aria-disabled', String(isDead));
  }, [isDead]);
  return control;
};
