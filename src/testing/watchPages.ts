import type { NavigationState } from '@react-navigation/native';
import { navigationRef } from '../navigation';

type Route = { name?: string; screen?: string; params?: Route };

const nothingOpen: NavigationState = {
  type: 'stack',
  stale: false,
  key: '',
  index: 0,
  routeNames: [],
  routes: [],
};

/**
 * Stands in for the screens of a test. Returns what has been opened so far: the way to each page
 * from the root, and what it is opened with.
 */
export function watchPages() {
  const pages: [way: string, params: object][] = [];
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue(nothingOpen);
  jest.spyOn(navigationRef, 'dispatch').mockImplementation((action) => {
    if (typeof action === 'function') return;
    const way: string[] = [];
    const given = {};
    for (let route: Route | undefined = action.payload; route; ) {
      const { name, screen = name, params, ...others } = route;
      if (screen) way.push(screen);
      Object.assign(given, others);
      route = params;
    }
    pages.push([way.join(' > '), given]);
  });
  return pages;
}
