import { useEffect, useRef } from 'react';
import type { TextInstance, ViewInstance } from 'react-native';
import { useIsInFront } from './screenInFront';
import type * as phone from './screenTitle';

interface Title {
  text: string;
  element: HTMLElement;
}

/** Of what is on screen, the front one last: a window may have a title as well. */
const titles: Title[] = [];
const appName = document.title;
/** The browser itself tells of a page that it has loaded. */
let isFirstScreen = true;

/** The page is called after the screen in front. */
function nameDocument() {
  document.title = titles.at(-1)?.text ?? appName;
}

let pressed: Element | null = null;
for (const press of ['click', 'keydown']) {
  const remember = () => {
    pressed = document.activeElement;
  };
  window.addEventListener(press, remember, { capture: true });
}

/** Who cannot see a new screen hears of it by its title, which gets the focus. */
export const useScreenTitle: typeof phone.useScreenTitle = (text) => {
  const heading = useRef<TextInstance & ViewInstance & HTMLElement>(null);
  const isInFront = useIsInFront();
  useEffect(() => {
    const element = heading.current;
    if (!isInFront || !element) return;
    const title = { text, element };
    titles.push(title);
    nameDocument();
    return () => {
      titles.splice(titles.indexOf(title), 1);
      nameDocument();
    };
  }, [isInFront, text]);
  /** What has led on from the screen. Who comes back goes on there. */
  const wayOn = useRef<Element>(null);
  useEffect(() => {
    if (!isInFront) return;
    let frame = 0;
    const takeOver = () => {
      // A screen that is come back to is drawn a moment after it has got to the front.
      if (heading.current && !heading.current.offsetParent) {
        frame = requestAnimationFrame(takeOver);
      } else if (!isTypedInto(document.activeElement)) {
        focusAgain(wayOn.current);
      }
    };
    if (!isFirstScreen) takeOver();
    isFirstScreen = false;
    return () => {
      cancelAnimationFrame(frame);
      // On a phone a field would call up the keyboard.
      wayOn.current = isTypedInto(pressed) ? null : pressed;
    };
  }, [isInFront]);
  return heading;
};

/** The ground of each window that has had the focus, with what had it before. */
const openers = new WeakMap<Element, Element | null>();

export function takeFocus(ground: HTMLElement, opener: Element | null) {
  openers.set(ground, opener);
  if (!ground.contains(document.activeElement)) focusText(ground);
}

/**
 * Gives the focus back to what had it before. If that went away with a window, such as one that said to
 * wait, what had opened the window gets it.
 */
export function focusAgain(element: Element | null) {
  let next = element;
  while (next && next !== document.body) {
    if (next instanceof HTMLElement && isOnScreen(next)) {
      if (openers.has(next)) focusText(next);
      else next.focus({ preventScroll: true });
    }
    if (document.activeElement === next) return;
    next = openerOfWindowAround(next);
  }
  focusTitle();
}

function openerOfWindowAround(element: Element) {
  let ground: Element | null = element;
  while (ground && !openers.has(ground)) ground = ground.parentElement;
  return ground && (openers.get(ground) ?? null);
}

function focusTitle() {
  const element = titles.at(-1)?.element;
  if (element) focusText(element);
}

/** For what is no control: it has the focus this once, without a ring, and no key leads back to it. */
function focusText(element: HTMLElement) {
  element.tabIndex = -1;
  element.style.outline = 'none';
  element.focus({ preventScroll: true });
  element.addEventListener('blur', () => element.removeAttribute('tabindex'), { once: true });
}

const isTypedInto = (element: Element | null) =>
  element?.matches('input, textarea') && isOnScreen(element);

const isOnScreen = (element: Element) => !element.closest('[aria-hidden=true]');
