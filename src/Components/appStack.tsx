import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import { TransitionPresets } from '@react-navigation/stack';
import type { ReactElement } from 'react';
import { BrokenScreen } from './BrokenScreen';
import { ErrorBoundary } from './ErrorBoundary';

/** A route that is already open is gone back to, not opened a second time. */
const goBackToOpenRoute = <State extends NavigationState, Action extends NavigationAction>(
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

/** A screen that cannot be drawn says so. The others stay as they are. */
const screenLayout = ({ route, children }: { route: object; children: ReactElement }) => (
  <ErrorBoundary of={route} instead={(tryAgain) => <BrokenScreen tryAgain={tryAgain} />}>
    {children}
  </ErrorBoundary>
);

/** What all stacks have in common: <Stack.Navigator {...appStack} … /> */
export const appStack = {
  UNSTABLE_router: goBackToOpenRoute,
  screenLayout,
  screenOptions: {
    ...TransitionPresets.SlideFromRightIOS,
    headerShown: false,
    // In a phone's browser a long page would otherwise scroll its own header out of sight.
    cardStyle: { flex: 1 },
  },
};
