import type * as phone from './afterPress';

/** Milliseconds that a browser takes to make a click of a touch. */
const CLICK = 100;

let press = Promise.resolve();
let end = () => {};

const listen = (event: 'pointerdown' | 'pointerup' | 'pointercancel', listener: () => void) =>
  // Tests have no pointer.
  window.addEventListener?.(event, listener, { capture: true });

listen('pointerdown', () => {
  end();
  press = new Promise((resolve) => {
    end = resolve;
  });
});
listen('pointerup', () => setTimeout(end, CLICK));
listen('pointercancel', () => end());

/** A browser presses what lies under the finger or mouse at the end, not what lay there at first. */
export const afterPress: typeof phone.afterPress = (act) => press.then(act);
