import type { InsurerKey, IPetPlan, PetDetails } from '../stores';
import { getHeadersForAgencyAndSalesChannel, type Seller } from './agencyAndChannel';
import { get, path, post } from './client';
import {
  blankOr,
  choices,
  flag,
  into,
  key,
  maybe,
  number,
  record,
  text,
  wholeList,
} from './client/schemas';
import { namedCovers, offer } from './offer';

export interface IPetPremiumRequest extends PetDetails {
  /** The customer says that he holds the pet card. */
  petCardExists: boolean;
  /** Position of the chosen plan. */
  plan: number;
  /** Of the chosen plan, when it is bought. */
  paymentTermVoRefCode?: InsurerKey;
  renewal?: boolean;
}

interface IPetCall extends Seller {
  _ICalculatePremiumRequest: IPetPremiumRequest;
}

const plan = record<IPetPlan>({
  covers: namedCovers,
  grossPremiumTl: number,
  gift: blankOr(flag, false),
  sorvaCardDiscount: blankOr(flag, false),
  paymentTermVoRefCode: maybe(key),
});

/** The plans for a pet and what they cost. They are known by their place, and there may be none. */
export const calculatePremium = ({ _ICalculatePremiumRequest, agencyCode }: IPetCall) =>
  post(
    path`/paw/calculateLumvoPremiums`,
    _ICalculatePremiumRequest,
    wholeList(plan),
    getHeadersForAgencyAndSalesChannel(agencyCode),
  );

export const createProposal = ({ _ICalculatePremiumRequest, agencyCode }: IPetCall) =>
  post(
    path`/paw/createLumvoProposal`,
    _ICalculatePremiumRequest,
    offer,
    getHeadersForAgencyAndSalesChannel(agencyCode),
  );

/** The breeds of a kind of pet. Each pet has one, so there is no going on without any. */
export const getPetTypes = (petTypeCode: string) =>
  get(
    path`/paw/petTypes/${petTypeCode}`,
    into(choices(record({ title: text })), (breeds) => breeds.map(({ title }) => title)),
  );

interface ICardStart {
  /** The first eight digits of the card number. */
  binNo: number;
}

/** Whether a card is the pet card. */
export const isSorvaCard = (request: ICardStart, agencyCode?: string) =>
  post(path`/paw/isSorvaCard`, request, flag, getHeadersForAgencyAndSalesChannel(agencyCode));

export interface ICardHolderCheck {
  /** The customer. */
  name: string;
  surname: string;
  /** As typed in the card form. */
  creditCardHolderName: string;
  creditCardHolderSurname: string;
}

export interface ICardHolder {
  creditCardHolderInfoIsMatched: boolean;
  creditCardHolder: string;
}

/** Whether the customer pays with his own card. Nothing when the back-end cannot tell. */
export const validateLumvoCreditCardHolderName = (request: ICardHolderCheck) =>
  post(
    path`/paw/validateLumvoCreditCardHolderName`,
    request,
    blankOr(
      record<ICardHolder>({
        creditCardHolderInfoIsMatched: blankOr(flag, false),
        creditCardHolder: maybe(text, ''),
      }),
    ),
  );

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
  proposalNumber: InsurerKey;
  revisionNumber: InsurerKey;
}

/** The insurance that holders of the pet card get as a gift. Nothing when the card is another one. */
export const giftPayment = (request: IGiftPaymentRequest, agencyCode?: string) =>
  post(
    path`/paw/giftPayment`,
    request,
    // Whoever gets any answer is insured.
    blankOr(record({ policyNumber: maybe(text, ''), email: maybe(text, '') })),
    getHeadersForAgencyAndSalesChannel(agencyCode),
  );
