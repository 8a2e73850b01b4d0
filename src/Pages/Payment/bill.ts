import type { IPaymentRequestData, IPaymentRouteParams } from '../../navigation/routes/payment';
import { isOneOf, productOf, productSoldAs, products } from '../../products';
import { branchCode, DEFAULT_AGENCY } from '../../services/agencyAndChannel';
import { singlePayment } from '../../services/payment';
import { channelOfPurchase } from '../../services/proposal';
import {
  type IDaskPremiumRequest,
  type IHousingQuote,
  type IInstallmentOption,
  type IPaymentInfo,
  type IProposal,
  type ISerdoPremiumRequest,
  useAgency,
  useAuth,
  useContact,
  useDaskStore,
  useHousingAndDaskStore,
  useHousingStore,
  useInsurance,
  usePayment,
  useProposal,
  useSalesChannel,
  useTempPetStore,
} from '../../stores';

/** Proposals that a call operator has sent count for it. */
const CALL_OPERATOR_CHANNEL = '2000013';

/** There is always one. */
type WaysToPay = [IInstallmentOption, ...IInstallmentOption[]];

/**
 * What is to be paid, as it stands when the payment screen opens. Whatever else the customer looks at
 * or begins in the meantime, he pays what he came for.
 */
export interface Bill {
  /** The same whenever the customer comes to pay the same thing. */
  id: string;
  customer: { tckn: string; externalContactNumber: string };
  /** The session in which he came. */
  session: number;
  summary: IPaymentInfo;
  productCode: number;
  /** The same for all that is one product to the customer, as all kinds of casco are. */
  product: number;
  requestData: IPaymentRequestData;

  /** Who names the price when instalments or points change it. */
  pricedBy: 'proposal' | 'dask' | 'flight' | 'nobody';
  proposalNumber: string;
  revisionNumber: string;
  /** The open proposal that is paid, if the customer has chosen one. */
  offer?: IProposal;
  /** The home as the customer has described it, if no open proposal does. */
  home?: IHousingQuote;
  dask: { paymentCacheId: string; renewalNumber: string; salesChannel: string };
  /** Asked again when the customer spends points. */
  premiumRequests: { dask: IDaskPremiumRequest | null; serdo: ISerdoPremiumRequest | null };

  options: WaysToPay;
  /** Where the customer's cards are kept. */
  agencyCode: string;
  /** Whom the purchase counts for. */
  seller: { agencyCode: string; channel: string };
  /** Few orders name their channel. */
  salesChannelExtCode?: string;
  /** The SMS in which a call operator has sent the proposal. */
  smsId?: string;
  /** The customer says that he pays with the pet card. His insurance may be a gift then. */
  petCard?: { isGift: boolean; proposalNumber: string; revisionNumber: string };
  /** The earthquake insurance that the insurance of a home waits for. */
  leadsToHousing: boolean;
  fromModularRenewal: boolean;
}

export function openBill(params: IPaymentRouteParams = {}): Bill {
  const { requestData = {}, fromModularRenewal = false } = params;
  const { payment, loyaltyPointReqDto } = usePayment.getState();
  const productCode = useInsurance.getState().product.extCode;
  const { tckn, externalContactNumber } = useContact.getState();
  const { paymentCacheId: daskKey, renewalNumber } = useDaskStore.getState();
  const { activeChannel } = useSalesChannel.getState();

  // Some purchases set thousands apart, as in "1,250.5". Here it is one form for all amounts.
  const price = String(payment.price || (params.price ?? '')).replaceAll(',', '');
  const summary = { ...payment, price };
  const handedOver = params.proposalNumber || requestData.proposalNumber || '';
  const leadsToHousing = requestData.fromHousing === true || fromModularRenewal;
  const { selectedProposal } = useProposal.getState();
  // A proposal that the customer has only looked at stays selected, and so does that of a home while
  // its earthquake insurance is paid.
  const isSelectionPaid = payment.type === 'offer' && !leadsToHousing;
  const proposalNumber = (isSelectionPaid && selectedProposal.proposalNumber) || handedOver;
  const offer =
    proposalNumber && selectedProposal.proposalNumber === proposalNumber
      ? selectedProposal
      : undefined;

  const smsId = params.type === 'salesFromLink' ? params.operationId : undefined;
  const isOpenTraffic = payment.type === 'offer' && productCode === products.traffic.extCode;

  return {
    id: identityOf(requestData, proposalNumber),
    customer: { tckn, externalContactNumber },
    session: useAuth.getState().sessionNumber,
    summary,
    productCode,
    product: isDask(productCode, requestData)
      ? products.dask.extCode
      : (productOf(productCode)?.extCode ?? productCode),
    requestData,

    pricedBy: whoPrices(summary, productCode, requestData),
    proposalNumber,
    revisionNumber: twoDigits(revisionOf(params, payment.type, offer)),
    offer,
    home:
      productCode === products.housing.extCode && payment.type !== 'offer'
        ? useHousingStore.getState().residanceCalculatePremium
        : undefined,
    dask: {
      paymentCacheId: daskKey || (requestData.paymentCacheId ?? ''),
      renewalNumber,
      salesChannel: channelOfPurchase(),
    },
    premiumRequests: loyaltyPointReqDto,

    options: optionsFor(params, summary, productCode),
    agencyCode: getAgencyCode(params, payment.type),
    seller: {
      agencyCode: params.offerAgencyCode || params.sellingAgency || '',
      channel: params.offerSalesChannel || activeChannel,
    },
    salesChannelExtCode: smsId ? CALL_OPERATOR_CHANNEL : isOpenTraffic ? activeChannel : undefined,
    smsId,
    petCard: petCardFor(productCode),
    leadsToHousing,
    fromModularRenewal,
  };
}

