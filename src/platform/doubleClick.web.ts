/**
 * The next screen often has its button where the last one had its own. The second press of a double
 * click is not meant for what the first one has opened.
 */
let openBefore = 0;
let pressedAt = 0;

/** Milliseconds. Phones do not count taps as a mouse counts its clicks. */
const DOUBLE_TAP = 300;

const secondPresses = new WeakSet<object>();

export const isSecondPress = (press: MouseEvent) => secondPresses.has(press);

/** Each screen that opens gets a higher number in the browser's history. Dialogs have none. */
const countOpen = () =>
  Number(window.history.state) + document.querySelectorAll('[aria-modal]').length;

window.addEventListener(
  'click',
  (press) => {
    const open = countOpen();
    const isSecond =
      press.detail > 1 ||
      (press.pointerType === 'touch' && press.timeStamp - pressedAt < DOUBLE_TAP);
    if (isSecond) secondPresses.add(press);
    if (isSecond && open > openBefore) press.stopPropagation();
    openBefore = open;
    pressedAt = press.timeStamp;
  },
  { capture: true },
);
