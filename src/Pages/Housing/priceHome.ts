import { LoadingController } from '../../controllers/overlayControllers';
import { unchanged } from '../../services/client/lateAnswers';
import { createCalculatePremiumReq, residanceCreateOrUpdateProposal } from '../../services/house';
import {
  type IHousingQuote,
  type IProposalResidence,
  useContact,
  useHousingStore,
} from '../../stores';

const loading = new LoadingController();

/**
 * Has the home priced as the customer has described it. `change` is what he wants otherwise: it holds
 * once there is a price for it. Resolves with nothing when there is none, or when he has gone on to
 * another home in the meantime.
 */
export async function priceHome(
  change: Partial<IHousingQuote> = {},
): Promise<IProposalResidence | undefined> {
  const { getState, setState } = useHousingStore;
  const request = createCalculatePremiumReq({
    residanceCalculatePremium: { ...getState().residanceCalculatePremium, ...change },
  });
  getState().setPolicyStartDate(request.policyStartDate);
  getState().setPolicyEndDate(request.policyEndDate);
  request.externalContactNumber ||= useContact.getState().externalContactNumber;

  const { proposalNumberForRenewal, revisionNumberForRenewal } = getState();
  const isSameHome = unchanged(() => getState().residanceCalculatePremium);
  const offer = await loading
    .during(() =>
      residanceCreateOrUpdateProposal(request, proposalNumberForRenewal, revisionNumberForRenewal),
    )
    // The customer has been told why, and may try again.
    .catch(() => undefined);
  if (!offer) return undefined;

  if (!isSameHome()) {
    // The next price is asked for under the latest revision, whatever has become of the home.
    if (getState().proposalNumberForRenewal === offer.proposalNumber) {
      setState({ revisionNumberForRenewal: offer.revisionNumber });
    }
    return undefined;
  }
  const home = getState().residanceCalculatePremium;
  setState({
    residanceCalculatePremium: { ...home, ...change },
    proposal: offer,
    proposalNumberForRenewal: offer.proposalNumber,
    revisionNumberForRenewal: offer.revisionNumber,
    daskRequired: offer.daskRequired || home.daskRenewalInfo !== '',
  });
  return offer;
}
