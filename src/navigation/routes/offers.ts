import type { NavigatorScreenParams } from '@react-navigation/native';
import type { IHealthDeclaration } from '../../services/proposal';
import type { IContact } from '../../stores';
import type { YDSRoute } from '../../stores/placeholders/tables';
import type { HousingRoutes } from './housing';
import type { IPaymentRouteParams } from './payment';
import type { PdfPageParams } from './pdfPage';

/** Where customers find the proposals made for them, and buy them. */
export type OffersRoutes = {
  /** Begins with the proposals of the group; those for a casco are among the vehicles. */
  UserOffers: { policyType?: 'VEHICLE' | 'RESIDENCE' | 'HEALTH' | 'OTHER' | 'CASCO' } | undefined;
  Basket: IBasketParams;
  ProposalUserDetails: IProposalLinkParams | IExistingProposalParams;
  YDS: (typeof YDSRoute)[number];
  HeightAndWeight: Pick<IBasketParams, 'userCredentials'>;
  GeneralOffers: {
    /** The customer's TCKN. */
    nationalId: string;
    /** Their numbers. */
    proposals: string[];
  };
  PdfPage: PdfPageParams;
  DASK: HousingRoutes['DASK'];
  PaymentProcess: IPaymentRouteParams;
  HousingNavigator: NavigatorScreenParams<HousingRoutes> | undefined;
};

/** The proposal itself is the selected one of `useProposal`. */
export interface IBasketParams {
  type: 'fromApp' | 'salesFromLink';
  /** Who buys, where nobody is signed in. */
  userCredentials: Pick<IContact, 'tckn' | 'externalContactNumber'>;
  /** The number under which a call operator sent the proposal. */
  operationId?: string;
  /** For a health insurance that asks for height and weight. */
  additionalUpdateProposalRequestParams?: IHealthDeclaration;
}

/** Who sent the customer the proposal, and what its page says then. */
export interface ProposalKind {
  type:
    | 'smsIdProposal'
    | 'callOperatorProposal'
    | 'whatsappToProposal'
    | 'smsToProposal'
    | 'mailToProposal';
  salesChannel: string;
  headerTitle: string;
}

/** What the page of such a proposal is opened with. */
export interface IProposalLinkParams extends ProposalKind {
  from?: string;
  proposalNumber?: string;
  operationId?: string;
  /** The same as `operationId`. */
  smsId?: string;
}

/** A visitor who was filling in a purchase form has a proposal already. */
export interface IExistingProposalParams {
  type: 'tssToProposal' | 'houseToProposal';
  salesChannel: string;
  headerTitle: string;
  proposalNumber: string;
  tckn: string;
  name: string;
  surname: string;
  externalContactNumber: string;
}
