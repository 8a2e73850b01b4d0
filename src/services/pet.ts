import type { IExtCodeRef, IInstallmentOption, IPetPlan, PetDetails } from '../stores';
import { getHeadersForAgencyAndSalesChannel } from './agencyAndChannel';
import { boolean, get, list, listWith, path, post, record, recordWith } from './client';

export interface IPetPremiumRequest extends PetDetails {
  /** The customer says that he holds the pet card. */
  petCardExists: boolean;
  /** Position of the chosen plan. */
  plan: number;
  /** Of the chosen plan, when it is bought. */
  paymentTermVoRefCode?: string;
  renewal?: boolean;
}

interface IPetCall {
  _ICalculatePremiumRequest: IPetPremiumRequest;
  agencyCode?: string;
  salesChannel?: string;
}

/** The plans for a pet and what they cost. */
export const calculatePremium = ({
  _ICalculatePremiumRequest,
  agencyCode,
  salesChannel,
}: IPetCall) =>
  post(
    path`/paw/calculateLumvoPremiums`,
    _ICalculatePremiumRequest,
    listWith<IPetPlan>('grossPremiumTl'),
    getHeadersForAgencyAndSalesChannel(agencyCode, salesChannel),
  );

/** The fields at the end come when a policy is renewed. */
export interface IPetProposal {
  proposalNumber: string;
  revisionNumber: string;
  paymentCacheId: string;
  grossPremiumTl: number;
  availableInstallments: IInstallmentOption[];

  grossPremium?: number;
  currencyType?: IExtCodeRef;
  policyEndDate?: string;
  covers?: IExtCodeRef[];
}

export const createProposal = ({ _ICalculatePremiumRequest, agencyCode, salesChannel }: IPetCall) =>
  post(
    path`/paw/createLumvoProposal`,
    _ICalculatePremiumRequest,
    recordWith<IPetProposal>(
      'proposalNumber',
      'revisionNumber',
      'paymentCacheId',
      'grossPremiumTl',
    ),
    getHeadersForAgencyAndSalesChannel(agencyCode, salesChannel),
  );

/** The breeds of a kind of pet. */
export const getPetTypes = (petTypeCode: string) =>
  get(path`/paw/petTypes/${petTypeCode}`, list<{ title: string }>);

export interface ICardStart {
  /** The first eight digits of the card number. */
  binNo: number;
}

/** Whether a card is the pet card. */
export const isSorvaCard = (request: ICardStart, agencyCode?: string, salesChannel?: string) =>
  post(
    path`/paw/isSorvaCard`,
    request,
    boolean,
    getHeadersForAgencyAndSalesChannel(agencyCode, salesChannel),
  );

export interface ICardHolderCheck {
  /** The customer. */
  name: string;
  surname: string;
  /** As typed in the card form. */
  creditCardHolderName: string;
  creditCardHolderSurname: string;
}

export interface ICardHolder {
  creditCardHolderInfoIsMatched?: boolean;
  creditCardHolder?: string;
}

/** Whether the customer pays with his own card. Nothing when the back-end cannot tell. */
export const validateLumvoCreditCardHolderName = (request: ICardHolderCheck) =>
  post(path`/paw/validateLumvoCreditCardHolderName`, request, recordIfAny<ICardHolder>);

export interface IGiftPaymentRequest {
  creditCardDto: {
    cardNumber: string;
    cardType: string;
    creditCardHolderFirstName: string;
    creditCardHolderLastName: string;
    creditCardHolderName: string;
    /** "04" and "2030" */
    expMonth: string;
    expYear: string;
  };
  externalContactNumber: string;
  proposalNumber: string;
  revisionNumber: string;
}

/** The insurance that holders of the pet card get as a gift. Nothing when the card is another one. */
export const giftPayment = (
  request: IGiftPaymentRequest,
  agencyCode?: string,
  salesChannel?: string,
) =>
  post(
    path`/paw/giftPayment`,
    request,
    recordIfAny<{ policyNumber: string; email: string }>,
    getHeadersForAgencyAndSalesChannel(agencyCode, salesChannel),
  );

/** These endpoints say no with an empty answer. */
const recordIfAny = <Answer extends object>(body: unknown): Answer | null =>
  record<Answer>(body) ?? null;
