import { logScreenView } from '../platform/analytics';
import { withoutFailing } from '../platform/withoutFailing';
import { usePageStore } from '../stores';
import { navigationRef, routeNameRef } from '.';

/**
 * Routes on screen whose code is still on its way. Where that is an area's, nobody knows yet which screen
 * it opens: the area itself would be counted as one.
 */
const onTheirWay = new Set<string>();

/** Counts the screen that the customer has come to, and names its controls after it. */
export function followRoute() {
  const name = navigationRef.current?.getCurrentRoute()?.name;
  if (name && onTheirWay.has(name)) return;
  if (name && name !== routeNameRef.current) {
    withoutFailing(() => logScreenView(name));
    usePageStore.getState().setPageName(name);
  }
  routeNameRef.current = name;
}

/** Returns what tells that the route's code has come. */
export function awaitRoute(name: string) {
  onTheirWay.add(name);
  return () => {
    onTheirWay.delete(name);
    // The navigator of an area needs a moment to say where it begins.
    setTimeout(followRoute);
  };
}
