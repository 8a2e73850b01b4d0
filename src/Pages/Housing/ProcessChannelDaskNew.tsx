/*
 * Lets the customer choose an agency for the earthquake insurance, stores the choice and goes on
 * to the offer. A renewal fetches the offer first and keeps it, so the next page finds it in
 * place. Other applications go on at once.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { keepDaskRenewal } from '../../journeys/daskRenewal';
import { heard } from '../../navigation/heard';
import type { DaskRoutes } from '../../navigation/routes/dask';
import { AgencyStep } from '../../Purchase/AgencyStep';
import { getRenewalDaskInfo } from '../../services/daskOperation';
import { buyer, type IAgency, useAgency, useDaskStore, useSelectedPolicy } from '../../stores';
import { type Area, useArea } from '../../stores/areas';

/** Who is to serve the earthquake insurance, as the insurer's rules allow it. */
export function ProcessChannelDaskNew({
  navigation,
  route,
}: StackScreenProps<DaskRoutes, 'ProcessChannelDaskNew'>) {
  const area = useArea();
  const { agentRules, propType, policyNumber } = route.params;

  const goOn = async (agency: IAgency) => {
    // Stored before the renewal is asked for, as the request below is given the area but not the
    // agency.
    useAgency.in(area).setSelectedAgency(agency);
    useDaskStore.in(area).setAgencyCode(agency.agencyNumber);
    if (propType === 'RENEWAL') {
      // Each agency has an offer of its own.
      const offer = await heard(() => askForRenewal(area, policyNumber));
      // Without an offer the customer stays on this step, while the chosen agency remains stored.
      if (!offer) return;
      keepDaskRenewal(area, offer);
    }
    navigation.navigate('RenewalPolicyInfo');
  };

  return <AgencyStep agentRules={agentRules} logsChannel onContinue={goOn} />;
}

/**
 * The selected policy stands in only where the route has no number, that is, where it is
 * undefined.
 */
const askForRenewal = (
  area: Area,
  policyNumber = useSelectedPolicy.in(area).selectedPolicy.policyNumber,
) => getRenewalDaskInfo(area, buyer(area).externalContactNumber, policyNumber);
