/*
 * Turns the insurer's proposals into the offer that the accident screens show, and a chosen packet
 * back into the shape that the payment takes. Prices become text on the way: 745.5 is '745.5' from
 * here on.
 */
import type { IInsuranceOfferItem, IInsuranceOfferPacket } from '../../navigation/routes/accident';
import { amountOfCover } from '../../Purchase/ProposalCarousel/packages';
import type { IPersonalAccidentProposal } from '../../services/personalAccident';
import type { ChosenProduct } from '../../stores';

export const NELVI = '2';
const ORMADA = '3';

/**
 * Matched by position, so the order must be that of the insurer's answer. A fourth proposal would
 * find no name here and be called 'Paket 4'.
 */
const ormadaPackages = ['Ormada', 'Ormada Vesta', 'Ormada Vesta Gold'];

/** What the insurer has proposed, as the customer is to choose from it. */
export const mapProposalObject = (
  { value, code }: ChosenProduct,
  proposals: IPersonalAccidentProposal[],
): IInsuranceOfferItem => ({
  offerHeader: value,
  offerPackets: proposals.map((proposal, position) => ({
    offerTitle: (code === ORMADA && ormadaPackages[position]) || `Paket ${position + 1}`,
    offerAssets: getProposalCovers(proposal),
    realPrice: String(proposal.grossPremiumTl),
    offerPrice: String(proposal.grossPremiumTl),
    offerNumber: proposal.proposalNumber,
    offerRevisionNumber: proposal.revisionNumber,
    paymentCacheId: proposal.paymentCacheId,
    availableInstallments: proposal.availableInstallments,
  })),
});

/**
 * The names shift: the cover's value becomes the key, and its extCode supplies the amount.
 */
const getProposalCovers = ({ covers }: IPersonalAccidentProposal) =>
  covers.map(({ value, extCode }) => ({ key: value, value: amountOfCover(extCode) }));

/** The proposal behind a package, as every purchase hands it to the payment. */
export const proposalIn = (packet: IInsuranceOfferPacket) => ({
  ...packet,
  proposalNumber: packet.offerNumber,
  revisionNumber: packet.offerRevisionNumber,
  grossPremiumTl: packet.offerPrice,
});
