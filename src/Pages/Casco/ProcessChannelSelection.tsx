import type { StackScreenProps } from '@react-navigation/stack';
import type { CascoRoutes } from '../../navigation/routes/casco';
import { AgencyStep } from '../../Purchase/AgencyStep';
import type { IAgency, IPolicyAssetDetails } from '../../stores';
import { useHandleCascoNavigation } from './useHandleCascoNavigation';

/** Who is to serve the policy of the vehicle, as the insurer's rules allow it. */
export function ProcessChannelSelectionNew({
  route,
}: StackScreenProps<CascoRoutes, 'ProcessChannelSelectionNew'>) {
  const { policyDetail, agentRules, renewal } = route.params;
  const goOn = useWayOn(policyDetail[0], renewal);
  return <AgencyStep agentRules={agentRules} onContinue={goOn} />;
}

/** Who is to serve the policy of the vehicle, where the insurer has given no rules for that. */
export function ProcessChannelSelection({
  route,
}: StackScreenProps<CascoRoutes, 'ProcessChannelSelection'>) {
  const { policyDetail, hasUserAgencies } = route.params;
  const goOn = useWayOn(policyDetail[0]);
  return <AgencyStep hasUserAgencies={hasUserAgencies} onContinue={goOn} />;
}

function useWayOn(vehicle: IPolicyAssetDetails, renewal?: boolean) {
  const { handleVehicleValue } = useHandleCascoNavigation();
  return (agency: IAgency) => handleVehicleValue(vehicle, agency, renewal);
}
