import { fireBaseController } from '../controllers/fireBaseController';
import { AlertController } from '../controllers/overlayControllers';
import { logInPurchase } from '../controllers/purchaseLog';
import { go } from '../navigation';
import { openArea } from '../navigation/areas';
import { heard } from '../navigation/heard';
import type { IExistingProposalParams } from '../navigation/routes/offers';
import { DEFAULT_SALES_CHANNEL } from '../services/agencyAndChannel';
import { hasAlreadyProposal, type IExistingProposalRequest } from '../services/proposal';
import { buyer, useAuth, useInsurance, useLookedUp } from '../stores';
import type { Area } from '../stores/areas';

/** Opens the purchase of a casco at `screen`. Who has an open proposal may look at that instead. */
export const checkHasCascoProposal = (
  area: Area,
  tckn: string,
  screen: 'CascoInsurance' | 'ActiveCascoPolicy',
) =>
  offerCascoProposals(area, tckn, () =>
    go('CascoInsuranceStack', { screen, params: { isChecked: true } }),
  );

/** Opens the purchase of a usage-based casco at `screen`, or the open proposal that the customer has. */
export const checkHasTarvoCascoProposal = (
  area: Area,
  tckn: string,
  screen: 'TarvoCascoCarousal' | 'ActiveCascoPolicy',
) =>
  offerCascoProposals(area, tckn, () =>
    go('TarvoCascoInsuranceStack', {
      screen,
      params: { isChecked: true, insuranceType: 'TarvoCasco' },
    }),
  );

const offerCascoProposals = (area: Area, tckn: string, startPurchase: () => void) =>
  offerProposal({
    request: {
      nationalId: tckn,
      externalContactNumber: buyer(area).externalContactNumber,
      policyTypeExtCode: String(useInsurance.in(area).product.extCode),
    },
    picture: 'proposalImage',
    look: () => {
      showProposals(area, 'CASCO');
      fireBaseController().logEvents('view_my_offers_click', { policy_name: 'kasko sigortası' });
    },
    decline: 'Yeni Teklif Oluştur',
    goOn: startPurchase,
  });

type Buyer = Pick<IExistingProposalParams, 'tckn' | 'name' | 'surname' | 'externalContactNumber'>;

interface ExistingProposalCheck {
  request: IExistingProposalRequest;
  /** The group that its proposals are listed in. */
  group: keyof typeof visitorTypes;
  buyer: Buyer;
  goOn: () => unknown;
}

const visitorTypes = { RESIDENCE: 'houseToProposal', HEALTH: 'tssToProposal' } as const;

/** Who has an open proposal for the same home or the same person may look at that instead of going on. */
export const checkExistingProposal = (
  area: Area,
  { group, buyer: visitor, ...check }: ExistingProposalCheck,
) =>
  offerProposal({
    ...check,
    picture: 'receipt',
    look: (proposalNumber) => {
      if (!useAuth.getState().isUserLoggedIn) {
        showProposal({ ...visitor, type: visitorTypes[group], proposalNumber });
        return;
      }
      showProposals(area, group);
      logInPurchase(area, 'view_my_offers_click');
    },
    decline: 'Hayır',
  });

interface Offer extends Pick<ExistingProposalCheck, 'request' | 'goOn'> {
  picture: string;
  look: (proposalNumber: string) => void;
  /** The word for going on. */
  decline: string;
}

async function offerProposal({ request, picture, look, decline, goOn }: Offer) {
  const answer = await heard(() => hasAlreadyProposal(request));
  if (!answer) return undefined;
  if (!answer.hasAlreadyProposal) return goOn();
  return new AlertController().warning(
    'Bilgilendirme',
    'Daha önce oluşturulmuş teklifiniz bulunmaktadır. Mevcut tekliflerinizi incelemek ister misiniz?',
    [
      { label: 'İncele', action: () => look(answer.lastProposalNumber ?? '') },
      { label: decline, action: goOn },
    ],
    picture,
  );
}

/** Shows the open proposals of whoever buys here, who may be a visitor. */
function showProposals(area: Area, policyType: 'CASCO' | keyof typeof visitorTypes) {
  const { person } = useLookedUp.in(area);
  openArea('HomeToUserOffers', { screen: 'UserOffers', params: { policyType } }, (opened) =>
    useLookedUp.setIn(opened, { person }),
  );
}

/** A visitor has no list of his own. */
const showProposal = (found: Omit<IExistingProposalParams, 'salesChannel' | 'headerTitle'>) =>
  openArea('HomeToUserOffers', {
    screen: 'ProposalUserDetails',
    params: { ...found, salesChannel: DEFAULT_SALES_CHANNEL, headerTitle: 'Sigorta Satın Al' },
  });
