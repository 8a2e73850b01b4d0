import type { TransitionPreset } from '@react-navigation/stack';

/** How pages come and go. */
export const pageSlide = (preset: TransitionPreset) => preset;
