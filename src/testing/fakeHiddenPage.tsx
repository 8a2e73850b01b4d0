import { useEffect, useEffectEvent } from 'react';
import type { HiddenPageProps } from '../platform/hiddenPage';

/**
 * A page that answers each call with what it was given, for tests:
 * `jest.mock('…/hiddenPage', () => jest.requireActual('…/fakeHiddenPage'))`
 */
export function HiddenPage({ onLoad }: HiddenPageProps) {
  const load = useEffectEvent(() => onLoad(async (_, texts) => JSON.stringify(texts)));
  useEffect(() => {
    load();
  }, []);
  return null;
}
