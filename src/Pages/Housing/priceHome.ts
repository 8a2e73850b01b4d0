import { heard } from '../../navigation/heard';
import { unchanged } from '../../services/client/lateAnswers';
import { createCalculatePremiumReq, residanceCreateOrUpdateProposal } from '../../services/house';
import { buyer, type IHousingQuote, type IProposalResidence, useHousingStore } from '../../stores';
import type { Area } from '../../stores/areas';

/**
 * Has the home priced as the customer has described it. `change` is what he wants otherwise: it holds
 * once there is a price for it. Resolves with nothing when there is none that he still waits for.
 */
export const priceHome = (area: Area, change: Partial<IHousingQuote> = {}) =>
  heard(() => quote(area, change));

/**
 * Asks for the price, and keeps it even when the customer waits no more: the insurer goes by this
 * proposal from now on.
 */
async function quote(
  area: Area,
  change: Partial<IHousingQuote>,
): Promise<IProposalResidence | undefined> {
  const purchase = () => useHousingStore.in(area);
  const request = createCalculatePremiumReq({
    residanceCalculatePremium: { ...purchase().residanceCalculatePremium, ...change },
  });
  purchase().setPolicyStartDate(request.policyStartDate);
  purchase().setPolicyEndDate(request.policyEndDate);
  request.externalContactNumber ||= buyer(area).externalContactNumber;

  const { proposalNumberForRenewal, revisionNumberForRenewal } = purchase();
  const isSameHome = unchanged(() => purchase().residanceCalculatePremium);
  const offer = await residanceCreateOrUpdateProposal(
    area,
    request,
    proposalNumberForRenewal,
    revisionNumberForRenewal,
  );
  if (!isSameHome()) {
    // The next price is asked for under the latest revision, whatever has become of the home.
    if (String(purchase().proposalNumberForRenewal) === String(offer.proposalNumber)) {
      useHousingStore.setIn(area, { revisionNumberForRenewal: offer.revisionNumber });
    }
    return undefined;
  }
  const home = purchase().residanceCalculatePremium;
  useHousingStore.setIn(area, {
    residanceCalculatePremium: { ...home, ...change },
    proposal: offer,
    proposalNumberForRenewal: offer.proposalNumber,
    revisionNumberForRenewal: offer.revisionNumber,
    daskRequired: offer.daskRequired || home.daskRenewalInfo !== '',
  });
  return offer;
}
