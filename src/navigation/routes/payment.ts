import type {
  IDaskPremiumRequest,
  IInstallmentOption,
  InsurerKey,
  IPaymentInfo,
  ISerdoPremiumRequest,
} from '../../stores';
import type { PdfPageParams } from './pdfPage';

/** The payment of products that have no stack of their own. */
export type PaymentRoutes = {
  Payment: IPaymentRouteParams;
  PdfPage: PdfPageParams;
};

/** What is to be paid. The payment shows, prices and orders just this: it asks no other page. */
export interface IPaymentRouteParams {
  summary: IPaymentInfo;
  /** Stands under the title. */
  packageLine: string;
  /** The policy type that it is bought as. */
  productCode: number;
  /** The address of what the customer must have read. */
  informationForm?: string;
  requestData: IPaymentRequestData;
  /** None where it can only be paid at once. */
  availableInstallments: IInstallmentOption[];
  pricing: Pricing;
  /** Where the customer's cards are kept. */
  agencyCode: string;

  /** The SMS in which a call operator has sent the proposal. */
  smsId?: string;
  /** The customer says that he pays with the pet card. His insurance may be a gift then. */
  petCard?: { isGift: boolean };
  /** The home that needs this earthquake insurance first: its own payment follows. */
  next?: IPaymentRouteParams;
}

/** Who says what it costs when the customer changes how he pays, and what is asked then. */
export type Pricing =
  | ProposalPricing
  | { by: 'dask'; request: IDaskPremiumRequest }
  | { by: 'flight'; request: ISerdoPremiumRequest }
  | { by: 'nobody' };

export interface ProposalPricing {
  by: 'proposal';
  proposalNumber: InsurerKey;
  revisionNumber: InsurerKey;
  /** Whom a campaign counts for, if `details` do not tell. */
  seller: object;
  /** What else the insurer is told each time. */
  details?: ProposalDetails;
  /** What the customer has declared, and which hospitals he has chosen. */
  healthInfo?: HealthInfo;
}

interface ProposalDetails {
  policyHeader?: object;
  [productKey: string]: unknown;
}

export interface HealthInfo {
  healthDeclaration?: boolean;
  height?: number;
  weight?: number;
  networkCode?: string;
  packageTypeVORef?: string;
}

/** What the order says of it, as the back-end knows it. It travels as it stands. */
export interface IPaymentRequestData {
  tckn?: string;
  externalContactNumber?: string;
  /** The back-end's key of the latest pricing. */
  paymentCacheId?: InsurerKey;
  proposalNumber?: InsurerKey;
  revisionNumber?: InsurerKey;
  policyTypeExtCode?: string;
  salesChannelExtCode?: string;

  /** An earthquake insurance: the application for it. */
  earthQuakeModelDto?: Partial<IDaskPremiumRequest>;
  /** This earthquake insurance is the one that a housing insurance needs first. */
  fromHousing?: boolean;
  /** This housing insurance follows an earthquake insurance that has just been paid. */
  justBoughtDask?: boolean;
  /** The number of the earthquake policy that has just been paid. */
  justBoughtDaskInfo?: string;

  /** A flight-delay insurance: the flight. */
  serdoCacheDto?: {
    flightTicketDate: string;
    flightFromDestinationExtCode: string;
    flightToDestinationExtCode: string;
    flightTicketNumber: string;
  };

  /** Open instalments of a policy. */
  policyNumber?: string;
  renewalNumber?: string;
  endorsementNumber?: string;
  debtInstallmentNumberList?: InsurerKey[];
  policyTypeCode?: string;

  /** An open proposal for a home: how the customer has come to it. */
  type?: 'fromApp' | 'salesFromLink';
  operationId?: string;
}
