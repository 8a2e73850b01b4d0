interface Size {
  width: number;
  height: number;
}

export interface Touch {
  pageX: number;
  pageY: number;
  /** Milliseconds. */
  timestamp: number;
}

export interface FirstTouch extends Touch {
  /** Where the finger lies on the story, which need not begin where the window does. */
  x: number;
  y: number;
}

export type StoryGesture = 'previous' | 'next' | 'close' | 'previousGroup' | 'nextGroup';

/** Share of the width that a tap zone takes at either side, and how far it stays below the top. */
export const ZONE = { width: 0.15, top: 150 };

/** A finger that rests longer holds the story, and does not tap. */
const LONGEST_TAP = 300;
const STEADY = 10;
/** Points per millisecond. */
const SLOWEST_SWIPE = 0.4;

/** What the customer wants with a touch that began and ended like this. Nothing if he only held the story. */
export function storyGesture(from: FirstTouch, to: Touch, { width, height }: Size) {
  const across = to.pageX - from.pageX;
  const down = to.pageY - from.pageY;
  const time = to.timestamp - from.timestamp;

  if (Math.hypot(across, down) < STEADY) {
    if (time > LONGEST_TAP || from.y < ZONE.top) return undefined;
    if (from.x < width * ZONE.width) return 'previous';
    return from.x > width * (1 - ZONE.width) ? 'next' : undefined;
  }
  if (down > Math.abs(across)) {
    const isFast = down > time * SLOWEST_SWIPE;
    return isFast && from.y < height / 2.5 ? 'close' : undefined;
  }
  // The carousel follows a finger by itself. A mouse needs help.
  if (Math.abs(across) > Math.abs(down) && Math.abs(across) > time * SLOWEST_SWIPE) {
    return across < 0 ? 'nextGroup' : 'previousGroup';
  }
  return undefined;
}
