import { TransitionPresets } from '@react-navigation/stack';
import type { ReactElement } from 'react';
import { goBackToOpenRoute } from '../navigation/goBackToOpenRoute';
import { pageSlide } from '../platform/pageSlide';
import { BrokenScreen } from './BrokenScreen';
import { ErrorBoundary } from './ErrorBoundary';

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
    ...pageSlide(TransitionPresets.SlideFromRightIOS),
    // The options that describe a header show it.
    headerShown: false,
    // In a phone's browser a long page would otherwise scroll its own header out of sight.
    cardStyle: { flex: 1 },
  },
};
