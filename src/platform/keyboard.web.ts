import type * as phone from './keyboard';

/** Browser bars that come and go are lower than this, keyboards are higher. */
const LOWEST_KEYBOARD = 120;

/** Browsers have no keyboard events, but a keyboard takes its height from the visible part. */
export const onKeyboardMoved: typeof phone.onKeyboardMoved = (tell) => {
  const visible = window.visualViewport;
  if (!visible) return () => {};
  let known = '0 0';
  const moved = () => {
    const missing = Math.round(window.innerHeight - visible.height * visible.scale);
    const isUp = missing > LOWEST_KEYBOARD;
    const height = isUp ? missing : 0;
    const pushedUp = isUp ? Math.round(visible.offsetTop) : 0;
    if (`${height} ${pushedUp}` === known) return;
    known = `${height} ${pushedUp}`;
    tell(height, pushedUp);
  };
  visible.addEventListener('resize', moved);
  visible.addEventListener('scroll', moved);
  return () => {
    visible.removeEventListener('resize', moved);
    visible.removeEventListener('scroll', moved);
  };
};

export const onKeyboardMoving = onKeyboardMoved;

export const hasDesktopKeyboard: typeof phone.hasDesktopKeyboard = () =>
  window.matchMedia?.('(hover: hover) and (pointer: fine)').matches ?? false;

/** A browser scrolls by itself to the field that is typed into, and that would count as a drag. */
export const keyboardDismissMode: typeof phone.keyboardDismissMode = 'none';
