import {
  type MouseEvent,
  type PointerEvent,
  type RefObject,
  useEffect,
  useEffectEvent,
  useRef,
} from 'react';

interface SheetInHand {
  sheet: RefObject<HTMLElement | null>;
  /** Of what is in sight of the sheet: nothing, and then at each snap point. */
  heights: number[];
  /** Where it stands: -1 is out of sight, 0 the first snap point. */
  place: number;
  canClose: boolean;
  onPull: (place: number) => void;
  /** Told where it is to come to rest. */
  onLetGo: (place: number) => void;
}

/** From here on a finger or the mouse moves the sheet instead of pressing what is on it. */
const SLOP = 8;
/** Let go on its way, a sheet goes on for as many milliseconds as fast as it was pulled. */
const MOMENTUM = 200;

/** For a browser, whose lists scroll by themselves as soon as a finger moves. */
export function useSheetFinger({ sheet, heights, place, canClose, onPull, onLetGo }: SheetInHand) {
  const finger = useRef({ x: 0, y: 0, time: 0, height: 0, isDown: false, hasPulled: false });
  const lowest = canClose ? -1 : 0;

  /** At its highest it leaves the finger to the list in it, unless that is pulled down from its start. */
  const isForSheet = (target: EventTarget | null, rise: number) =>
    place < heights.length - 2 || (rise < 0 && !isScrolled(target));

  const keepFromScrolling = useEffectEvent((event: TouchEvent) => {
    const { y, isDown, hasPulled } = finger.current;
    const rise = y - (event.touches[0]?.clientY ?? y);
    if (isDown && (hasPulled || isForSheet(event.target, rise))) event.preventDefault();
  });
  useEffect(() => {
    // React listens in a way that cannot hold the browser back.
    const element = sheet.current;
    const listener = (event: TouchEvent) => keepFromScrolling(event);
    element?.addEventListener('touchmove', listener, { passive: false });
    return () => element?.removeEventListener('touchmove', listener);
  }, [sheet]);

  const letGo = ({ clientY, timeStamp }: PointerEvent) => {
    const { y, time, height, isDown, hasPulled } = finger.current;
    finger.current.isDown = false;
    if (!isDown || !hasPulled) return;
    const rise = y - clientY;
    const momentum = (rise / (timeStamp - time)) * MOMENTUM;
    onLetGo(Math.max(lowest, Math.round(placeAt(heights, height + rise + momentum))));
  };

  return {
    onPointerDown: ({ currentTarget, clientX, clientY, timeStamp }: PointerEvent) => {
      // It may be on its way.
      const { m42: sunk } = new DOMMatrix(getComputedStyle(currentTarget).transform);
      finger.current = {
        x: clientX,
        y: clientY,
        time: timeStamp,
        height: currentTarget.clientHeight - sunk,
        isDown: true,
        hasPulled: false,
      };
    },
    onPointerMove: ({ target, currentTarget, pointerId, clientX, clientY }: PointerEvent) => {
      const { x, y, height, isDown, hasPulled } = finger.current;
      if (!isDown) return;
      const aside = Math.abs(clientX - x);
      const rise = y - clientY;
      if (!hasPulled) {
        if (Math.max(aside, Math.abs(rise)) < SLOP) return;
        const isPulled = aside < Math.abs(rise) && isForSheet(target, rise);
        finger.current.isDown = isPulled;
        finger.current.hasPulled = isPulled;
        if (!isPulled) return;
        currentTarget.setPointerCapture(pointerId);
      }
      const wanted = placeAt(heights, height + rise);
      // A sheet that stays gives way only a little.
      onPull(wanted < lowest ? wanted / 4 : wanted);
    },
    onPointerUp: letGo,
    onPointerCancel: letGo,
    onClickCapture: (event: MouseEvent) => {
      // What the finger came down on is not pressed. A key presses without a finger.
      if (finger.current.hasPulled && event.detail > 0) event.stopPropagation();
    },
  };
}

const isScrolled = (target: EventTarget | null): boolean =>
  target instanceof Element && (target.scrollTop > 0 || isScrolled(target.parentElement));

/** The place between its snap points of a sheet that is so high. */
function placeAt(heights: number[], height: number) {
  const above = heights.findIndex((snapPoint) => snapPoint >= height);
  if (above < 0) return heights.length - 2;
  if (above === 0) return -1;
  const [low = 0, high = 0] = heights.slice(above - 1);
  return above - 2 + (height - low) / (high - low);
}
