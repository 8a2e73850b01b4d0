/*
 * Moves a full-size box up and down with a CSS transition, steered from outside through its ref.
 * `put` sets the place without a transition and `to` with one. The shift is a percentage of the
 * box's own height, so it starts one whole height down.
 */
import { type CSSProperties, useImperativeHandle, useRef, useState } from 'react';
import type { SlidingViewProps } from './slidingView';

export type { Slide } from './slidingView';

const DURATION = 200;

export function SlidingView({ ref, children }: SlidingViewProps) {
  const view = useRef<HTMLDivElement>(null);
  const [{ place, duration }, move] = useState({ place: 1, duration: 0 });
  useImperativeHandle(
    ref,
    () => ({
      put: (place) => move({ place, duration: 0 }),
      to: (place, onEnd) => {
        // Reading its height makes the browser take note of where the view begins to move.
        void view.current?.offsetHeight;
        move({ place, duration: DURATION });
        // A timer also fires when the view is there already, where no transition would run and
        // report its end.
        if (onEnd) setTimeout(onEnd, DURATION);
      },
    }),
    [],
  );
  return (
    <div
      ref={view}
      style={{
        ...filling,
        transform: `translateY(${place * 100}%)`,
        transition: `transform ${duration}ms ease-out`,
      }}
    >
      {children}
    </div>
  );
}

const filling: CSSProperties = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 };
