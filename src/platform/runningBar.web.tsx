/*
 * Fills the bar in a browser with one animation that is paused and played on, so the time left
 * need not be worked out.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import type * as phone from './runningBar';

export const RunningBar: typeof phone.RunningBar = ({ duration, isPaused, color, onFull }) => {
  const filling = useRef<HTMLDivElement>(null);
  const run = useRef<Animation>(undefined);
  const tellFull = useEffectEvent(onFull);

  // Must stand before the effect below: effects run in order, and a bar that is paused from the
  // start needs its animation here before it can be paused there.
  useEffect(() => {
    const started = filling.current?.animate(
      [{ transform: 'translateX(-100%)' }, { transform: 'none' }],
      { duration, fill: 'forwards' },
    );
    started?.addEventListener('finish', () => tellFull());
    run.current = started;
    // Cancelling fires no finish event, so onFull is not called when the bar goes away.
    return () => started?.cancel();
  }, [duration]);

  useEffect(() => {
    const { playState } = run.current ?? {};
    // A full bar does neither: it would begin again.
    if (isPaused && playState === 'running') run.current?.pause();
    if (!isPaused && playState === 'paused') run.current?.play();
  }, [isPaused]);

  return <div ref={filling} style={{ flex: 1, borderRadius: 2, backgroundColor: color }} />;
};
