/*
 * Takes a proposal from the press on the buy button to the payment screen. buyProposal makes sure
 * that the health declaration and the customer are there, lets wayToBuy choose a preparation by
 * product, and opens PaymentProcess with what that returns. Casco, housing and health first get a
 * new price through priceAnew, modular housing through a service of its own, and traffic goes on
 * with the price it has. Revision, product and title travel through the stores of the given area,
 * so the steps must share one area.
 */
import { AlertController } from '../../../controllers/overlayControllers';
import { eventkeys, SDKController } from '../../../controllers/SDKController';
import { heard } from '../../../navigation/heard';
import type { IHomeWithoutDask } from '../../../navigation/routes/housing';
import type { HealthInfo, IPaymentRouteParams } from '../../../navigation/routes/payment';
import { isOneOf, MODULAR_HOUSING, type ProductRecord, products } from '../../../products';
import { branchCode, KORMO_SALES_CHANNEL } from '../../../services/agencyAndChannel';
import { type IHealthDeclaration, updateProposalModularBsmv } from '../../../services/proposal';
import {
  type IProposal,
  useInsurance,
  usePayment,
  useProposal,
  useSalesChannel,
} from '../../../stores';
import type { Area } from '../../../stores/areas';
import { twoDigits } from '../../Payment/bill';
import { logProposal } from '../logProposal';
import { needsDeclaration } from '../openProposal';
import {
  creditorOf,
  customerOf,
  getPackTitle,
  originOf,
  paymentOfProposal,
  priceAnew,
  productToBuy,
  type Sale,
  smsOf,
} from './sale';

export const NOT_SOLD_HERE = '*Bu paket için satın alma işlemi bu alandan yapılamamaktadır.';

/** Leads from a proposal to its payment. */
export async function buyProposal(area: Area, sale: Sale) {
  const { proposal, params, navigation } = sale;
  logProposal('purchase_offer_click', proposal);

  // A proposal that needs a declaration makes a detour: HeightAndWeight navigates to Basket with
  // additionalUpdateProposalRequestParams filled, and the next press gets past this check.
  if (needsDeclaration(proposal) && !params.additionalUpdateProposalRequestParams) {
    const { userCredentials } = params;
    return navigation.navigate('HeightAndWeight', { userCredentials });
  }
  const product = productToBuy(proposal);
  // An unknown product, one whose group differs from the proposal's, and one marked notSold all
  // end in the alert below, before the customer is looked up or a store is written.
  const prepare = product && wayToBuy(product, proposal);
  if (!prepare) return new AlertController().alert('Uyarı', NOT_SOLD_HERE);
  const userCredentials = await heard(() => customerOf(area, params));
  if (!userCredentials) return;
  // Written only once the customer is known. Both values stay in the stores even if the
  // preparation then returns nothing.
  useInsurance.in(area).setProduct(product);
  usePayment.in(area).setPaymentCardPackageTitle(getPackTitle(proposal));
  // The resolved credentials replace those in params, because paymentOfProposal and buyHousing
  // read them from there.
  const payment = await prepare(area, { ...sale, params: { ...params, userCredentials } });
  if (payment) navigation.navigate('PaymentProcess', payment);
}

/** Nothing comes back where the payment cannot open, or not yet. */
type Preparation = (area: Area, sale: Sale) => Promise<IPaymentRouteParams | undefined>;

/**
 * extCode is the proposal's own policy type, put there by productToBuy, so products that open as
 * traffic can still part ways here.
 */
function wayToBuy(
  { extCode, openOffers }: ProductRecord,
  proposal: IProposal,
): Preparation | undefined {
  switch (openOffers) {
    case 'traffic':
      // Its other policy types are priced anew.
      return extCode === products.traffic.extCode ? buyTraffic : buyCasco;
    case 'casco':
      return buyCasco;
    case 'housing':
      // The modular way needs both a branch code and a matching proposal. Without a branch code
      // even a modular proposal goes through buyHousing.
      return branchCode() && isModular(proposal) ? buyModularHousing : buyHousing;
    case 'health':
      return buyHealth;
    case 'notSold':
      return undefined;
  }
}

/** Whether a branch of the partner bank renews the insurance of a home in its own way. */
const isModular = ({ policyType, endorsementTypeVORef }: IProposal) =>
  [MODULAR_HOUSING, 736].includes(Number(policyType.extCode)) &&
  endorsementTypeVORef?.extCode === '10';

const track = (event: keyof typeof eventkeys) => new SDKController().trackEvent(eventkeys[event]);

/** The price of a traffic insurance is left to the payment screen to ask for. */
async function buyTraffic(area: Area, sale: Sale) {
  track('trafficOffer');
  const salesChannelExtCode = useSalesChannel.getState().activeChannel;
  return { ...paymentOfProposal(area, sale, {}, { salesChannelExtCode }), smsId: smsOf(sale) };
}

