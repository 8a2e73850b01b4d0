import { heard } from '../../navigation/heard';
import { unchanged } from '../../services/client/lateAnswers';
import { createCalculatePremiumReq, residanceCreateOrUpdateProposal } from '../../services/house';
import { buyer, type IHousingQuote, type IProposalResidence, useHousingStore } from '../../stores';

/**
 * Has the home priced as the customer has described it. `change` is what he wants otherwise: it holds
 * once there is a price for it. Resolves with nothing when there is none that he still waits for.
 */
export const priceHome = (change: Partial<IHousingQuote> = {}) => heard(() => quote(change));

/** What it costs is kept even when he waits no more: the insurer goes by this proposal from now on. */
async function quote(change: Partial<IHousingQuote>): Promise<IProposalResidence | undefined> {
  const { inFront, setInFront } = useHousingStore;
  const request = createCalculatePremiumReq({
    residanceCalculatePremium: { ...inFront().residanceCalculatePremium, ...change },
  });
  inFront().setPolicyStartDate(request.policyStartDate);
  inFront().setPolicyEndDate(request.policyEndDate);
  request.externalContactNumber ||= buyer().externalContactNumber;

  const { proposalNumberForRenewal, revisionNumberForRenewal } = inFront();
  const isSameHome = unchanged(() => inFront().residanceCalculatePremium);
  const offer = await residanceCreateOrUpdateProposal(
    request,
    proposalNumberForRenewal,
    revisionNumberForRenewal,
  );
  if (!isSameHome()) {
    // The next price is asked for under the latest revision, whatever has become of the home.
    if (String(inFront().proposalNumberForRenewal) === String(offer.proposalNumber)) {
      setInFront({ revisionNumberForRenewal: offer.revisionNumber });
    }
    return undefined;
  }
  const home = inFront().residanceCalculatePremium;
  setInFront({
    residanceCalculatePremium: { ...home, ...change },
    proposal: offer,
    proposalNumberForRenewal: offer.proposalNumber,
    revisionNumberForRenewal: offer.revisionNumber,
    daskRequired: offer.daskRequired || home.daskRenewalInfo !== '',
  });
  return offer;
}
