import { useEffect } from 'react';
import { pause } from '../platform/pause';
import { homeArrival } from './homeArrival';

const BETWEEN_LOOKS = 500;

let engagements = 0;

/** While the customer pays, nothing from outside leads him away. */
export function useEngagement(isEngaged: boolean) {
  useEffect(() => {
    if (!isEngaged) return;
    engagements += 1;
    return () => {
      engagements -= 1;
    };
  }, [isEngaged]);
}

/** Fulfilled as soon as a link or a notification may open its page. */
export async function untilFree() {
  await homeArrival;
  while (engagements > 0) await pause(BETWEEN_LOOKS);
}
