/*
 * Holds the app's navigation container and its outermost stack: the start, the area behind it and
 * the sign-in, in that order, so the start opens first. Once the container is ready, the current
 * route is recorded and the home screen may be prepared. After that, each change of navigation
 * state is passed to the listeners in `onStateChange`, among them the back button, which learns
 * how many steps back are left.
 */
import {
  DefaultTheme,
  NavigationContainer,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { createStackNavigator, TransitionPresets } from '@react-navigation/stack';
import { appStack } from '../Components/appStack';
import { lazyScreen } from '../Components/lazyScreen';
import { goBack, navigationRef, prepareHome, routeNameRef } from '../navigation';
import { followRoute } from '../navigation/followRoute';
import type { RootRoutes } from '../navigation/routes';
import { followScreens } from '../platform/backButton';
import { onPageMoves } from '../platform/earlyPress';
import { sendToInspector } from '../platform/inspector';
import { pageSlide } from '../platform/pageSlide';
import { ONBOARDING_KEY, storage } from '../stores';
import { noteStep } from '../stores/areas';
import { AppStartNavigator } from './AppStartNavigator';
import { fetchAhead } from './fetchAhead';
import { SideMenu } from './lazySideMenu';

const Stack = createStackNavigator<RootRoutes>();

const AuthStack = lazyScreen(() => import('../Pages/SignIn'));

const whiteTheme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: 'white' },
};

/**
 * `screenOptions` stands after the spread of `appStack` and replaces the options in there as a
 * whole, so `headerShown` has to be repeated. The router and the loading layout of `appStack` stay
 * in force.
 */
export const RootNavigation = () => (
  <NavigationContainer
    ref={navigationRef}
    onReady={() => {
      routeNameRef.current = navigationRef.getCurrentRoute()?.name;
      // Home is prepared only when the onboarding flag is stored as true; with a missing or false
      // flag this step is skipped.
      if (storage.getBoolean(ONBOARDING_KEY)) prepareHome();
      // Can be called this early because `fetchAhead` itself waits for the home screen to arrive.
      fetchAhead(AuthStack);
    }}
    onStateChange={(state) => {
      noteStep();
      onPageMoves();
      followRoute();
      if (state) followScreens(countScreensBehind(state), goBack);
      sendToInspector('newData', {
        storeName: 'navigation',
        timestamp: new Date(),
        title: 'change',
        state,
      });
    }}
    documentTitle={{ enabled: false }}
    theme={whiteTheme}
  >
    <Stack.Navigator
      {...appStack}
      screenOptions={{
        ...pageSlide(TransitionPresets.ModalSlideFromBottomIOS),
        presentation: 'modal',
        headerShown: false,
        gestureEnabled: true,
      }}
    >
      <Stack.Screen
        name="AppStart"
        component={AppStartNavigator}
        // It would slide away from over the prepared home screen.
        options={{ animation: 'none' }}
      />
      <Stack.Screen
        name="SideMenu"
        component={SideMenu}
        options={{
          animation: 'none',
          // Prepared behind the splash, it would otherwise lie below the screen for another moment.
          cardStyleInterpolator: () => ({}),
        }}
      />
      <Stack.Screen name="AuthFlow" component={AuthStack} />
    </Stack.Navigator>
  </NavigationContainer>
);

/** How often the customer can go back from here. To close an open menu counts, too. */
function countScreensBehind(state: NavigationState | PartialState<NavigationState>): number {
  // Stack states carry no `history`, so their routes stand in for it. Tabs and drawers do carry
  // one, and of their routes just the focused one is followed further down. A partial state may
  // lack its index; the slice then takes the first route.
  const { routes, history = routes } = state;
  // Only a stack keeps every screen that it holds for the way back.
  const onTheWay = state.history ? routes.slice(state.index, (state.index ?? 0) + 1) : routes;
  // The route or entry in view is no step back, hence the minus one. Two root routes give 1; a
  // closed drawer in the second adds 0, and a stack of three screens inside it adds 2, which makes
  // 3.
  return onTheWay.reduce(
    (count, route) => count + (route.state ? countScreensBehind(route.state) : 0),
    history.length - 1,
  );
}
