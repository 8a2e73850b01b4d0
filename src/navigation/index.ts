import {
  CommonActions,
  createNavigationContainerRef,
  DrawerActions,
  type NavigationAction,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { publish, subscribe } from '../controllers/eventBus';
import type { HomeRoutes, PageOf, ParamsOf, Routes } from './routes';

/** The way to the screens for code that is not one. */
export const navigationRef = createNavigationContainerRef<Routes>();

/** The route seen last, kept by the root navigator. */
export const routeNameRef: { current?: string } = {};

/** The screen in front. Two of the same name are told apart by it. */
export const useScreenInFront = () =>
  useSyncExternalStore(
    (tell) => navigationRef.addListener('state', tell),
    () => navigationRef.current?.getCurrentRoute()?.key,
  );

/** Until the first screen stands there is nothing to navigate. */
function dispatch(action: NavigationAction) {
  if (navigationRef.isReady()) navigationRef.dispatch(action);
}

/** Opens a page, in front of what the customer has been looking at. */
function come(action: NavigationAction) {
  publish('page-opened', undefined);
  dispatch(action);
}

/** For ways that are put together at run time: a route, and in `params` the pages that follow inside it. */
export const open = (name: string, params?: object) =>
  come(CommonActions.navigate(name, anew(params)));

/** Opens the route in the nearest navigator that holds it, seen from the current screen. */
export const go = <Name extends keyof Routes>(name: Name, ...[params]: ParamsOf<Routes, Name>) =>
  open(name, params);

/** Opens a page that a record names, in the nearest navigator that holds it. */
export const goTo = ({ screen, params }: PageOf<Routes>) => open(screen, params);

/** The navigators around the current screen, from the root on. */
function navigatorsInFront() {
  const states: (NavigationState | PartialState<NavigationState>)[] = [];
  let state: (typeof states)[number] | undefined = navigationRef.current?.getRootState();
  while (state) {
    states.push(state);
    state = state.routes[state.index ?? 0]?.state;
  }
  return states;
}

/** Whether a navigator around the current screen holds the route. */
export const isInReach = (name: keyof Routes) =>
  navigatorsInFront().some(({ routeNames }) => routeNames?.includes(name));

/** Whether the customer looks at the page that has been opened with these, or at a tab of it. */
export const isShown = (params: object) =>
  navigatorsInFront().some(({ routes, index }) => {
    const given = new Map(Object.entries(routes[index ?? 0]?.params ?? {}));
    return Object.entries(params).every(([name, value]) => given.get(name) === value);
  });

/** Remembers where the customer is, and tells later whether he still is there. */
export function sameScreen() {
  const key = navigationRef.current?.getCurrentRoute()?.key;
  // Not the innermost alone: an area that was just being opened had no screen of its own then.
  return () =>
    !key || navigatorsInFront().some(({ routes, index }) => routes[index ?? 0]?.key === key);
}

subscribe('sign-in-wanted', () => go('AuthFlow'));

/** A copy. Navigators ignore `params` that they have followed before, but a link may be opened twice. */
export const anew = (params?: object): object | undefined =>
  params &&
  Object.fromEntries(
    Object.entries(params).map(([name, value]) => [name, name === 'params' ? anew(value) : value]),
  );

/** Opens another page of the route, even where one is open already. */
export const push = <Name extends keyof Routes>(name: Name, params: Routes[Name] & object) =>
  come(StackActions.push(name, params));

export function goBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) dispatch(CommonActions.goBack());
}

/** While a screen slides away, presses already reach the one behind it. */
const SLIDING_AWAY = 400;
let wentBackAt = -SLIDING_AWAY;

/** For buttons: pressed twice in a hurry, they leave one screen only. */
export function goBackOnce() {
  const now = performance.now();
  if (now - wentBackAt < SLIDING_AWAY) return;
  wentBackAt = now;
  goBack();
}

export const toggleDrawer = () => dispatch(DrawerActions.toggleDrawer());

/** Puts another route in the place of what the whole app shows, from however deep a screen. */
export const replaceRoot = (name: 'SideMenu' | 'AuthFlow') =>
  dispatch({ ...StackActions.replace(name), target: navigationRef.getRootState()?.key });

/** Draws the home area behind the splash, so that it stands when that ends. */
export const prepareHome = () => dispatch(CommonActions.preload('SideMenu'));

/** Ends the splash or the onboarding, if one of them is still there. */
export function leaveStart() {
  if (!navigationRef.isReady()) return;
  if (navigationRef.getRootState()?.routes[0]?.name === 'AppStart') replaceRoot('SideMenu');
}

/** Ends a sign-in that is still open, but no longer needed. */
export function leaveSignIn() {
  if (!navigationRef.isReady()) return;
  if (navigationRef.getRootState()?.routes.at(-1)?.name === 'AuthFlow') go('SideMenu');
}

/** The way to a screen or an area over the home screen, for those who must name it from the root. */
export const overHome = <Name extends keyof HomeRoutes>(
  screen: Name,
  ...[params]: ParamsOf<HomeRoutes, Name>
) => ({ screen: 'HomeNav', params: { screen, params } });

/** Opens a screen or an area over the home screen, from wherever the customer is. */
export const openOverHome = <Name extends keyof HomeRoutes>(
  ...page: [name: Name, ...ParamsOf<HomeRoutes, Name>]
) => open('SideMenu', overHome(...page));

/** Back to the home screen, from wherever the customer is. It begins at its top then. */
export function goHome() {
  publish('home-wanted', undefined);
  openOverHome('Home');
}
