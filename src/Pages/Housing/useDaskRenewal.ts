import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { LoadingController } from '../../controllers/overlayControllers';
import { beginDaskRenewal, keepDaskRenewal } from '../../journeys/daskRenewal';
import type { DaskRoutes } from '../../navigation/routes/dask';
import { sameSession } from '../../services/client/lateAnswers';

const loading = new LoadingController();

/** Renews an earthquake insurance, by way of the choice of an agency where the customer has one. */
export function useDaskRenewal() {
  const { isFocused, navigate } = useNavigation<NavigationProp<DaskRoutes>>();
  return async (policyNumber: string) => {
    const isSameSession = sameSession();
    const next = await loading
      .during(() => beginDaskRenewal(policyNumber))
      // The customer has been told why.
      .catch(() => undefined);
    if (!next || !isFocused() || !isSameSession()) return;
    if (next.agentRules) {
      const { agentRules } = next;
      navigate('ProcessChannelDaskNew', { agentRules, policyNumber, propType: 'RENEWAL' });
      return;
    }
    keepDaskRenewal(next.offer);
    navigate('RenewalPolicyInfo');
  };
}
