import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

const goingBackTo =
  (isGoneBackTo: (name?: unknown) => boolean) =>
  <State extends NavigationState, Action extends NavigationAction>(
    original: Router<State, Action>,
  ): Partial<Router<State, Action>> => ({
    getStateForAction(state, action, options) {
      const { name }: { name?: unknown } = action.payload ?? {};
      return original.getStateForAction(
        state,
        action.type === 'NAVIGATE'
          ? { ...action, payload: { ...action.payload, pop: isGoneBackTo(name) } }
          : action,
        options,
      );
    },
  });

/** A route that is already open is gone back to, not opened a second time. */
export const goBackToOpenRoute = goingBackTo(() => true);

/** In the home area that would close what the customer has begun over it: only the way home does. */
export const goBackToHome = goingBackTo((name) => name === 'Home');
