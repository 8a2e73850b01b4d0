import { createContext, useCallback, useContext, useSyncExternalStore } from 'react';

/**
 * What lies open over the home screen: a purchase, an open proposal, the payment of a debt. A link, a
 * notification or the menu may cover it with another area at any time. Each has stores of its own, so the
 * customer finds everything as he left it, and nothing of any other.
 *
 * A press, and the plain code that follows it, works on the stores of the area in front. It stays there,
 * also after an answer that the customer has awaited: that is kept until he is back.
 */
export interface Area {
  /** For people who look for it in the inspector. */
  readonly name: string;
}

/** What belongs to none: the start, the sign-in, the menu and the windows over them all. */
export const noArea: Area = { name: 'app' };

/** The area that a screen belongs to. */
export const AreaContext = createContext(noArea);

/** All that the customer can still come back to. */
export const openAreas = new Set([noArea]);

/** Those of them in which something is being bought. */
export const purchases = new Set<Area>();

let findAreaInFront = () => noArea;

let entered: Area | undefined;

export const areaInFront = () => entered ?? findAreaInFront();

/**
 * For what a screen does by itself, without a press, as in an effect: its area may be covered by then.
 * The plain code that it calls works on the stores of the screen's own area:
 *
 *   const inOwnArea = useOwnArea();
 *   useEffect(() => inOwnArea(() => logPurchaseStep('Adres Seçimi')), [inOwnArea]);
 */
export function useOwnArea() {
  const area = useContext(AreaContext);
  return useCallback(
    <Result>(act: () => Result): Result => {
      const before = entered;
      entered = area;
      try {
        return act();
      } finally {
        entered = before;
      }
    },
    [area],
  );
}

/** Only the navigation knows what is in front. */
export function followAreas(find: () => Area) {
  findAreaInFront = find;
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
export const useAreaInFront = () => useSyncExternalStore(onStep, areaInFront);

/** Fulfilled once the customer is in the area again: at once if he is, never if he has left it for good. */
export function untilInFront(area: Area): Promise<void> {
  if (area === noArea || area === findAreaInFront()) return Promise.resolve();
  return new Promise((resolve) => {
    const stop = onStep(() => {
      if (area === findAreaInFront()) resolve();
      else if (openAreas.has(area)) return;
      stop();
    });
  });
}

/** Where the customer waits for something, and for how much. */
const waits = new WeakMap<Area, number>();

const addWaits = (area: Area, change: number) => {
  waits.set(area, (waits.get(area) ?? 0) + change);
  noteWaiting();
};

/** Whether the customer waits for something where he is. */
export const isAwaited = () => Boolean(waits.get(findAreaInFront()));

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
  const area = areaInFront();
  addWaits(area, 1);
  try {
    return await act();
  } finally {
    addWaits(area, -1);
    await untilInFront(area);
  }
}

/** For an answer of the insurer: tells when whoever has asked may have it. */
export function whenWanted() {
  const area = areaInFront();
  return waits.get(area) ? () => untilInFront(area) : () => undefined;
}
