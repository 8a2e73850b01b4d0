import { useEffect, useState } from 'react';

const SECOND = 1000;

/**
 * The seconds that are left. They go on while the app is in the background, where the customer
 * reads his messages and no timer runs.
 */
export function useCountdown(seconds: number) {
  const [end, setEnd] = useState(() => Date.now() + seconds * SECOND);
  const [now, setNow] = useState(Date.now);
  const secondsLeft = Math.max(0, Math.round((end - now) / SECOND));
  const isRunning = secondsLeft > 0;

  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setNow(Date.now()), SECOND);
    return () => clearInterval(timer);
  }, [isRunning]);

  const restart = () => {
    setNow(Date.now());
    setEnd(Date.now() + seconds * SECOND);
  };
  return { secondsLeft, restart };
}
