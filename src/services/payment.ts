import type { IInstallmentOption, InsurerKey, IPiggyBank } from '../stores';
import { DEFAULT_SALES_CHANNEL } from './agencyAndChannel';
import { get, path, post, put } from './client';
import { blankOr, flag, key, list, maybe, record, returnable, text, where } from './client/schemas';
import { type IPricing, pricing } from './proposal';

/** Whether a card may pay in instalments. Its first eight characters tell. */
export const checkIfCardContracted = (bin: string) =>
  // Asked while the customer types: a message would take the keys away.
  get(path`/payment/card-is-contracted-or-not/${bin}`, flag, { isQuiet: true });

/** Serves to encipher one card, once. */
export interface IPaymentToken {
  walletToken: string;
  nonce: string;
}

export const getPaymentToken = (externalContactNumber: string) =>
  get(
    path`/payment/getSessionToken/${externalContactNumber}`,
    record<IPaymentToken>({ walletToken: text, nonce: text }),
  );

export interface INewCardRequest {
  cardNumber: string;
  creditCardHolderFirstName: string;
  creditCardHolderLastName: string;
  /** What the card-encryption page answered, as it stands. */
  encryptedCardData: unknown;
  /** The wallet token that the card was enciphered with. */
  sessionToken: string;
  /** "04" and "2030" */
  expMonth: string;
  expYear: string;
  externalContactNumber: string;
  tckn: string;
  agencyCode: string;
  policyTypeExtCode: string;
  /** The customer wants to pay with it again. */
  saved?: boolean;
}

/** What an order names a card by. */
export interface ICardKey {
  bankAccountId: InsurerKey;
  cardToken: InsurerKey;
}

export const saveNewCard = (card: INewCardRequest) =>
  post(path`/payment/saveNewCard`, card, record<ICardKey>({ bankAccountId: key, cardToken: key }), {
    headers: { 'agency-code': card.agencyCode, 'sales-channel': DEFAULT_SALES_CHANNEL },
  });

/** A proposal as it is to be paid. Some products add keys of their own. */
export interface IPaymentUpdateRequest {
  proposalNumber: InsurerKey;
  revisionNumber: string;
  /** The pricing that this one goes on from. */
  paymentCacheId: InsurerKey;
  numOfInstallment: string;
  externalContactNumber?: string;
  moneyPointAmount?: IPiggyBank['moneyPointAmount'];
  [productKey: string]: unknown;
}

export const getUpdateProposalRequest = (
  externalContactNumber: string,
  paymentCacheId: InsurerKey,
  proposalNumber: InsurerKey,
  revisionNumber: string,
  numOfInstallment: string,
  moneyPointAmount: IPiggyBank['moneyPointAmount'],
): IPaymentUpdateRequest => ({
  numOfInstallment,
  paymentCacheId,
  proposalNumber,
  revisionNumber,
  externalContactNumber,
  moneyPointAmount,
});

export type IPaymentUpdate = IPricing;

/** Prices a proposal for the instalments, the points and the campaign that the customer chose. */
export const updateProposal = (request: IPaymentUpdateRequest) =>
  put(path`/proposal/updateProposal`, request, pricing);

/** What can be paid for: the keys of the product beside these. */
export interface IPaymentOrderRequest {
  installment: string;
  installmentType: string;
  numberOfInstalment?: string;
  bankAccountId?: InsurerKey;
  cardToken?: InsurerKey;
  cardType?: string;
  bankName?: string;
  cvv?: string;
  paymentCacheId?: InsurerKey;
  proposalNumber?: InsurerKey;
  revisionNumber?: InsurerKey;
  externalContactNumber?: string;
  tckn?: string;
  salesChannelExtCode?: string;
  moneyPointAmount?: IPiggyBank['moneyPointAmount'];
  moneyPointTransactionId?: IPiggyBank['transactionId'];
  earthQuakeModelDto?: object;
  serdoCacheDto?: object;
  [productKey: string]: unknown;
}

export interface IPaymentOrderResult {
  /** The order to ask about. */
  orderId: string;
  /** The bank's page to show. */
  formId: string;
}

/** An order that could not be followed to its end must not reach the customer's bank. */
const orderResult = record<IPaymentOrderResult>({ orderId: text, formId: text });

export const createMakePaymentOrder = (order: IPaymentOrderRequest) =>
  post(path`/payment/createOrder`, order, orderResult);

export interface IPaymentStatusResult {
  /** The policy is made, or the debt paid. */
  opResult: boolean;
  /** "PENDING", "BANK_RETURNED", "CVV_FAILED", "BANK_FAIL" and others. */
  status?: string;
  policyNumber?: string;
  paymentEmailDto?: { email?: string };
  /** Why a payment failed, for the customer. */
  resultMessage?: string;
}

/** An answer that says nothing is none: the payment may have come through. */
const paymentStatus = where(
  record<IPaymentStatusResult>({
    opResult: blankOr(flag, false),
    status: maybe(text),
    policyNumber: maybe(text),
    paymentEmailDto: maybe(record({ email: maybe(text) })),
    resultMessage: maybe(text),
  }),
  ({ opResult, status }) => opResult || status !== undefined,
);

/** Quiet: without an answer the policy may have been made, as the payment screen says then. */
export const createFreePaymentOrder = (order: IPaymentOrderRequest) =>
  post(path`/payment/createFreePolicy`, order, paymentStatus, { isQuiet: true });

/** The page of the customer's bank, as HTML. */
export const getBankEmbedCode = (formId: string) =>
  get(path`/payment/redirectTo3ds/${formId}`, text);

/** Quiet: when it fails, the payment screen says what that means for the customer's money. */
export const checkPaymentStatus = (orderId: string) =>
  get(path`/payment/isPaymentCompleted/${orderId}`, paymentStatus, {
    isQuiet: true,
  });

export interface IPaymentCampaignsRequest {
  nationalId: string;
  policyType: string;
  salesChannel: typeof DEFAULT_SALES_CHANNEL;
  proposalNumber: InsurerKey | null;
  revisionNumber: string | null;
}

export interface IPaymentCampaign {
  /** Holds the name that is shown. */
  campaignSale: { value: string };
  /** A code must be typed for it. */
  codedCampaign: boolean;
  asItCame: object;
}

const campaign = returnable<IPaymentCampaign>({
  campaignSale: record({ value: text }),
  codedCampaign: maybe(flag, false),
});

export const getPaymentCampaigns = (request: IPaymentCampaignsRequest) =>
  post(path`/policy/campaigns`, request, list(campaign), { isQuiet: true });

/** What the app itself offers where a price can only be paid at once. */
export const singlePayment = (total: string): IInstallmentOption => ({
  detailValue: '1',
  value: 'Peşin',
  extCode: '2000389',
  mainDescriptionExtCode: total,
});
