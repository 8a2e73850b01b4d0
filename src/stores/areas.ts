import { createContext, useContext, useSyncExternalStore } from 'react';

/**
 * What lies open over the home screen: a purchase, an open proposal, the payment of a debt. A link, a
 * notification or the menu may cover it with another area at any time. Each has stores of its own, so the
 * customer finds everything as he left it, and nothing of any other.
 *
 * A screen gets its own by `useArea()` and hands it to what it calls. A function works on the area that it
 * is given, whatever lies in front by then.
 */
export interface Area {
  /** For people who look for it in the inspector. */
  readonly name: string;
}

/** What belongs to none: the start, the sign-in and the menu. */
export const noArea: Area = { name: 'app' };

export const AreaContext = createContext(noArea);

/** The area that a screen belongs to. */
export const useArea = () => useContext(AreaContext);

/** All that the customer can still come back to. */
export const openAreas = new Set([noArea]);

/** The open areas in which something is being bought. */
export const purchases = new Set<Area>();

let findAreaInFront = () => noArea;

/** For what no screen has called, such as a link. Whoever has been given an area asks for no other. */
export const areaInFront = () => findAreaInFront();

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
  // An answer that has come while he was elsewhere is taken up first: the veil would only flash.
  if (isAwaited()) setTimeout(noteWaiting);
  else noteWaiting();
}

/** For the windows over the app: they are about what he does below them. */
export const useAreaInFront = () => useSyncExternalStore(onStep, areaInFront);

/** Fulfilled once the customer is in the area again: at once if he is. `false` if he has closed it. */
export function untilInFront(area: Area): Promise<boolean> {
  const isInFront = () => area === noArea || area === areaInFront();
  const isCovered = () => !isInFront() && openAreas.has(area);
  if (!isCovered()) return Promise.resolve(isInFront());
  return new Promise((resolve) => {
    const stop = onStep(() => {
      if (isCovered()) return;
      stop();
      resolve(isInFront());
    });
  });
}

/**
 * Waits until the customer is in the area again. Once he has closed it, the code that waits never goes
 * on.
 */
async function whileOpen(area: Area) {
  if (!(await untilInFront(area))) await new Promise<never>(() => {});
}

/** Where the customer waits for something, and for how much. */
const waits = new WeakMap<Area, number>();

const addWaits = (area: Area, change: number) => {
  waits.set(area, (waits.get(area) ?? 0) + change);
  noteWaiting();
};

/** Whether the customer waits for something where he is. */
export const isAwaited = () => Boolean(waits.get(areaInFront()));

let isWaiting = false;
let tellWaiting = (_isWaiting: boolean) => {};

/** Tells whenever the customer begins or ends to wait for something where he is. */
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
 * elsewhere, it begins or goes on when he comes back. A press is made in front. What a screen asks by
 * itself names its area, which may be covered.
 */
export async function awaited<Answer>(
  act: () => Promise<Answer>,
  area = areaInFront(),
): Promise<Answer> {
  if (area !== areaInFront()) await whileOpen(area);
  addWaits(area, 1);
  try {
    return await act();
  } finally {
    addWaits(area, -1);
    await whileOpen(area);
  }
}

/** For an answer of the insurer: tells when whoever has asked may have it. */
export function whenWanted() {
  const area = areaInFront();
  return waits.get(area) ? () => whileOpen(area) : () => undefined;
}
