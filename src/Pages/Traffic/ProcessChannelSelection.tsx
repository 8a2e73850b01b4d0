import type { StackScreenProps } from '@react-navigation/stack';
import type { TrafficRoutes } from '../../navigation/routes/traffic';
import { AgencyStep } from '../../Purchase/AgencyStep';
import { useHandleTrafficNavigation } from './useHandleTrafficNavigation';

/** Who is to serve the policy of the car, as the insurer's rules allow it. */
export function ProcessChannelSelectionNew({
  route,
}: StackScreenProps<TrafficRoutes, 'TransactionChannelSelectionNew'>) {
  const { policyDetail, agentRules, renewal } = route.params;
  const { createProposal } = useHandleTrafficNavigation();
  return (
    <AgencyStep
      agentRules={agentRules}
      control="continue"
      onContinue={({ agencyNumber }) => createProposal(policyDetail[0], agencyNumber, renewal)}
    />
  );
}

/** Who is to serve the policy of the car, where the insurer has given no rules for that. */
export function ProcessChannelSelection({
  route,
}: StackScreenProps<TrafficRoutes, 'TransactionChannelSelection'>) {
  const { createProposal } = useHandleTrafficNavigation();
  return (
    <AgencyStep
      control="continue"
      onContinue={({ agencyNumber }) => createProposal(route.params.policyDetail[0], agencyNumber)}
    />
  );
}
