import type { StackScreenProps } from '@react-navigation/stack';
import { keepDaskRenewal } from '../../journeys/daskRenewal';
import { heard } from '../../navigation/heard';
import type { DaskRoutes } from '../../navigation/routes/dask';
import { AgencyStep } from '../../Purchase/AgencyStep';
import { getRenewalDaskInfo } from '../../services/daskOperation';
import { type IAgency, useAgency, useContact, useDaskStore, usePolicies } from '../../stores';

/** Who is to serve the earthquake insurance, as the insurer's rules allow it. */
export function ProcessChannelDaskNew({
  navigation,
  route,
}: StackScreenProps<DaskRoutes, 'ProcessChannelDaskNew'>) {
  const { agentRules, propType, policyNumber } = route.params;

  const goOn = async (agency: IAgency) => {
    useAgency.getState().setSelectedAgency(agency);
    useDaskStore.getState().setAgencyCode(agency.agencyNumber);
    if (propType === 'RENEWAL') {
      // Each agency has an offer of its own.
      const offer = await heard(() => askForRenewal(policyNumber));
      if (!offer) return;
      keepDaskRenewal(offer);
    }
    navigation.navigate('RenewalPolicyInfo');
  };

  return <AgencyStep agentRules={agentRules} logsChannel onContinue={goOn} />;
}

const askForRenewal = (policyNumber = usePolicies.getState().selectedPolicy.policyNumber) =>
  getRenewalDaskInfo(useContact.getState().externalContactNumber, policyNumber);
