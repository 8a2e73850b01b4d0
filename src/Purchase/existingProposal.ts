import { AlertController, LoadingController } from '../controllers/overlayControllers';
import { logInPurchase } from '../controllers/purchaseLog';
import { openRoad } from '../navigation/roads';
import type { IExistingProposalParams } from '../navigation/routes/offers';
import { DEFAULT_SALES_CHANNEL } from '../services/agencyAndChannel';
import { sameSession } from '../services/client/lateAnswers';
import { hasAlreadyProposal, type IExistingProposalRequest } from '../services/proposal';
import { useAuth } from '../stores';

interface ExistingProposalCheck {
  request: IExistingProposalRequest;
  /** The group that its proposals are listed in. */
  group: keyof typeof visitorTypes;
  buyer: Buyer;
  /** Whether he is still where he asked. */
  isWaiting: () => boolean;
  goOn: () => unknown;
}

type Buyer = Pick<IExistingProposalParams, 'tckn' | 'name' | 'surname' | 'externalContactNumber'>;

const visitorTypes = { RESIDENCE: 'houseToProposal', HEALTH: 'tssToProposal' } as const;

const loading = new LoadingController();

/** Who has an open proposal for the same thing may look at that instead of going on. */
export async function checkExistingProposal({
  request,
  group,
  buyer,
  isWaiting,
  goOn,
}: ExistingProposalCheck) {
  const isSameSession = sameSession();
  const answer = await loading
    .during(() => hasAlreadyProposal(request))
    // The customer has been told why, and may try again.
    .catch(() => undefined);
  if (!answer || !isWaiting() || !isSameSession()) return;
  if (!answer.hasAlreadyProposal) return goOn();

  const look = () =>
    useAuth.getState().isUserLoggedIn
      ? showProposals(group)
      : showProposal({
          ...buyer,
          type: visitorTypes[group],
          proposalNumber: answer.lastProposalNumber ?? '',
        });
  new AlertController().warning(
    'Bilgilendirme',
    'Daha önce oluşturulmuş teklifiniz bulunmaktadır. Mevcut tekliflerinizi incelemek ister misiniz?',
    [
      { label: 'İncele', action: look },
      { label: 'Hayır', action: () => isWaiting() && goOn() },
    ],
    'receipt',
  );
}

function showProposals(policyType: ExistingProposalCheck['group']) {
  openRoad('HomeToUserOffers', { screen: 'UserOffers', params: { policyType } });
  logInPurchase('view_my_offers_click');
}

/** A visitor has no list of his own. */
const showProposal = (found: Omit<IExistingProposalParams, 'salesChannel' | 'headerTitle'>) =>
  openRoad('HomeToUserOffers', {
    screen: 'ProposalUserDetails',
    params: { ...found, salesChannel: DEFAULT_SALES_CHANNEL, headerTitle: 'Sigorta Satın Al' },
  });
