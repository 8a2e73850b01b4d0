import type { IDaskPremiumRequest, IInstallmentOption } from '../../stores';
import type { PdfPageParams } from './pdfPage';

/** The payment of products that have no stack of their own. */
export type PaymentRoutes = {
  Payment: IPaymentRouteParams;
  PdfPage: PdfPageParams;
};

/** What is to be paid, as the back-end knows it. Most of it travels in the order as it stands. */
export interface IPaymentRequestData {
  tckn?: string;
  externalContactNumber?: string;
  /** The back-end's key of the priced proposal. */
  paymentCacheId?: string;
  proposalNumber?: string;
  revisionNumber?: string | number;
  policyTypeExtCode?: string;

  /** An earthquake insurance: the application for it. */
  information?: Partial<IDaskPremiumRequest>;
  earthQuakeModelDto?: Partial<IDaskPremiumRequest>;
  /** The earthquake insurance that a housing insurance needs first. */
  fromHousing?: boolean;
  /** This housing insurance follows an earthquake insurance that has just been paid. */
  justBoughtDask?: boolean;
  /** The number of that policy. */
  justBoughtDaskInfo?: string;

  /** A flight-delay insurance: the flight. */
  createPolicySerdoDto?: {
    flightTicketDate: string;
    flightFromDestinationExtCode: string;
    flightToDestinationExtCode: string;
    flightTicketNumber: string;
  };

  /** Open instalments of a policy. */
  policyNumber?: string;
  renewalNumber?: string;
  endorsementNumber?: string;
  debtInstallmentNumberList?: number[];
  policyTypeCode?: string;

  /** An open proposal for a home: how the customer has come to it. */
  type?: IPaymentRouteParams['type'];
  operationId?: string;

  /** The price after a discount. */
  grossPremiumTL?: number;
  salesChannelExtCode?: string;
}

/** What a purchase hands to the payment screen, beside `usePayment.payment` and `useInsurance.product`. */
export interface IPaymentRouteParams {
  requestData?: IPaymentRequestData;
  availableInstallments?: IInstallmentOption[];
  proposalNumber?: string;
  revisionNumber?: string | number;
  /** Tells the kinds of casco apart: "718", "701", "746". */
  policyTypeCode?: string;
  /** The agency and the sales channel that the proposal belongs to. */
  offerAgencyCode?: string;
  offerSalesChannel?: string;
  /** Who sells it, where the proposal itself belongs to no agency. */
  sellingAgency?: string;
  /** What it costs, for ways to pay that do not tell their total. */
  price?: string;
  fromModularRenewal?: boolean;
  /** How the customer has come to an open proposal. Call operators send theirs under an `operationId`. */
  type?: 'fromApp' | 'salesFromLink';
  operationId?: string;
  title?: string;
}
