import { useEffect, useEffectEvent } from 'react';
import { subscribe } from '../controllers/eventBus';

/** For what lies over the screens, and would cover a page that a link opens. */
export function useMakeWay(close: () => void) {
  const makeWay = useEffectEvent(close);
  useEffect(() => subscribe('page-opened', () => makeWay()), []);
}
