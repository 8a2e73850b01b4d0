import type { StackScreenProps } from '@react-navigation/stack';
import { useOpeningCount } from '../../Components/useOpeningCount';
import { LoadingController } from '../../controllers/overlayControllers';
import { keepDaskRenewal } from '../../journeys/daskRenewal';
import type { DaskRoutes } from '../../navigation/routes/dask';
import { AgencyStep } from '../../Purchase/AgencyStep';
import { sameSession } from '../../services/client/lateAnswers';
import { getRenewalDaskInfo } from '../../services/daskOperation';
import { type IAgency, useAgency, useContact, useDaskStore, usePolicies } from '../../stores';

type Props = StackScreenProps<DaskRoutes, 'ProcessChannelDaskNew'>;

const loading = new LoadingController();

/** Who is to serve the earthquake insurance, as the insurer's rules allow it. */
export function ProcessChannelDaskNew({ navigation, route }: Props) {
  const { agentRules, propType, policyNumber } = route.params;

  const goOn = async (agency: IAgency) => {
    useAgency.getState().setSelectedAgency(agency);
    useDaskStore.getState().setAgencyCode(agency.agencyNumber);
    if (propType === 'RENEWAL' && !(await renewUnderAgency(policyNumber, navigation))) return;
    navigation.navigate('RenewalPolicyInfo');
  };

  // The renewal of another policy begins with other agencies.
  const key = useOpeningCount(route.params);
  return <AgencyStep key={key} agentRules={agentRules} logsChannel onContinue={goOn} />;
}

/** Each agency has an offer of its own. */
async function renewUnderAgency(
  policyNumber = usePolicies.getState().selectedPolicy.policyNumber,
  { isFocused }: Pick<Props['navigation'], 'isFocused'>,
) {
  const isSameSession = sameSession();
  const { externalContactNumber } = useContact.getState();
  const offer = await loading
    .during(() => getRenewalDaskInfo(externalContactNumber, policyNumber))
    // The customer has been told why.
    .catch(() => undefined);
  if (!offer || !isFocused() || !isSameSession()) return false;
  keepDaskRenewal(offer);
  return true;
}
