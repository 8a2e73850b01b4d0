import type { StackNavigationProp } from '@react-navigation/stack';
import { heard } from '../../../navigation/heard';
import type { IBasketParams, OffersRoutes } from '../../../navigation/routes/offers';
import type { IPaymentRequestData } from '../../../navigation/routes/payment';
import { handOver, type ProposalPayment, soldBy } from '../../../Purchase/handOver';
import { productOfType, products } from '../../../products';
import { branchCode } from '../../../services/agencyAndChannel';
import {
  channelOfPurchase,
  type IRepricing,
  type IRepricingRequest,
  updateProposal,
} from '../../../services/proposal';
import { knownBuyer } from '../../../services/sessionStart';
import { type IProposal, usePayment, useSalesChannel } from '../../../stores';
import type { Area } from '../../../stores/areas';
import { twoDigits } from '../../Payment/bill';

/** What "Satın Al" knows: the proposal, how the customer has come to it, and the way on. */
export interface Sale {
  proposal: IProposal;
  params: IBasketParams;
  navigation: Pick<StackNavigationProp<OffersRoutes, 'Basket'>, 'navigate'>;
}

/** Asks what the proposal costs today. */
export async function priceAnew(area: Area, sale: Sale, details: Partial<IRepricingRequest> = {}) {
  const { proposalNumber, paymentCacheId, policyHeader } = sale.proposal;
  const request: IRepricingRequest = {
    proposalNumber,
    revisionNumber: usePayment.in(area).revisionNumber,
    numOfInstallment: '1',
    paymentCacheId,
    policyHeader: policyHeader.asItCame,
    ...details,
  };
  const answer = await heard(() =>
    updateProposal(request, agencyOf(sale.proposal), channelOfPurchase()),
  );
  if (answer) keepRevision(area, answer);
  return answer;
}

/** Keeps the revision of a proposal, which the next request about it names. */
export const keepRevision = (area: Area, { revisionNumber }: Pick<IProposal, 'revisionNumber'>) =>
  usePayment.in(area).setRevisionNumber(twoDigits(revisionNumber));

/** The agency that sells a proposal. */
const agencyOf = ({ policyHeader }: IProposal) =>
  branchCode() ?? policyHeader.agencyCode ?? useSalesChannel.getState().activeAgency;

/**
 * The customer whom the proposal was opened for, whoever has been looked up since. His record may not have
 * come by then.
 */
export async function customerOf(area: Area, { userCredentials }: IBasketParams) {
  if (userCredentials.externalContactNumber) return userCredentials;
  const { tckn, externalContactNumber } = await knownBuyer(area);
  return { tckn, externalContactNumber };
}

/** How the customer has come to the proposal. The order for a home says it. */
export const originOf = ({ params: { type, operationId } }: Sale) => ({ type, operationId });

/** The SMS in which a call operator has sent the proposal: he hears how it fares. */
export const smsOf = ({ params: { type, operationId } }: Sale) =>
  type === 'salesFromLink' ? operationId : undefined;

/** What the payment of the proposal is opened with, at the price that the customer has been named. */
export function paymentOfProposal(
  area: Area,
  { proposal, ...sale }: Sale,
  answer: Partial<IRepricing> = {},
  requestData: IPaymentRequestData = {},
): ProposalPayment {
  const { policyName, policyType, policyHeader, vdkAssetFire } = proposal;
  const { revisionNumber } = usePayment.in(area);
  const priced = { ...proposal, revisionNumber, ...answer };
  const payment = handOver(area, policyName, { ...priced, grossPremiumTl: priced.grossPremium });
  const agencyCode = agencyOf(proposal);
  return {
    ...payment,
    summary: { ...payment.summary, type: 'offer' },
    packageLine: getPackTitle(proposal),
    requestData: {
      ...payment.requestData,
      ...sale.params.userCredentials,
      policyTypeExtCode: policyType.extCode,
      ...requestData,
    },
    pricing: {
      ...payment.pricing,
      seller: soldBy(agencyCode, channelOfPurchase()),
      details: {
        ...creditorOf(proposal),
        vdkAssetFire: vdkAssetFire?.asItCame,
        ...(payment.productCode === products.housing.extCode && {
          policyHeader: policyHeader.asItCame,
        }),
      },
    },
    agencyCode,
  };
}

/** A bank or finance company that has a claim on what is insured. */
export function creditorOf({
  bankInfo,
  bankBranchInfo,
  loanAgreementNumber,
  financeInfo,
}: IProposal) {
  const mortgageFlag = true as const;
  if (bankInfo) {
    return {
      mortgageFlag,
      bankInfo: bankInfo.asItCame,
      bankBranchInfo: bankBranchInfo?.asItCame,
      loanAgreementNumber,
    };
  }
  return financeInfo && { mortgageFlag, financeInfo: financeInfo.asItCame };
}

/** The product that the customer buys, under the code of the proposal's own policy type. */
export function productToBuy({ proposalGroup, policyType: { extCode } }: IProposal) {
  const product = productOfType(extCode);
  return product?.group === proposalGroup ? { ...product, extCode: Number(extCode) } : undefined;
}

/** "Tamamlayıcı, Yatarak ve Ayakta" */
export function getPackTitle({ refType }: IProposal) {
  const [network, ...packages] = refType;
  return network ? `${network.value}, ${packages.map(({ value }) => value).join('')}` : '';
}
