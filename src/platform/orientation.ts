/*
 * Tells how the screen is turned, in three names of its own instead of the library's numbers, and
 * locks it upright or lying. A lock holds until another one replaces it.
 */
import {
  addOrientationChangeListener,
  lockAsync,
  Orientation,
  OrientationLock,
} from 'expo-screen-orientation';

export type ScreenOrientation = 'PORTRAIT' | 'LANDSCAPE-LEFT' | 'LANDSCAPE-RIGHT';

const names: Partial<Record<Orientation, ScreenOrientation>> = {
  [Orientation.PORTRAIT_UP]: 'PORTRAIT',
  [Orientation.LANDSCAPE_LEFT]: 'LANDSCAPE-LEFT',
  [Orientation.LANDSCAPE_RIGHT]: 'LANDSCAPE-RIGHT',
};

/** Tells each turn of the screen, until the returned function is called. */
export function onScreenTurned(tell: (orientation: ScreenOrientation) => void): () => void {
  const subscription = addOrientationChangeListener(({ orientationInfo }) => {
    // Upside down and unknown have no name, so the listener hears nothing of them.
    const name = names[orientationInfo.orientation];
    if (name) tell(name);
  });
  return () => subscription.remove();
}

export const keepPortrait = () => lockAsync(OrientationLock.PORTRAIT_UP);

/**
 * Leaves both landscape sides open, whereas keepPortrait allows just the upright one.
 */
export const keepLandscape = () => lockAsync(OrientationLock.LANDSCAPE);
