import type { StackScreenProps } from '@react-navigation/stack';
import type { HousingRoutes } from '../../navigation/routes/housing';
import { AgencyStep } from '../../Purchase/AgencyStep';
import { sellingAgency } from '../../services/agencyAndChannel';
import { type IAgency, useAgency, useHousingStore } from '../../stores';
import { type Area, useArea } from '../../stores/areas';
import { priceHome } from './priceHome';

type Screen<Name extends keyof HousingRoutes> = StackScreenProps<HousingRoutes, Name>;

/** Who is to serve the policy of the home, as the insurer's rules allow it. */
export const ProcessChannelNew = ({ navigation, route }: Screen<'ProcessChannelNew'>) => {
  const area = useArea();
  return (
    <AgencyStep
      agentRules={route.params.agentRules}
      logsChannel
      onContinue={(agency) => quoteUnder(area, agency, navigation)}
    />
  );
};

/** Who is to serve the policy of the home, where the insurer has given no rules for that. */
export const ProcessChannel = ({ navigation }: Screen<'ProcessChannel'>) => {
  const area = useArea();
  return <AgencyStep logsChannel onContinue={(agency) => quoteUnder(area, agency, navigation)} />;
};

/** Goes on with the chosen agency. Another one than the home has been priced for has a price of its own. */
async function quoteUnder(
  area: Area,
  agency: IAgency,
  { navigate }: Pick<Screen<'ProcessChannel'>['navigation'], 'navigate'>,
) {
  const agencyCode = agency.agencyNumber;
  useAgency.in(area).setSelectedAgency(agency);
  const { residanceCalculatePremium: home, setAgencyHousing } = useHousingStore.in(area);
  if (agencyCode === sellingAgency(home.agencyCode)) setAgencyHousing(agencyCode);
  else if (!(await priceHome(area, { agencyCode }))) return;
  navigate('RenewalPolicyInfo');
}
