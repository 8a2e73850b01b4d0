import type { StackNavigationProp } from '@react-navigation/stack';
import { LoadingController } from '../../../controllers/overlayControllers';
import type { IBasketParams, OffersRoutes } from '../../../navigation/routes/offers';
import type { IPaymentRequestData, IPaymentRouteParams } from '../../../navigation/routes/payment';
import { branchCode } from '../../../services/agencyAndChannel';
import { sameSession } from '../../../services/client/lateAnswers';
import {
  channelOfPurchase,
  type IRepricingRequest,
  updateProposal,
} from '../../../services/proposal';
import {
  categoryOfGroup,
  countsAsProduct,
  type IPaymentInfo,
  type IProposal,
  useContact,
  useInsurance,
  usePayment,
  useSalesChannel,
} from '../../../stores';
import { keepRevision, type OwnProposal } from '../ownProposal';

/** What "Satın Al" knows: the proposal, how the customer has come to it, and the way on. */
export interface Sale {
  own: OwnProposal;
  params: IBasketParams;
  navigation: Pick<StackNavigationProp<OffersRoutes, 'Basket'>, 'navigate' | 'isFocused'>;
}

const loading = new LoadingController();

/** An answer that the customer still waits for. Where there is none he has been told why. */
export async function heard<Answer>({ navigation }: Sale, call: () => Promise<Answer>) {
  const isSameSession = sameSession();
  const answer = await loading.during(call).catch(() => undefined);
  return isSameSession() && navigation.isFocused() ? answer : undefined;
}

/** Asks what the proposal costs today. */
export async function priceAnew(sale: Sale, details: Partial<IRepricingRequest> = {}) {
  const { proposalNumber, paymentCacheId, policyHeader } = sale.own.proposal;
  const request: IRepricingRequest = {
    proposalNumber,
    revisionNumber: usePayment.getState().revisionNumber,
    numOfInstallment: '1',
    paymentCacheId,
    policyHeader,
    ...details,
  };
  const answer = await heard(sale, () =>
    updateProposal(request, agencyOf(sale.own.proposal), channelOfPurchase()),
  );
  if (answer) keepRevision(answer);
  return answer;
}

/** Who sells it. */
const agencyOf = ({ policyHeader }: IProposal) =>
  branchCode() ?? policyHeader?.agencyCode ?? useSalesChannel.getState().activeAgency;

/** The one that the proposal was opened for, whoever has been looked up since. */
export function customerOf({ params: { userCredentials } }: Sale) {
  const contact = useContact.getState();
  return {
    tckn: userCredentials.tckn || contact.tckn,
    externalContactNumber: userCredentials.externalContactNumber || contact.externalContactNumber,
  };
}

/** A call operator hears how his proposal fares. */
export const originOf = ({ params: { type, operationId } }: Sale) => ({ type, operationId });

/** What the order says of the proposal, as it stands now. */
export const requestDataOf = (sale: Sale): IPaymentRequestData => ({
  ...customerOf(sale),
  policyTypeExtCode: sale.own.proposal.policyType.extCode,
  paymentCacheId: sale.own.proposal.paymentCacheId,
  proposalNumber: sale.own.proposal.proposalNumber,
  revisionNumber: usePayment.getState().revisionNumber,
});

/** Opens the payment of the proposal. */
export function pay(
  sale: Sale,
  price: string,
  params: IPaymentRouteParams,
  number = sale.own.proposal.proposalNumber,
) {
  const { proposal } = sale.own;
  summarize(proposal, { title: proposal.policyName, price, number });
  sale.navigation.navigate('PaymentProcess', { ...params, offerAgencyCode: agencyOf(proposal) });
}

/** What the payment screen shows, and which product it takes the customer to buy. */
export function summarize(proposal: IProposal, summary: Omit<IPaymentInfo, 'type'>) {
  const product = productOf(proposal);
  if (product) useInsurance.getState().setProduct(product);
  const { setPayment, setPaymentCardPackageTitle } = usePayment.getState();
  setPaymentCardPackageTitle(getPackTitle(proposal));
  setPayment({ ...summary, type: 'offer' });
}

/** The product of the catalogue, under the code of the proposal's own policy type. */
export function productOf({ proposalGroup, policyType: { extCode } }: IProposal) {
  const products = categoryOfGroup(proposalGroup)?.products;
  const product = products?.find((candidate) => countsAsProduct(candidate, extCode));
  return product && { ...product, extCode: Number(extCode) };
}

/** "Tamamlayıcı, Yatarak ve Ayakta" */
export function getPackTitle({ refType }: IProposal) {
  const [network, ...packages] = refType ?? [];
  return network ? `${network.value}, ${packages.map(({ value }) => value).join('')}` : '';
}
