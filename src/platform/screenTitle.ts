import type { Ref } from 'react';
import type { TextInstance, ViewInstance } from 'react-native';

/** For what says which screen this is. A phone tells of a new screen by itself. */
export const useScreenTitle = (_title: string): Ref<TextInstance & ViewInstance> | undefined =>
  undefined;
