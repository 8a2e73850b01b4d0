import { type CSSProperties, useImperativeHandle, useRef } from 'react';
import type { SlidingViewProps } from './slidingView';

export type { Slide } from './slidingView';

const DURATION = 200;

export function SlidingView({ ref, children }: SlidingViewProps) {
  const view = useRef<HTMLDivElement>(null);
  useImperativeHandle(ref, () => {
    const move = (place: number, duration: number) => {
      if (!view.current) return;
      // Asking for its size makes the browser start from where the view is now.
      view.current.getBoundingClientRect();
      view.current.style.transition = `transform ${duration}ms ease-out`;
      view.current.style.transform = `translateY(${place * 100}%)`;
    };
    return {
      put: (place) => move(place, 0),
      to: (place, onEnd) => {
        move(place, DURATION);
        if (onEnd) setTimeout(onEnd, DURATION);
      },
    };
  }, []);
  return (
    <div ref={view} style={outOfSight}>
      {children}
    </div>
  );
}

const outOfSight: CSSProperties = {
  display: 'flex',
  flexDirection: 'column',
  flex: 1,
  minHeight: 0,
  transform: 'translateY(100%)',
};
