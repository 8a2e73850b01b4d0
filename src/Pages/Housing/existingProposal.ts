import { AlertController, LoadingController } from '../../controllers/overlayControllers';
import { logInPurchase } from '../../controllers/purchaseLog';
import { go, openOverHome } from '../../navigation';
import { products } from '../../products';
import { DEFAULT_SALES_CHANNEL } from '../../services/agencyAndChannel';
import { sameSession } from '../../services/client/lateAnswers';
import { hasAlreadyProposal } from '../../services/proposal';
import { useAuth, useContact } from '../../stores';
import type { HomeNavigation } from './homeNavigation';

const loading = new LoadingController();

/** Who has an open proposal for the home may look at that instead of going on. */
export async function checkExistingProposal(
  uavtCode: string,
  { isFocused }: Pick<HomeNavigation, 'isFocused'>,
  goOn: () => void,
) {
  const { tckn, externalContactNumber } = useContact.getState();
  const isSameSession = sameSession();
  const answer = await loading
    .during(() =>
      hasAlreadyProposal({
        nationalId: tckn,
        policyTypeExtCode: String(products.housing.extCode),
        uavtCode,
        externalContactNumber,
      }),
    )
    // The customer has been told why, and may try again.
    .catch(() => undefined);
  if (!answer || !isFocused() || !isSameSession()) return;
  if (!answer.hasAlreadyProposal) {
    goOn();
    return;
  }
  new AlertController().warning(
    'Bilgilendirme',
    'Daha önce oluşturulmuş teklifiniz bulunmaktadır. Mevcut tekliflerinizi incelemek ister misiniz?',
    [
      { label: 'İncele', action: () => showProposals(answer.lastProposalNumber ?? '') },
      { label: 'Hayır', action: () => isFocused() && goOn() },
    ],
    'receipt',
  );
}

/** A visitor has no list of his own: he sees the one proposal. */
function showProposals(proposalNumber: string) {
  if (useAuth.getState().isUserLoggedIn) {
    go('HomeToUserOffers', { screen: 'UserOffers', params: { policyType: 'RESIDENCE' } });
    logInPurchase('view_my_offers_click');
    return;
  }
  const { tckn, name, lastName: surname, externalContactNumber } = useContact.getState();
  openOverHome('HomeToUserOffers', {
    screen: 'ProposalUserDetails',
    params: {
      type: 'houseToProposal',
      salesChannel: DEFAULT_SALES_CHANNEL,
      proposalNumber,
      tckn,
      name,
      surname,
      externalContactNumber,
      headerTitle: 'Sigorta Satın Al',
    },
  });
}
