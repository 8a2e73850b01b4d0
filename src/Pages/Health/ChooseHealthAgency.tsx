import type { StackScreenProps } from '@react-navigation/stack';
import type { HealthRoutes } from '../../navigation/routes/health';
import { AgencyStep } from '../../Purchase/AgencyStep';
import { type IAgency, useAgency } from '../../stores';

/** Who is to serve the policy, as the insurer's rules allow it. */
export const ChooseHealthAgencyNew = ({
  route,
  navigation,
}: StackScreenProps<HealthRoutes, 'ChooseHealthAgencyNew'>) => (
  <AgencyStep
    agentRules={route.params.agentRules}
    onContinue={(agency) => goOnWith(agency, navigation)}
  />
);

/** The same without such rules. */
export const ChooseHealthAgency = ({
  navigation,
}: StackScreenProps<HealthRoutes, 'ChooseHealthAgency'>) => (
  <AgencyStep onContinue={(agency) => goOnWith(agency, navigation)} />
);

function goOnWith(
  agency: IAgency,
  { navigate }: Pick<StackScreenProps<HealthRoutes>['navigation'], 'navigate'>,
) {
  useAgency.inFront().setSelectedAgency(agency);
  navigate('HealthPacketOffers');
}
