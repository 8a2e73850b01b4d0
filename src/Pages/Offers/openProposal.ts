import { go } from '../../navigation';
import type { IBasketParams } from '../../navigation/routes/offers';
import { type IProposal, useProposal } from '../../stores';
import type { Area } from '../../stores/areas';

/** Shows the customer a proposal to buy. Some are sold only after a declaration, which comes first. */
export function openProposal(area: Area, proposal: IProposal, params: IBasketParams) {
  useProposal.in(area).setSelectedProposal(proposal);
  const { userCredentials } = params;
  go(
    'HomeToUserOffers',
    needsDeclaration(proposal)
      ? { screen: 'HeightAndWeight', params: { userCredentials } }
      : { screen: 'Basket', params },
  );
}

/** Some health insurances ask for height and weight. */
export const needsDeclaration = ({ proposalGroup, hasStatusAttrId }: IProposal) =>
  proposalGroup === 'HEALTH' && hasStatusAttrId;
