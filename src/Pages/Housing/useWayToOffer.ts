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
import { type Area, useArea } from '../../stores/areas';

/**
 * Leads on when the covers of the home are settled: to the choice of an agency, where the customer has
 * one, or else with the app's own agency to the offer.
 */
export function useWayToOffer() {
  const area = useArea();
  const { navigate } = useNavigation<NavigationProp<HousingRoutes>>();
  return async () => {
    const isRenewal = useHousingAndDaskStore.in(area).processType === 'renewal';
    const agentRules = await askForAgentRules(
      area,
      isRenewal ? { proposalType: 'RENEWAL', ...lastSeller(area) } : { proposalType: 'NEW' },
    );
    if (!agentRules) return;
    if (agentRules.showAgentScreen) return navigate('ProcessChannelNew', { agentRules });
    useAgency.in(area).setSelectedAgency(DIGITAL_AGENCY);
    useHousingStore.in(area).setAgencyHousing(DIGITAL_AGENCY.agencyNumber);
    navigate('RenewalPolicyInfo');
  };
}

/**
 * The agency that sold the policy to renew. Only a policy that the customer holds tells it: the one that
 * he has opened, or else one in force. A visitor's come after his code, while he goes on.
 */
function lastSeller(area: Area) {
  const { policyNumber } = useHousingStore.in(area).residanceCalculatePremium.policyInfo;
  const { selectedPolicy } = useSelectedPolicy.in(area);
  const held = [selectedPolicy, ...usePolicies.getState().activePolicies.RESIDENCE];
  const agentNumber = held.find((policy) => policy.policyNumber === policyNumber)?.agentNumber;
  return agentNumber ? { policyAgentCode: trimAgentNumber(agentNumber) } : {};
}

/**
 * Leads on when the building is described for a new earthquake insurance: to the choice of an agency, or
 * to the offer. Some are sold by the app's own agency, whatever others the customer has.
 */
export function useWayToDaskOffer() {
  const area = useArea();
  const { navigate } = useNavigation<NavigationProp<DaskRoutes>>();
  return async ({ isSoldDigitally = false } = {}) => {
    const agentRules = isSoldDigitally
      ? noChoice
      : await askForAgentRules(area, { proposalType: 'NEW' });
    if (!agentRules) return;
    if (agentRules.showAgentScreen) {
      return navigate('ProcessChannelDaskNew', { agentRules, propType: 'NEW' });
    }
    useAgency.in(area).setSelectedAgency(DIGITAL_AGENCY);
    useDaskStore.in(area).setAgencyCode(DIGITAL_AGENCY.agencyNumber);
    navigate('RenewalPolicyInfo');
  };
}
