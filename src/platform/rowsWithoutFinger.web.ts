import type * as phone from './rowsWithoutFinger';

/** Below this many points it is a click on what lies in the row. */
const STEADY = 5;

export const moveRowsWithoutFinger: typeof phone.moveRowsWithoutFinger = () => {
  letMousePull();
  letFocusLead();
};

/** A mouse cannot swipe. It pulls a row that goes on beyond the edge, as a finger does. */
const letMousePull = () =>
  window.addEventListener('pointerdown', ({ pointerType, button, pointerId, clientX, target }) => {
    const row = pointerType === 'mouse' && button === 0 && rowAround(target);
    if (!row) return;
    const start = row.scrollLeft;
    const end = new AbortController();
    const { signal } = end;
    const pull = (move: PointerEvent) => {
      const distance = clientX - move.clientX;
      // What lies under the mouse is not to be pressed when it lets go.
      if (Math.abs(distance) > STEADY) row.setPointerCapture(pointerId);
      if (row.hasPointerCapture(pointerId)) row.scrollLeft = start + distance;
    };
    window.addEventListener('pointermove', pull, { signal });
    for (const event of ['selectstart', 'dragstart']) {
      window.addEventListener(event, (selection) => selection.preventDefault(), { signal });
    }
    for (const event of ['pointerup', 'pointercancel']) {
      window.addEventListener(event, () => end.abort(), { signal });
    }
  });

/** Browsers leave a row where it is as soon as a narrow strip of the focused control is in sight. */
const letFocusLead = () =>
  window.addEventListener('focusin', ({ target }) => {
    const row = target instanceof Element && target.matches(':focus-visible') && rowAround(target);
    if (!row) return;
    const card = cardAround(target, row);
    const { left, right } = card.getBoundingClientRect();
    const sight = row.getBoundingClientRect();
    if (left < sight.left || right > sight.right) {
      card.scrollIntoView({ block: 'nearest', inline: 'center' });
    }
  });

/** The widest thing around the control that the row can show whole. */
function cardAround(control: Element, row: Element) {
  let card = control;
  while (card.parentElement && card.parentElement.clientWidth <= row.clientWidth) {
    card = card.parentElement;
  }
  return card;
}

function rowAround(target: EventTarget | null) {
  let element = target instanceof Element ? target : null;
  for (; element; element = element.parentElement) {
    if (element.scrollWidth <= element.clientWidth) continue;
    const { overflowX, scrollSnapType } = getComputedStyle(element);
    // Pages that snap into place have ways of their own.
    if (overflowX === 'auto') return scrollSnapType === 'none' ? element : undefined;
  }
}
