import { isSecondPress } from './doubleClick.web';
import { pagesJump } from './pageSlide.web';

/** Milliseconds until a page stands. */
const WAY = 400;
let arrival = 0;

export const onPageMoves = () => {
  if (!pagesJump) arrival = performance.now() + WAY;
};

/** Who knows the next page presses before it stands. What he means is pressed as soon as it does. */
function pressOnArrival(press: MouseEvent) {
  const { isTrusted, detail, clientX, clientY, target } = press;
  const wait = arrival - performance.now();
  // The browser makes a click of a key, too, but without a place.
  if (wait <= 0 || !isTrusted || detail === 0 || isSecondPress(press)) return;
  press.stopPropagation();
  setTimeout(() => {
    const meant = document.elementFromPoint(clientX, clientY);
    if (!(meant instanceof HTMLElement) || meant === target) return;
    meant.focus({ preventScroll: true });
    meant.click();
  }, wait);
}

/** The page that he has left is in sight for a moment, but no longer there for anybody. */
const isOnPageLeft = ({ target }: MouseEvent) =>
  target instanceof Element &&
  Boolean(target.closest('button, [tabindex]')?.closest('[aria-hidden=true]'));

window.addEventListener?.('click', (press) => isOnPageLeft(press) && pressOnArrival(press), {
  capture: true,
});
// Only what no control has taken gets here.
window.addEventListener?.('click', pressOnArrival);
