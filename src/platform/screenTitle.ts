import type { Ref } from 'react';
import type { TextInstance } from 'react-native';

/** For the text that says what a screen is. A phone tells of a new screen by itself. */
export const useScreenTitle = (_title: string): Ref<TextInstance> | undefined => undefined;
