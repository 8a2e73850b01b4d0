import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { goHome } from '../../navigation';
import { useAuth, usePolicies } from '../../stores';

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
  const open = (opening: number) => ({ params, policy, session: sessionNumber, opening });
  const [opened, setOpened] = useState(() => open(0));
  if (opened.params !== params) setOpened(open(opened.opening + 1));

  const isOwn = opened.session === sessionNumber;
  useFocusEffect(
    useCallback(() => {
      if (!isOwn) goHome();
    }, [isOwn]),
  );
  return { policy: isOwn ? opened.policy : undefined, opening: opened.opening };
}
