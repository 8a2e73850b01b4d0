import { NavigationContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';

/** Whether the screen around is the one in front. What stands outside of all screens always is. */
export function useIsInFront(): boolean {
  const navigation = useContext(NavigationContext);
  return useSyncExternalStore(
    (tell) => {
      const ends = [navigation?.addListener('focus', tell), navigation?.addListener('blur', tell)];
      return () => {
        for (const end of ends) end?.();
      };
    },
    () => navigation?.isFocused() ?? true,
  );
}