/** The bill belongs to the customer who opened it, and to the session in which he did. */
export const isOpen = ({ session }: Bill) => session === useAuth.getState().sessionNumber;

/** What comes when the customer has signed out leads no further. */
export async function here<Answer>(bill: Bill, coming: Promise<Answer>): Promise<Answer> {
  const answer = await coming;
  return isOpen(bill) ? answer : Promise.reject();
}

export const twoDigits = (revisionNumber: string | number) =>
  String(revisionNumber).padStart(2, '0');

function identityOf(requestData: IPaymentRequestData, proposalNumber: string) {
  const { policyNumber, renewalNumber, debtInstallmentNumberList, paymentCacheId } = requestData;
  const { fromHousing, earthQuakeModelDto } = requestData;
  if (debtInstallmentNumberList) {
    // Instalments are paid from the oldest on: one that is paid twice would be the first both times.
    return [policyNumber, renewalNumber, debtInstallmentNumberList[0]].join('/');
  }
  // One is enough for a home, however often its price is asked.
  if (fromHousing && earthQuakeModelDto?.uavtCode) return `DASK/${earthQuakeModelDto.uavtCode}`;
  // All cyber insurances have the number "00".
  if (!/^0*$/.test(proposalNumber)) return proposalNumber;
  return paymentCacheId || String(Math.random());
}

const isDask = (productCode: number, { policyTypeExtCode }: IPaymentRequestData) =>
  productCode === products.dask.extCode || policyTypeExtCode === String(products.dask.extCode);

function whoPrices(
  { type }: IPaymentInfo,
  productCode: number,
  requestData: IPaymentRequestData,
): Bill['pricedBy'] {
  if (type === 'debt') return 'nobody';
  if (isOneOf('repriced', productCode) && !requestData.fromHousing) return 'proposal';
  if (isDask(productCode, requestData)) return 'dask';
  return productSoldAs(productCode)?.pricedBy ?? 'nobody';
}

/** The caller knows the revision of what he hands over, unless it has been priced anew here. */
function revisionOf(
  { requestData = {}, revisionNumber }: IPaymentRouteParams,
  type: IPaymentInfo['type'],
  offer?: IProposal,
) {
  const handedOver = requestData.revisionNumber || revisionNumber || offer?.revisionNumber || '';
  if (type === 'offer' && requestData.revisionNumber) return handedOver;
  const last = usePayment.getState();
  const isSamePricing = last.paymentCacheId && last.paymentCacheId === requestData.paymentCacheId;
  return isSamePricing ? last.revisionNumber : handedOver;
}

function optionsFor(
  { requestData = {}, availableInstallments = [], price: handedOver }: IPaymentRouteParams,
  { price, type }: IPaymentInfo,
  productCode: number,
): WaysToPay {
  if (type === 'debt') return [singlePayment(price)];
  if (isDask(productCode, requestData)) {
    const { installmentValuesExceptProposal } = useHousingAndDaskStore.getState();
    return withTotal(installmentValuesExceptProposal, price);
  }
  const [first, ...others] = availableInstallments;
  const total = handedOver ?? price;
  if (!first) return [singlePayment(total)];
  return first.mainDescriptionExtCode === 'null'
    ? withTotal(availableInstallments, total)
    : [first, ...others];
}

export function withTotal(options: IInstallmentOption[], total: string): WaysToPay {
  const [first = singlePayment(total), ...others] = options.map((option) => ({
    ...option,
    mainDescriptionExtCode: total,
  }));
  return [first, ...others];
}

const getAgencyCode = ({ offerAgencyCode }: IPaymentRouteParams, type: IPaymentInfo['type']) =>
  offerAgencyCode || branchCode() || chosenAgency(type) || DEFAULT_AGENCY;

/** Who pays a debt or an open proposal chooses none: the chosen one is that of another purchase. */
const chosenAgency = (type: IPaymentInfo['type']) =>
  type === 'buy' || type === 'renewal' ? useAgency.getState().selectedAgency.agencyNumber : '';

function petCardFor(productCode: number): Bill['petCard'] {
  const { hasPetCard, giftAvailable, proposalNumber, revisionNumber } = useTempPetStore.getState();
  // The store still knows the pet while its owner buys something else.
  if (productCode !== products.pet.extCode || !hasPetCard) return undefined;
  return { isGift: giftAvailable, proposalNumber, revisionNumber };
}
