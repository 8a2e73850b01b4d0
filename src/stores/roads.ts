import { createContext, useSyncExternalStore } from 'react';

/**
 * What the customer does in one area over the home screen: a purchase, an open proposal, the payment of
 * a debt. A link, a notification or the menu may cover it with another at any time. Each road has stores
 * of its own, so he finds everything as he left it, and nothing of any other.
 */
export interface Road {
  /** The area, for people who look for it in the inspector. */
  readonly name: string;
}

/** What belongs to no area: the start, the sign-in, the menu and the windows over them all. */
export const besideRoads: Road = { name: 'app' };

/** The road that a screen belongs to. */
export const RoadContext = createContext(besideRoads);

/** All that the customer can still come back to. */
export const openRoads = new Set([besideRoads]);

/** Those of them on which something is being bought. */
export const purchases = new Set<Road>();

let findRoadInFront = () => besideRoads;

let entered: Road | undefined;

/** The road that the customer is on: code that is no screen works on its stores. */
export const roadInFront = () => entered ?? findRoadInFront();

/** For what is about the customer himself, also while he buys for somebody else. */
export function besideThem<Result>(act: () => Result): Result {
  entered = besideRoads;
  try {
    return act();
  } finally {
    entered = undefined;
  }
}

/** Only the navigation knows what is in front. */
export function followRoads(find: () => Road) {
  findRoadInFront = find;
}

const followers = new Set<() => void>();

function onStep(look: () => void) {
  followers.add(look);
  return () => {
    followers.delete(look);
  };
}

/** Told of each step that the customer takes. */
export function noteStep() {
  for (const look of [...followers]) look();
  noteWaiting();
}

/** For the windows over the app: they are about what he does below them. */
export const useRoadInFront = () => useSyncExternalStore(onStep, roadInFront);

/** Fulfilled once the customer is on the road again: at once if he is, never if he has left it for good. */
export function untilInFront(road: Road): Promise<void> {
  if (road === besideRoads || road === roadInFront()) return Promise.resolve();
  return new Promise((resolve) => {
    const stop = onStep(() => {
      if (road === roadInFront()) resolve();
      else if (openRoads.has(road)) return;
      stop();
    });
  });
}

/** Where the customer waits for something, and for how much. */
const waits = new WeakMap<Road, number>();

const addWaits = (road: Road, change: number) => {
  waits.set(road, (waits.get(road) ?? 0) + change);
  noteWaiting();
};

/** Whether the customer waits for something where he is. */
export const isAwaited = () => Boolean(waits.get(roadInFront()));

let isWaiting = false;
let tellWaiting = (_isWaiting: boolean) => {};

/** Tells whenever that changes. */
export function followWaiting(tell: (isWaiting: boolean) => void) {
  tellWaiting = tell;
}

function noteWaiting() {
  if (isAwaited() === isWaiting) return;
  isWaiting = isAwaited();
  tellWaiting(isWaiting);
}

/**
 * Does what the customer waits for, under the veil. That lies only where he has asked: if he has been led
 * elsewhere by then, it goes on when he comes back.
 */
export async function awaited<Answer>(act: () => Promise<Answer>): Promise<Answer> {
  const road = roadInFront();
  addWaits(road, 1);
  try {
    return await act();
  } finally {
    addWaits(road, -1);
    await untilInFront(road);
  }
}

/** For an answer of the insurer: tells when whoever has asked may have it. */
export function whenWanted() {
  const road = roadInFront();
  return waits.get(road) ? () => untilInFront(road) : () => undefined;
}
