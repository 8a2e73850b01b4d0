import type { Ref } from 'react';
import type { ViewInstance } from 'react-native';

/** For a control that cannot be used yet, but answers a press. Phones tell so by its `aria-disabled`. */
export const useDeadControl = (_isDead: boolean): Ref<ViewInstance> | undefined => undefined;
