import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import { TransitionPresets } from '@react-navigation/stack';
import { type ReactElement, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';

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

/** The code of a screen comes when it is first opened. Until then its card is white. */
const whileScreenLoads = ({ children }: { children: ReactElement }) => (
  <Suspense fallback={<View style={styles.card} />}>{children}</Suspense>
);

/** What all stacks have in common: <Stack.Navigator {...appStack} … /> */
export const appStack = {
  UNSTABLE_router: goBackToOpenRoute,
  screenLayout: whileScreenLoads,
  screenOptions: { ...TransitionPresets.SlideFromRightIOS, headerShown: false },
};

const styles = StyleSheet.create({ card: { flex: 1, backgroundColor: 'white' } });
