import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { goHome } from '../navigation';
import { useAuth, usePolicies } from '../stores';
import { useOpeningCount } from './useOpeningCount';

/**
 * A page about one policy keeps it, whatever the customer selects elsewhere in the meantime:
 *
 *   const { policy, opening } = useOwnPolicy(params);
 *   return policy && <Instalments key={opening} policy={policy} />;
 *
 * Each time he is led to the page it begins anew. It ends with his session: then there is no policy.
 * Without a policy of its own the page is about the selected one.
 */
export function useOwnPolicy(params: object, policy = usePolicies.getState().selectedPolicy) {
  const { sessionNumber } = useAuth();
  const opening = useOpeningCount(params);
  const now = { policy, opening, session: sessionNumber };
  const [opened, setOpened] = useState(now);
  if (opened.opening !== opening) setOpened(now);

  const isOwn = opened.session === sessionNumber;
  useFocusEffect(
    useCallback(() => {
      if (!isOwn) goHome();
    }, [isOwn]),
  );
  return { policy: isOwn ? opened.policy : undefined, opening };
}