async function buyCasco(area: Area, sale: Sale) {
  const { policyType, paymentCacheId } = sale.proposal;
  track('cascoOffer');
  const answer = await priceAnew(area, sale);
  if (!answer) return;
  // Where the payment screen prices it once more, it goes on from the price before.
  const last = isOneOf('repriced', policyType.extCode) && { paymentCacheId };
  // last is spread after answer so that the old paymentCacheId wins; when last is false it adds
  // nothing and the new one stays.
  return { ...paymentOfProposal(area, sale, { ...answer, ...last }), smsId: smsOf(sale) };
}

async function buyHousing(area: Area, sale: Sale) {
  const { proposal } = sale;
  track('housingOffer');
  const answer = await priceAnew(area, sale, {
    // Of a home the insurer wants it as a text, however he has written it himself.
    proposalNumber: String(proposal.proposalNumber),
    vdkAssetFire: proposal.vdkAssetFire?.asItCame,
    externalContactNumber: sale.params.userCredentials.externalContactNumber,
    ...creditorOf(proposal),
  });
  if (!answer) return;
  const payment = paymentOfProposal(area, sale, answer, originOf(sale));
  // Without daskPolicyStatus the payment goes back to buyProposal, which opens it. With it, the
  // customer goes to BuildingShortInfo first and takes the payment along; the undefined returned
  // then keeps buyProposal from opening PaymentProcess as well.
  if (!answer.daskPolicyStatus) return payment;
  sale.navigation.navigate('HousingNavigator', {
    screen: 'BuildingShortInfo',
    params: { home: homeIn(proposal), payment },
  });
}

const homeIn = ({ uavt, vdkAssetFire, ...proposal }: IProposal): IHomeWithoutDask['home'] => ({
  uavtCode: uavt ?? '',
  storeyArea: vdkAssetFire?.grossBuildingArea ?? 0,
  agencyCode: '',
  bankInfo: proposal.bankInfo?.extCode ?? '',
  bankBranchInfo: proposal.bankBranchInfo?.extCode ?? '',
  financeInfo: proposal.financeInfo?.extCode ?? '',
  daskRenewalInfo: '',
});

async function buyModularHousing(area: Area, sale: Sale) {
  const { proposal } = sale;
  const { policyNumber, vdkAssetFire } = proposal;
  const answer = await heard(() =>
    updateProposalModularBsmv({
      agencyCode: branchCode() ?? '',
      paymentCacheId: '',
      policyNumber,
      salesChannelExtCode: KORMO_SALES_CHANNEL,
      buildingConstructionYear: vdkAssetFire?.buildingConstructionYear ?? '',
    }),
  );
  if (!answer) return;
  const { proposalNumber, paymentCacheId, grossPremium, availableInstallments } = answer;
  const revisionNumber = twoDigits(answer.revisionNumber);
  const priced = {
    proposalNumber,
    revisionNumber,
    paymentCacheId,
    grossPremium,
    availableInstallments,
  };
  // priceAnew is not used on this way, so the new number, revision and price are put into the
  // selected proposal here, and also handed to paymentOfProposal, where they override the older
  // ones in sale.
  useProposal.in(area).setSelectedProposal({ ...proposal, ...priced });
  return paymentOfProposal(area, sale, priced, {
    ...originOf(sale),
    salesChannelExtCode: KORMO_SALES_CHANNEL,
  });
}

async function buyHealth(area: Area, sale: Sale) {
  const { proposal, params } = sale;
  const { additionalUpdateProposalRequestParams: declaration } = params;
  const { paymentCacheId } = proposal;
  // Read before priceAnew, which stores the revision of its answer through keepRevision; read
  // later, this would be the new one.
  const { revisionNumber } = usePayment.in(area);
  if (proposal.policyType.extCode === String(products.individualHealth.extCode)) {
    track('healthOffer');
  }
  const answer = await priceAnew(
    area,
    sale,
    needsDeclaration(proposal) ? { healthInfo: declaration } : {},
  );
  if (!answer) return;
  const { grossPremiumTL: grossPremium } = answer;
  // Where the payment screen prices it once more, it goes on from the price before.
  const last = { paymentCacheId, revisionNumber };
  const payment = paymentOfProposal(area, sale, { ...answer, grossPremium, ...last });
  const healthInfo = healthInfoOf(proposal, declaration);
  // The existing pricing is spread in so that the seller and details set by paymentOfProposal
  // survive beside healthInfo.
  return { ...payment, pricing: { ...payment.pricing, healthInfo }, smsId: smsOf(sale) };
}

/**
 * An empty refType leaves networkCode out, and a missing declaration leaves out the rest. Number
 * turns a height of '172' into 172.
 */
const healthInfoOf = ({ refType }: IProposal, declaration?: IHealthDeclaration): HealthInfo => ({
  ...(refType[0] && { networkCode: refType[0].extCode }),
  ...(declaration && {
    height: Number(declaration.height),
    weight: Number(declaration.weight),
    healthDeclaration: declaration.healthDeclaration,
    packageTypeVORef: declaration.packageTypeVORef,
  }),
});
