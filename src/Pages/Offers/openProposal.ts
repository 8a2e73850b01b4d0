import { go } from '../../navigation';
import type { IBasketParams } from '../../navigation/routes/offers';
import { type IProposal, useProposal } from '../../stores';

/** Shows the customer a proposal to buy. Some are sold only after a declaration, which comes first. */
export function openProposal(proposal: IProposal, params: IBasketParams) {
  useProposal.inFront().setSelectedProposal(proposal);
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
