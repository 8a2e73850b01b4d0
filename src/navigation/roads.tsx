import { type NavigationProp, type Route, StackActions } from '@react-navigation/native';
import { type PropsWithChildren, useLayoutEffect } from 'react';
import { publish } from '../controllers/eventBus';
import type { IFromPage } from '../stores';
import {
  besideRoads,
  followRoads,
  openRoads,
  purchases,
  type Road,
  RoadContext,
} from '../stores/roads';
import { anew, goHome, leaveSignIn, open, overHome } from '.';
import type { HomeRoutes } from './routes';

/** By the key of its route in the home area. */
const roads = new Map<string, Road>();

/** Each open screen of the home area knows the way into it. */
const ways = new Set<NavigationProp<HomeRoutes>>();

followRoads(() => {
  const [home] = ways;
  if (!home || home.getParent()?.isFocused() === false) return besideRoads;
  const { routes, index } = home.getState();
  const inFront = routes[index];
  return inFront ? roadOf(inFront) : besideRoads;
});

/**
 * Opens an area over the home screen as a road of its own, whatever lies open there already: the way
 * back leads to that. `handOver` fills its stores, which begin empty.
 */
export const openRoad = <Name extends keyof HomeRoutes>(
  name: Name,
  params: HomeRoutes[Name],
  handOver?: () => void,
) => openPage({ root: 'SideMenu', flow: overHome(name, params) }, handOver);

/** The same for a page that the customer had to sign in for. */
export function openPage({ root, flow }: Pick<IFromPage, 'root' | 'flow'>, handOver = () => {}) {
  const { screen, params } = flow.params ?? {};
  const [home] = ways;
  if (!home || !screen || screen === 'Home') {
    open(root, flow);
  } else {
    leaveSignIn();
    publish('page-opened', undefined);
    home.dispatch(StackActions.push(screen, anew(params)));
  }
  // The road is in front by now, and not drawn yet.
  handOver();
}

/** What the customer came for is done. He goes on with a purchase that waits below, or from the home screen. */
export function goOn() {
  const [home] = ways;
  const { routes, index } = home?.getState() ?? { routes: [], index: 0 };
  const waiting = routes.findLastIndex(
    (route, position) => position < index && purchases.has(roadOf(route)),
  );
  if (waiting > 0) home?.dispatch(StackActions.pop(index - waiting));
  else goHome();
}

interface HomeScreenProps extends PropsWithChildren {
  route: Route<string>;
  navigation: NavigationProp<HomeRoutes>;
}

/** Each screen of the home area is a road, with all that opens inside it. */
export function RoadScreen({ route: { key, name }, navigation, children }: HomeScreenProps) {
  const road = roadOf({ key, name });
  useLayoutEffect(() => {
    openRoads.add(road);
    return () => {
      roads.delete(key);
      openRoads.delete(road);
    };
  }, [key, road]);
  useLayoutEffect(() => {
    ways.add(navigation);
    return () => {
      ways.delete(navigation);
    };
  }, [navigation]);
  return <RoadContext value={road}>{children}</RoadContext>;
}

function roadOf({ key, name }: Pick<Route<string>, 'key' | 'name'>): Road {
  const road = roads.get(key) ?? { name };
  roads.set(key, road);
  return road;
}
