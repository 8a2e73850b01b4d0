import type { StackNavigationOptions, TransitionPreset } from '@react-navigation/stack';

const atOnce: TransitionPreset['transitionSpec']['close'] = {
  animation: 'timing',
  config: { duration: 0 },
};

let isLeftAtOnce = false;

/** A finger leads a phone's browser back, and the browser has slid the page away already. */
export function leaveAtOnce() {
  isLeftAtOnce = true;
  setTimeout(() => {
    isLeftAtOnce = false;
  }, 100);
}

/** For whoever has asked his system for less motion. */
export const pagesJump = window.matchMedia?.('(prefers-reduced-motion: reduce)').matches ?? false;

/** The navigators let pages jump in a browser, unless they are told otherwise. */
export const pageSlide = (preset: TransitionPreset): StackNavigationOptions => ({
  ...preset,
  animation: pagesJump ? 'none' : 'default',
  transitionSpec: {
    get open() {
      return preset.transitionSpec.open;
    },
    get close() {
      return isLeftAtOnce ? atOnce : preset.transitionSpec.close;
    },
  },
});
