import { type IPolicy, useSelectedPolicy } from '../stores';
import { useOwnPage } from './useOwnPage';

/**
 * The policy that a page is about: its own or else the selected one. There is none after the customer's
 * session.
 *
 *   const { policy, opening } = useOwnPolicy(params);
 *   return policy && <Instalments key={opening} policy={policy} />;
 */
export function useOwnPolicy(params: object, own?: IPolicy) {
  const { isOwn, opening } = useOwnPage(params);
  const { selectedPolicy } = useSelectedPolicy();
  return { policy: isOwn ? (own ?? selectedPolicy) : undefined, opening };
}
