/*
 * Shows its children in a scrolling frame and changes the CSS zoom of the content between 1 and 5.
 * Pinch, double tap and Ctrl with the wheel end in the same function, which sets the zoom and then
 * scrolls so that a chosen point of the content keeps its place. The gestures share the current
 * factor, a timer and an animation frame in the closure of one effect, not in React state, so a
 * gesture by itself renders nothing here.
 */
import { type PropsWithChildren, useEffect, useEffectEvent, useRef } from 'react';

interface EnlargingViewProps extends PropsWithChildren {
  /** Told by how much, once the customer has stopped changing it. */
  onEnlarged: (factor: number) => void;
}

const LARGEST = 5;
/** Where a double tap leads: to letters that can be read without effort. */
const AFTER_DOUBLE_TAP = 2.5;

/** In milliseconds. */
const DOUBLE_TAP = 300;
const FLIGHT = 250;
const REST = 200;

/** Scrolls what fits into its width, and enlarges it as phones do. */
export function EnlargingView({ onEnlarged, children }: EnlargingViewProps) {
  const frame = useRef<HTMLDivElement>(null);
  const content = useRef<HTMLDivElement>(null);
  // The listeners are bound once, on mount. Through this they still reach the latest onEnlarged.
  const tell = useEffectEvent(onEnlarged);

  useEffect(() => {
    if (frame.current && content.current) {
      return followFingers(frame.current, content.current, (factor) => tell(factor));
    }
  }, []);

  return (
    <div
      ref={frame}
      // The browser's own two fingers would enlarge the whole page, header and all.
      style={{ position: 'absolute', inset: 0, overflow: 'auto', touchAction: 'pan-x pan-y' }}
    >
      <div ref={content} style={{ width: 'max-content' }}>
        {children}
      </div>
    </div>
  );
}

interface Point {
  x: number;
  y: number;
}

/** Two fingers, a double tap, and the mouse wheel with Ctrl, which is also what touchpads send. */
function followFingers(
  frame: HTMLElement,
  content: HTMLElement,
  onRest: (factor: number) => void,
): () => void {
  let factor = 1;
  let rest = 0;
  let flight = 0;

  const inFrame = ({ clientX, clientY }: { clientX: number; clientY: number }): Point => {
    const { left, top } = frame.getBoundingClientRect();
    return { x: clientX - left, y: clientY - top };
  };
  // Gives a place in the unenlarged content: scrollLeft 100, x 50 and factor 2 give 75. It must be
  // asked before the factor changes, as the default of "held" below is.
  const contentAt = ({ x, y }: Point): Point => ({
    x: (frame.scrollLeft + x) / factor,
    y: (frame.scrollTop + y) / factor,
  });

  /** What lies under the point stays there. */
  const enlarge = (wanted: number, point: Point, held = contentAt(point)) => {
    factor = Math.min(LARGEST, Math.max(1, wanted));
    content.style.zoom = String(factor);
    // The zoom has to be set before this, because the browser limits scrolling to the present size
    // of the content. With held.x 75, factor 4 and point.x 50 it scrolls to 250.
    frame.scrollTo(held.x * factor - point.x, held.y * factor - point.y);
    // Each change puts the report off again, so steps less than 200 ms apart are told once, with
    // the last factor.
    clearTimeout(rest);
    rest = window.setTimeout(() => onRest(factor), REST);
  };

  const flyTo = (target: number, point: Point) => {
    // The held place is taken once for the whole flight, so that rounded scroll positions don't
    // add up from frame to frame.
    const [start, from, held] = [performance.now(), factor, contentAt(point)];
    const step = () => {
      const progress = Math.min(1, (performance.now() - start) / FLIGHT);
      // Fast at first, then slower: at half the time, 0.5 * 1.5 = 0.75 of the way is done, which
      // is 2.125 on the way from 1 to 2.5.
      enlarge(from + (target - from) * progress * (2 - progress), point, held);
      if (progress < 1) flight = requestAnimationFrame(step);
    };
    step();
  };

  const turnWheel = (event: WheelEvent) => {
    if (!event.ctrlKey) return;
    event.preventDefault();
    // One event changes the factor by at most 2 ** 0.25, about 1.19, however far a wheel jumps. A
    // negative deltaY enlarges.
    const turn = Math.min(25, Math.max(-25, event.deltaY));
    enlarge(factor * 2 ** (-turn / 100), inFrame(event));
  };

  let lastTap = Number.NEGATIVE_INFINITY;
  const tap = (event: MouseEvent) => {
    const isSecond = event.timeStamp - lastTap < DOUBLE_TAP;
    // After a pair the count starts afresh, so a quick third tap is a first one again.
    lastTap = isSecond ? Number.NEGATIVE_INFINITY : event.timeStamp;
    if (isSecond) flyTo(factor > 1 ? 1 : AFTER_DOUBLE_TAP, inFrame(event));
  };

  let grip: { factor: number; spread: number; held: Point } | undefined;
  const letGo = () => {
    grip = undefined;
  };
  const moveFingers = (event: TouchEvent) => {
    const [one, other] = event.touches;
    if (!one || !other) return;
    event.preventDefault();
    // A flight still under way would pull against the fingers.
    cancelAnimationFrame(flight);
    const middle = inFrame({
      clientX: (one.clientX + other.clientX) / 2,
      clientY: (one.clientY + other.clientY) / 2,
    });
    const spread = Math.hypot(one.clientX - other.clientX, one.clientY - other.clientY);
    // Taken at the first move of two fingers and kept until a touch starts or ends. Later moves
    // are measured from it: a spread that grows from 100 to 150 gives 1.5 times the factor at the
    // start.
    grip ??= { factor, spread, held: contentAt(middle) };
    enlarge((grip.factor * spread) / grip.spread, middle, grip.held);
  };

  const listening = new AbortController();
  const { signal } = listening;
  // The browser ignores preventDefault in passive listeners, so this one and touchmove must say
  // that they are not.
  frame.addEventListener('wheel', turnWheel, { signal, passive: false });
  frame.addEventListener('click', tap, { signal });
  frame.addEventListener('touchstart', letGo, { signal });
  frame.addEventListener('touchend', letGo, { signal });
  frame.addEventListener('touchmove', moveFingers, { signal, passive: false });
  return () => {
    listening.abort();
    clearTimeout(rest);
    cancelAnimationFrame(flight);
  };
}
