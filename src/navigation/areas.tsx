import { type NavigationProp, type Route, StackActions } from '@react-navigation/native';
import { type PropsWithChildren, useLayoutEffect } from 'react';
import { publish } from '../controllers/eventBus';
import type { IFromPage } from '../stores';
import {
  type Area,
  AreaContext,
  areaInFront,
  followAreas,
  noArea,
  openAreas,
  purchases,
} from '../stores/areas';
import { anew, goHome, leaveSignIn, open, overHome } from '.';
import type { HomeRoutes } from './routes';

/** By the key of its route in the home area. */
const areas = new Map<string, Area>();

/** The `navigation` of each open screen of the home area. Any of them can open another one there. */
const ways = new Set<NavigationProp<HomeRoutes>>();

followAreas(() => {
  const [home] = ways;
  if (!home || home.getParent()?.isFocused() === false) return noArea;
  const { routes, index } = home.getState();
  const inFront = routes[index];
  return inFront ? areaOf(inFront) : noArea;
});

/**
 * Opens an area over the home screen, whatever lies open there already: the way back leads to that. Its
 * stores begin empty: `fill` puts into them what it is opened with.
 */
export const openArea = <Name extends keyof HomeRoutes>(
  name: Name,
  params: HomeRoutes[Name],
  fill?: (area: Area) => void,
) => openPage({ root: 'SideMenu', flow: overHome(name, params) }, fill);

/**
 * Opens a page by its way from the root, as a sign-in keeps it. `fill` is for the stores of its area.
 */
export function openPage(
  { root, flow }: Pick<IFromPage, 'root' | 'flow'>,
  fill?: (area: Area) => void,
) {
  const { screen, params } = flow.params ?? {};
  const [home] = ways;
  if (!home || !screen || screen === 'Home') {
    open(root, flow);
  } else {
    leaveSignIn();
    publish('page-opened', undefined);
    home.dispatch(StackActions.push(screen, anew(params)));
  }
  // No screen of the new area has read its stores yet.
  fill?.(areaInFront());
}

/** What the customer came for is done. He goes on with a purchase that waits below, or from the home screen. */
export function goOn() {
  const [home] = ways;
  const { routes, index } = home?.getState() ?? { routes: [], index: 0 };
  const waiting = routes.findLastIndex(
    (route, position) => position < index && purchases.has(areaOf(route)),
  );
  if (waiting > 0) home?.dispatch(StackActions.pop(index - waiting));
  else goHome();
}

interface HomeScreenProps extends PropsWithChildren {
  route: Route<string>;
  navigation: NavigationProp<HomeRoutes>;
}

/** Each screen beside the home screen is an area, with all that opens inside it. */
export function AreaScreen({ route: { key, name }, navigation, children }: HomeScreenProps) {
  const area = areaOf({ key, name });
  useLayoutEffect(() => {
    openAreas.add(area);
    return () => {
      areas.delete(key);
      openAreas.delete(area);
    };
  }, [key, area]);
  useLayoutEffect(() => {
    ways.add(navigation);
    return () => {
      ways.delete(navigation);
    };
  }, [navigation]);
  return <AreaContext value={area}>{children}</AreaContext>;
}

function areaOf({ key, name }: Pick<Route<string>, 'key' | 'name'>): Area {
  const area = areas.get(key) ?? { name };
  areas.set(key, area);
  return area;
}
