import { useNavigation } from '@react-navigation/native';
import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { type ReactElement, useEffect } from 'react';
import { Platform } from 'react-native';
import { goBackToOpenRoute } from '../navigation/goBackToOpenRoute';
import { pageSlide } from '../platform/pageSlide';
import { useIsInFront } from '../platform/screenInFront';
import { BrokenScreen } from './BrokenScreen';
import { ErrorBoundary } from './ErrorBoundary';

export interface Screen {
  route: object;
  options: StackNavigationOptions;
  children: ReactElement;
}

/** A screen that cannot be drawn says so. The others stay as they are. */
const screenLayout = ({ route, options, children }: Screen) => (
  <ErrorBoundary of={route} instead={(tryAgain) => <BrokenScreen tryAgain={tryAgain} />}>
    {options.gestureEnabled === false && Platform.OS !== 'web' && <SwipeStop />}
    {children}
  </ErrorBoundary>
);

/** A swipe that a screen does not take would close the whole area around it. */
function SwipeStop() {
  const navigation = useNavigation();
  const isInFront = useIsInFront();
  useEffect(() => {
    if (!isInFront) return;
    const letSwipe = (gestureEnabled: boolean) => {
      let around = navigation.getParent();
      for (; around; around = around.getParent()) around.setOptions({ gestureEnabled });
    };
    letSwipe(false);
    return () => letSwipe(true);
  }, [navigation, isInFront]);
  return null;
}

/** What all stacks have in common: <Stack.Navigator {...appStack} … /> */
export const appStack = {
  UNSTABLE_router: goBackToOpenRoute,
  screenLayout,
  screenOptions: {
    ...pageSlide(TransitionPresets.SlideFromRightIOS),
    // Left alone, only iPhones swipe back.
    gestureEnabled: true,
    // The options that describe a header show it.
    headerShown: false,
    // In a phone's browser a long page would otherwise scroll its own header out of sight.
    cardStyle: { flex: 1 },
  },
};
