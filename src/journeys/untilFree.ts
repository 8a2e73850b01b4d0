import { useEffect } from 'react';
import { pause } from '../platform/pause';
import { homeArrival } from './homeArrival';

const BETWEEN_LOOKS = 500;

let engagements = 0;

/** Keeps whatever comes from outside from leading the customer away. Returns what ends that. */
export function engage() {
  engagements += 1;
  return () => {
    engagements -= 1;
  };
}

/** Keeps links and notifications waiting while the customer pays. */
export function useEngagement(isEngaged: boolean) {
  useEffect(() => (isEngaged ? engage() : undefined), [isEngaged]);
}

/** Fulfilled as soon as a link or a notification may open its page. */
export async function untilFree() {
  await homeArrival;
  while (engagements > 0) await pause(BETWEEN_LOOKS);
}
