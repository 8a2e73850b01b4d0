import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { beginDaskRenewal, keepDaskRenewal } from '../../journeys/daskRenewal';
import { heard } from '../../navigation/heard';
import type { DaskRoutes } from '../../navigation/routes/dask';
import { useArea } from '../../stores/areas';

/** Renews an earthquake insurance, by way of the choice of an agency where the customer has one. */
export function useDaskRenewal() {
  const area = useArea();
  const { navigate } = useNavigation<NavigationProp<DaskRoutes>>();
  return async (policyNumber: string) => {
    const next = await heard(() => beginDaskRenewal(area, policyNumber));
    if (!next) return;
    if (next.agentRules) {
      const { agentRules } = next;
      return navigate('ProcessChannelDaskNew', { agentRules, policyNumber, propType: 'RENEWAL' });
    }
    keepDaskRenewal(area, next.offer);
    navigate('RenewalPolicyInfo');
  };
}
