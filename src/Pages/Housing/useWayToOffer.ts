import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { DaskRoutes } from '../../navigation/routes/dask';
import type { HousingRoutes } from '../../navigation/routes/housing';
import { askForAgentRules, noChoice } from '../../Purchase/agentRules';
import { DIGITAL_AGENCY } from '../../services/agency';
import { trimAgentNumber } from '../../services/policy';
import {
  useAgency,
  useDaskStore,
  useHousingAndDaskStore,
  useHousingStore,
  usePolicies,
  useSelectedPolicy,
} from '../../stores';

/**
 * Leads on when the covers of the home are settled: to the choice of an agency, where the customer has
 * one, or else with the app's own agency to the offer.
 */
export function useWayToOffer() {
  const { navigate } = useNavigation<NavigationProp<HousingRoutes>>();
  return async () => {
    const isRenewal = useHousingAndDaskStore.inFront().processType === 'renewal';
    const agentRules = await askForAgentRules(
      isRenewal ? { proposalType: 'RENEWAL', ...lastSeller() } : { proposalType: 'NEW' },
    );
    if (!agentRules) return;
    if (agentRules.showAgentScreen) return navigate('ProcessChannelNew', { agentRules });
    useAgency.inFront().setSelectedAgency(DIGITAL_AGENCY);
    useHousingStore.inFront().setAgencyHousing(DIGITAL_AGENCY.agencyNumber);
    navigate('RenewalPolicyInfo');
  };
}

/**
 * Only a policy that the customer holds tells it: the one that he has opened, or else one in force. Those
 * of a visitor come after his code, while he goes on.
 */
function lastSeller() {
  const { policyNumber } = useHousingStore.inFront().residanceCalculatePremium.policyInfo;
  const { selectedPolicy } = useSelectedPolicy.inFront();
  const held = [selectedPolicy, ...usePolicies.getState().activePolicies.RESIDENCE];
  const agentNumber = held.find((policy) => policy.policyNumber === policyNumber)?.agentNumber;
  return agentNumber ? { policyAgentCode: trimAgentNumber(agentNumber) } : {};
}

/**
 * The same for a new earthquake insurance, once the building is described. Some are sold by the app's own
 * agency, whatever others the customer has.
 */
export function useWayToDaskOffer() {
  const { navigate } = useNavigation<NavigationProp<DaskRoutes>>();
  return async ({ isSoldDigitally = false } = {}) => {
    const agentRules = isSoldDigitally ? noChoice : await askForAgentRules({ proposalType: 'NEW' });
    if (!agentRules) return;
    if (agentRules.showAgentScreen) {
      return navigate('ProcessChannelDaskNew', { agentRules, propType: 'NEW' });
    }
    useAgency.inFront().setSelectedAgency(DIGITAL_AGENCY);
    useDaskStore.inFront().setAgencyCode(DIGITAL_AGENCY.agencyNumber);
    navigate('RenewalPolicyInfo');
  };
}
