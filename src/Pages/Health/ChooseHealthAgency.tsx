import type { StackScreenProps } from '@react-navigation/stack';
import type { HealthRoutes } from '../../navigation/routes/health';
import { AgencyStep } from '../../Purchase/AgencyStep';
import { type IAgency, useAgency } from '../../stores';
import { type Area, useArea } from '../../stores/areas';

/** Who is to serve the policy, as the insurer's rules allow it. */
export const ChooseHealthAgencyNew = ({
  route,
  navigation,
}: StackScreenProps<HealthRoutes, 'ChooseHealthAgencyNew'>) => {
  const area = useArea();
  return (
    <AgencyStep
      agentRules={route.params.agentRules}
      onContinue={(agency) => goOnWith(area, agency, navigation)}
    />
  );
};

/** Who is to serve the policy, where the insurer has given no rules for that. */
export const ChooseHealthAgency = ({
  navigation,
}: StackScreenProps<HealthRoutes, 'ChooseHealthAgency'>) => {
  const area = useArea();
  return <AgencyStep onContinue={(agency) => goOnWith(area, agency, navigation)} />;
};

function goOnWith(
  area: Area,
  agency: IAgency,
  { navigate }: Pick<StackScreenProps<HealthRoutes>['navigation'], 'navigate'>,
) {
  useAgency.in(area).setSelectedAgency(agency);
  navigate('HealthPacketOffers');
}
