/*
 * Asks whether the customer has an open casco proposal before a purchase begins. Both checks hand
 * their purchase over as a function, which runs at once if there is no such proposal and otherwise
 * becomes the second choice of a dialog. The national id comes from the caller, but the contact
 * number and product code are read from shared stores, so the product must be chosen before either
 * check is called.
 */
import { fireBaseController } from '../controllers/fireBaseController';
import { AlertController, LoadingController } from '../controllers/overlayControllers';
import { go, navigationRef } from '../navigation';
import { openRoad } from '../navigation/roads';
import { unchanged } from '../services/client/lateAnswers';
import { hasAlreadyProposal } from '../services/proposal';
import { useContact, useInsurance } from '../stores';

/** Opens the purchase of a casco at `screen`. Who has an open proposal may look at that instead. */
export const checkHasCascoProposal = (
  tckn: string,
  screen: 'CascoInsurance' | 'ActiveCascoPolicy',
) =>
  offerOpenProposal(tckn, () => go('CascoInsuranceStack', { screen, params: { isChecked: true } }));

/** The same for the usage-based casco. */
export const checkHasTarvoCascoProposal = (
  tckn: string,
  screen: 'TarvoCascoCarousal' | 'ActiveCascoPolicy',
) =>
  offerOpenProposal(tckn, () =>
    go('TarvoCascoInsuranceStack', {
      screen,
      params: { isChecked: true, insuranceType: 'TarvoCasco' },
    }),
  );

const loading = new LoadingController();

async function offerOpenProposal(tckn: string, startPurchase: () => void) {
  const { externalContactNumber } = useContact.getState();
  const { extCode } = useInsurance.getState().product;
  // Noted before the request goes out. If the customer has moved to another page when the answer
  // comes, it is dropped, and neither a purchase nor a dialog appears over that page.
  const isSameScreen = unchanged(() => navigationRef.getCurrentRoute()?.key);
  const answer = await loading
    .during(() =>
      hasAlreadyProposal({
        nationalId: tckn,
        externalContactNumber,
        policyTypeExtCode: String(extCode),
      }),
    )
    // The customer has been told why, and may try again.
    .catch(() => undefined);
  if (!answer || !isSameScreen()) return;
  if (!answer.hasAlreadyProposal) {
    startPurchase();
    return;
  }
  new AlertController().warning(
    'Bilgilendirme',
    'Daha önce oluşturulmuş teklifiniz bulunmaktadır. Mevcut tekliflerinizi incelemek ister misiniz?',
    [
      { label: 'İncele', action: showProposals },
      { label: 'Yeni Teklif Oluştur', action: startPurchase },
    ],
    'proposalImage',
  );
}

function showProposals() {
  // The filter keeps the list to casco, the product asked about.
  openRoad('HomeToUserOffers', { screen: 'UserOffers', params: { policyType: 'CASCO' } });
  fireBaseController().logEvents('view_my_offers_click', { policy_name: 'kasko sigortası' });
}
