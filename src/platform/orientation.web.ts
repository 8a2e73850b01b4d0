import type * as phone from './orientation';

const names: Partial<Record<OrientationType, phone.ScreenOrientation>> = {
  'portrait-primary': 'PORTRAIT',
  'landscape-primary': 'LANDSCAPE-LEFT',
  'landscape-secondary': 'LANDSCAPE-RIGHT',
};

export const onScreenTurned: typeof phone.onScreenTurned = (tell) => {
  // Older browsers of iPhones do not have it.
  const screenOrientation: ScreenOrientation | undefined = window.screen?.orientation;
  const turned = () => {
    const name = screenOrientation && names[screenOrientation.type];
    if (name) tell(name);
  };
  screenOrientation?.addEventListener('change', turned);
  return () => screenOrientation?.removeEventListener('change', turned);
};

/** A page cannot hold the phone upright, nor turn its screen. */
export const keepPortrait: typeof phone.keepPortrait = async () => {};

export const keepLandscape: typeof phone.keepLandscape = async () => {};
