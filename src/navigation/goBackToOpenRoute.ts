import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

/** A route that is already open is gone back to, not opened a second time. */
export const goBackToOpenRoute = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) =>
    original.getStateForAction(
      state,
      action.type === 'NAVIGATE'
        ? { ...action, payload: { ...action.payload, pop: true } }
        : action,
      options,
    ),
});
