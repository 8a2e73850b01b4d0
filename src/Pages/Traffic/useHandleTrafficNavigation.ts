import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { LoadingController } from '../../controllers/overlayControllers';
import type { TrafficRoutes } from '../../navigation/routes/traffic';
import { createTrafficProposal } from '../../services/vehicle';
import { type IPolicyAssetDetails, useTempTrafficStore } from '../../stores';
import { proposalRequest } from './proposalRequest';

const loading = new LoadingController();

/**
 * The way from a car, and the agency that sells, to the packages for it. An answer that comes when the
 * customer has left the screen leads nowhere.
 */
export function useHandleTrafficNavigation() {
  const { isFocused, navigate } = useNavigation<NavigationProp<TrafficRoutes>>();

  /** `renewal` lets the policy begin when the last one ends. */
  const createProposal = async (
    vehicle: IPolicyAssetDetails,
    agencyCode: string,
    renewal = false,
  ) => {
    const proposals = await loading
      .during(() =>
        createTrafficProposal({
          _ICreateProposalsRequest: proposalRequest(vehicle, renewal),
          agencyCode,
        }),
      )
      // The customer has been told why, and may try again.
      .catch(() => undefined);
    if (!proposals || !isFocused()) return;
    const byPrice = [...proposals].sort((a, b) => a.grossPremiumTl - b.grossPremiumTl);
    useTempTrafficStore.getState().setProposals(byPrice);
    navigate('ChoosePolicy');
  };

  return { createProposal };
}
