import { AlertController } from '../../../controllers/overlayControllers';
import { eventkeys, SDKController } from '../../../controllers/SDKController';
import { isOneOf, MODULAR_HOUSING, products } from '../../../products';
import { branchCode, KORMO_SALES_CHANNEL } from '../../../services/agencyAndChannel';
import { channelOfPurchase, updateProposalModularBsmv } from '../../../services/proposal';
import { type IProposal, usePayment } from '../../../stores';
import { twoDigits } from '../../Payment/bill';
import { creditorOf } from '../../Payment/updateRequest';
import { logProposal } from '../logProposal';
import { needsDeclaration } from '../openProposal';
import { fillHealthStore, fillHousingStore } from './fillStores';
import {
  customerOf,
  heard,
  originOf,
  pay,
  priceAnew,
  productOf,
  requestDataOf,
  type Sale,
  summarize,
} from './sale';

export const NOT_SOLD_HERE = '*Bu paket için satın alma işlemi bu alandan yapılamamaktadır.';

/** Leads from a proposal to its payment. */
export async function buyProposal(sale: Sale) {
  const { own, params, navigation } = sale;
  const { proposal } = own;
  logProposal('purchase_offer_click', proposal);
  own.select();

  if (needsDeclaration(proposal) && !params.additionalUpdateProposalRequestParams) {
    const { userCredentials } = params;
    return navigation.navigate('HeightAndWeight', { userCredentials });
  }
  const buy = productOf(proposal) && wayToBuy(proposal);
  if (!buy) return new AlertController().alert('Uyarı', NOT_SOLD_HERE);
  await buy(sale);
}

function wayToBuy(proposal: IProposal) {
  const code = Number(proposal.policyType.extCode);
  switch (proposal.proposalGroup) {
    case 'VEHICLE':
      return code === products.traffic.extCode ? buyTraffic : buyCasco;
    case 'RESIDENCE':
      return branchCode() && isModular(proposal) ? buyModularHousing : buyHousing;
    case 'HEALTH':
      return [products.health, products.individualHealth].some(({ extCode }) => extCode === code)
        ? buyHealth
        : undefined;
  }
}

/** Branches of the partner bank renew it in a way of their own. */
const isModular = ({ policyType, endorsementTypeVORef }: IProposal) =>
  [MODULAR_HOUSING, 736].includes(Number(policyType.extCode)) &&
  endorsementTypeVORef?.extCode === '10';

const track = (event: keyof typeof eventkeys) => new SDKController().trackEvent(eventkeys[event]);

/** The payment screen asks for its price. */
function buyTraffic(sale: Sale) {
  const { grossPremium, availableInstallments } = sale.own.proposal;
  track('trafficOffer');
  pay(sale, String(grossPremium), {
    ...originOf(sale),
    availableInstallments,
    revisionNumber: usePayment.getState().revisionNumber,
    requestData: requestDataOf(sale),
  });
}

async function buyCasco(sale: Sale) {
  const { proposal } = sale.own;
  const { proposalNumber, policyType } = proposal;
  track('cascoOffer');
  const answer = await priceAnew(sale);
  if (!answer) return;
  const { revisionNumber, grossPremium, availableInstallments } = answer;
  // Where the payment screen prices it once more, it goes on from the price before.
  const { paymentCacheId } = isOneOf('repriced', policyType.extCode) ? proposal : answer;
  pay(sale, String(grossPremium), {
    ...originOf(sale),
    availableInstallments,
    offerSalesChannel: channelOfPurchase(),
    proposalNumber,
    policyTypeCode: policyType.extCode,
    requestData: { ...requestDataOf(sale), paymentCacheId, revisionNumber },
  });
}

async function buyHousing(sale: Sale) {
  const { proposal } = sale.own;
  track('housingOffer');
  const answer = await priceAnew(sale, {
    proposalNumber: String(proposal.proposalNumber),
    vdkAssetFire: proposal.vdkAssetFire,
    externalContactNumber: customerOf(sale).externalContactNumber,
    ...creditorOf(proposal),
  });
  if (!answer) return;
  if (answer.daskPolicyStatus) {
    fillHousingStore(proposal, answer);
    summarize(proposal, { title: 'DASK Sigortası', price: String(answer.grossPremiumTL) });
    sale.navigation.navigate('HousingNavigator', { screen: 'BuildingShortInfo' });
    return;
  }
  const { revisionNumber, paymentCacheId, grossPremium, availableInstallments } = answer;
  pay(sale, String(grossPremium), {
    availableInstallments,
    revisionNumber,
    requestData: { ...requestDataOf(sale), ...originOf(sale), paymentCacheId, revisionNumber },
  });
}

async function buyModularHousing(sale: Sale) {
  const { own } = sale;
  const { policyNumber, vdkAssetFire } = own.proposal;
  const answer = await heard(sale, () =>
    updateProposalModularBsmv({
      agencyCode: branchCode() ?? '',
      paymentCacheId: '',
      policyNumber: policyNumber ?? '',
      salesChannelExtCode: KORMO_SALES_CHANNEL,
      buildingConstructionYear: vdkAssetFire?.buildingConstructionYear ?? '',
    }),
  );
  if (!answer) return;
  const { proposalNumber, paymentCacheId, grossPremium, availableInstallments = [] } = answer;
  const revisionNumber = twoDigits(answer.revisionNumber);
  const priced = { proposalNumber, revisionNumber, paymentCacheId };
  own.replaceBy({ ...own.proposal, ...priced, grossPremium, availableInstallments });
  pay(
    sale,
    String(grossPremium),
    {
      availableInstallments,
      requestData: {
        ...requestDataOf(sale),
        ...originOf(sale),
        ...priced,
        salesChannelExtCode: KORMO_SALES_CHANNEL,
      },
    },
    proposalNumber,
  );
}

async function buyHealth(sale: Sale) {
  const { proposal } = sale.own;
  const { additionalUpdateProposalRequestParams: healthInfo } = sale.params;
  const requestData = requestDataOf(sale);
  if (proposal.policyType.extCode === String(products.individualHealth.extCode)) {
    track('healthOffer');
  }
  const answer = await priceAnew(sale, needsDeclaration(proposal) ? { healthInfo } : {});
  if (!answer) return;
  fillHealthStore(proposal, customerOf(sale).tckn, healthInfo);
  const { proposalNumber, revisionNumber, grossPremiumTL, availableInstallments } = answer;
  pay(
    sale,
    grossPremiumTL.toLocaleString('en-US'),
    { ...originOf(sale), availableInstallments, proposalNumber, revisionNumber, requestData },
    proposalNumber,
  );
}
