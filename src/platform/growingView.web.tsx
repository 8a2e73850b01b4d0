/*
 * Grows a box out of a point of the window with the browser's own animations, once, on mount.
 * Empty keyframes stand for the box's final style, so nothing has to be reset afterwards.
 */
import { type CSSProperties, useLayoutEffect, useRef } from 'react';
import type * as phone from './growingView';

const timing = { duration: 300, easing: 'cubic-bezier(0.25, 1, 0.5, 1)' };

export const GrowingView: typeof phone.GrowingView = ({ from, backgroundColor, children }) => {
  const box = useRef<HTMLDivElement>(null);
  // Keeps the first value: a later change of "from" has no effect.
  const start = useRef(from);

  useLayoutEffect(() => {
    if (!box.current) return;
    const { x, y } = start.current;
    // The point is given in the window, but the shift counts from the box's own corner: x 200 with
    // left 50 moves it by 150.
    const { left, top } = box.current.getBoundingClientRect();
    // Two runs: the browser hands the first one to the graphics card only if it is alone.
    const away = { transform: `translate(${x - left}px, ${y - top}px) scale(0)` };
    box.current.animate([away, {}], timing);
    box.current.animate([{ borderRadius: '500px' }, {}], timing);
  }, []);

  return (
    <div ref={box} style={{ ...whole, backgroundColor }}>
      {children}
    </div>
  );
};

const whole: CSSProperties = {
  position: 'absolute',
  inset: 0,
  display: 'flex',
  flexDirection: 'column',
  overflow: 'hidden',
  transformOrigin: 'top left',
  boxShadow: '0 0 16px rgb(150 155 172 / 0.8)',
};
