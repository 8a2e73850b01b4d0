/*
 * Draws the ring in a browser with the final offset in the markup, so the animation only plays the
 * way there.
 */
import { useLayoutEffect, useRef } from 'react';
import type * as phone from './progressRing';

const FILLING = 500;

export const ProgressRing: typeof phone.ProgressRing = ({
  size,
  stroke,
  share,
  color,
  trackColor,
  delay = 0,
}) => {
  const arc = useRef<SVGCircleElement>(null);

  useLayoutEffect(() => {
    // The empty last keyframe stands for the circle's own offset, so a new share needs no new run.
    // The backwards fill keeps the ring empty during the delay. Without animate the ring just
    // stands at its share.
    const filling = arc.current?.animate?.([{ strokeDashoffset: 1 }, {}], {
      duration: FILLING,
      delay,
      easing: 'ease-in-out',
      fill: 'backwards',
    });
    return () => filling?.cancel();
  }, [delay]);

  const circle = { cx: size / 2, cy: size / 2, r: (size - stroke) / 2, strokeWidth: stroke };
  return (
    <svg aria-hidden width={size} height={size} fill="none" style={{ rotate: '-90deg' }}>
      <circle {...circle} stroke={trackColor} />
      <circle
        ref={arc}
        {...circle}
        stroke={color}
        pathLength={1}
        strokeDasharray={1}
        strokeDashoffset={1 - share}
      />
    </svg>
  );
};
