import type { StackScreenProps } from '@react-navigation/stack';
import { keepDaskRenewal } from '../../journeys/daskRenewal';
import { heard } from '../../navigation/heard';
import type { DaskRoutes } from '../../navigation/routes/dask';
import { AgencyStep } from '../../Purchase/AgencyStep';
import { getRenewalDaskInfo } from '../../services/daskOperation';
import { buyer, type IAgency, useAgency, useDaskStore, useSelectedPolicy } from '../../stores';

/** Who is to serve the earthquake insurance, as the insurer's rules allow it. */
export function ProcessChannelDaskNew({
  navigation,
  route,
}: StackScreenProps<DaskRoutes, 'ProcessChannelDaskNew'>) {
  const { agentRules, propType, policyNumber } = route.params;

  const goOn = async (agency: IAgency) => {
    useAgency.inFront().setSelectedAgency(agency);
    useDaskStore.inFront().setAgencyCode(agency.agencyNumber);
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

const askForRenewal = (policyNumber = useSelectedPolicy.inFront().selectedPolicy.policyNumber) =>
  getRenewalDaskInfo(buyer().externalContactNumber, policyNumber);
