import { useState } from 'react';
import { usePolicies } from '../stores';
import { useOwnPage } from './useOwnPage';

/**
 * A page about one policy keeps it, whatever the customer selects elsewhere in the meantime:
 *
 *   const { policy, opening } = useOwnPolicy(params);
 *   return policy && <Instalments key={opening} policy={policy} />;
 *
 * Without a policy of its own the page is about the selected one. There is none after his session.
 */
export function useOwnPolicy(params: object, policy = usePolicies.getState().selectedPolicy) {
  const { isOwn, opening } = useOwnPage(params);
  const now = { policy, opening };
  const [opened, setOpened] = useState(now);
  if (opened.opening !== opening) setOpened(now);
  return { policy: isOwn ? opened.policy : undefined, opening };
}
