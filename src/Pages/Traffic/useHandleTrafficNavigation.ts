import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { heard } from '../../navigation/heard';
import type { TrafficRoutes } from '../../navigation/routes/traffic';
import { createTrafficProposal } from '../../services/vehicle';
import { type IPolicyAssetDetails, useTempTrafficStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { proposalRequest } from './proposalRequest';

/** The way from a car, and the agency that sells, to the packages for it. */
export function useHandleTrafficNavigation() {
  const area = useArea();
  const { navigate } = useNavigation<NavigationProp<TrafficRoutes>>();

  /** `renewal` lets the policy begin when the last one ends. */
  const createProposal = async (
    vehicle: IPolicyAssetDetails,
    agencyCode: string,
    renewal = false,
  ) => {
    const proposals = await heard(() =>
      createTrafficProposal({
        _ICreateProposalsRequest: proposalRequest(area, vehicle, renewal),
        agencyCode,
      }),
    );
    if (!proposals) return;
    const byPrice = [...proposals].sort((a, b) => a.grossPremiumTl - b.grossPremiumTl);
    useTempTrafficStore.in(area).setProposals(byPrice);
    navigate('ChoosePolicy');
  };

  return { createProposal };
}
