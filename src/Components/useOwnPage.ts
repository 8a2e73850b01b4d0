import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { goHome } from '../navigation';
import { useAuth } from '../stores';
import { useOpeningCount } from './useOpeningCount';

/**
 * A page that shows what is the customer's own ends with his session:
 *
 *   const { isOwn, opening } = useOwnPage(params);
 *   return isOwn && <Claims key={opening} {...params} />;
 *
 * Each time he is led to the page it begins anew.
 */
export function useOwnPage(params: object | undefined) {
  const { sessionNumber } = useAuth();
  const opening = useOpeningCount(params);
  const now = { opening, session: sessionNumber };
  const [opened, setOpened] = useState(now);
  if (opened.opening !== opening) setOpened(now);

  const isOwn = opened.session === sessionNumber;
  useFocusEffect(
    useCallback(() => {
      if (!isOwn) goHome();
    }, [isOwn]),
  );
  return { isOwn, opening };
}
