import {
  type IExtCodeRef,
  type IHousingCover,
  type IInstallmentOption,
  type IProposal,
  type IProposalHeader,
  useSalesChannel,
} from '../stores';
import {
  branchCode,
  DEFAULT_AGENCY,
  DEFAULT_SALES_CHANNEL,
  getHeadersForAgencyAndSalesChannel,
  KORMO_SALES_CHANNEL,
} from './agencyAndChannel';
import { path, post, put, record, recordWith } from './client';

export interface IActiveProposalsRequest {
  /** The customer's TCKN. */
  nationalId: string;
  /** Asks for this one alone. */
  proposalNumber?: string;
}

export interface IProposalMap {
  /** By policy group. A group without proposals is left out. */
  proposalMap?: Record<string, IProposal[]>;
}

export const getActiveProposals = (request: IActiveProposalsRequest) =>
  post(path`/proposal/activeProposals`, request, record<IProposalMap>, { isQuiet: true });

/** The proposal that was asked for by its number; nothing when it is another customer's or closed. */
export const proposalFound = ({ proposalMap }: IProposalMap): IProposal | undefined =>
  Object.values(proposalMap ?? {}).flat()[0];

export interface IExistingProposalRequest {
  /** The customer's TCKN. */
  nationalId: string;
  externalContactNumber?: string;
  policyTypeExtCode: string;
  /** National address code of the dwelling, for a housing insurance. */
  uavtCode?: string;
}

export const hasAlreadyProposal = (request: IExistingProposalRequest) =>
  post(
    path`/proposal/hasAlreadyProposal`,
    request,
    record<{ hasAlreadyProposal: boolean; lastProposalNumber?: string | null }>,
  );

/** What the customer declares before he buys a health insurance. */
export interface IHealthDeclaration {
  familyAffinityTypeVORef: IExtCodeRef;
  healthDeclaration: boolean;
  height: string;
  weight: string;
  networkCode: string;
  packageTypeVORef: string;
}

/** A proposal to be priced anew. Its own fields go back as it holds them. */
export interface IRepricingRequest
  extends Pick<
    IProposal,
    | 'proposalNumber'
    | 'paymentCacheId'
    | 'policyHeader'
    | 'vdkAssetFire'
    | 'bankInfo'
    | 'bankBranchInfo'
    | 'loanAgreementNumber'
    | 'financeInfo'
  > {
  revisionNumber: string;
  numOfInstallment: string;
  healthInfo?: Partial<IHealthDeclaration>;
  externalContactNumber?: string;
  /** A bank or finance company has a claim on the home. */
  mortgageFlag?: true;
}

export interface IRepricing {
  proposalNumber: string;
  revisionNumber: string | number;
  paymentCacheId: string;
  grossPremium: number;
  grossPremiumTL: number;
  availableInstallments?: IInstallmentOption[];
  /** The home needs an earthquake insurance first. */
  daskPolicyStatus?: boolean;
}

/** Prices a proposal for the agency and the channel that it is bought through. */
export const updateProposal = (
  request: IRepricingRequest,
  agencyCode = DEFAULT_AGENCY,
  salesChannel = DEFAULT_SALES_CHANNEL,
) =>
  put(
    path`/proposal/updateProposal`,
    { ...request, policyHeader: soldThrough(salesChannel, request.policyHeader) },
    recordWith<IRepricing>('proposalNumber', 'revisionNumber', 'grossPremium', 'grossPremiumTL'),
    getHeadersForAgencyAndSalesChannel(agencyCode, salesChannel),
  );

/** The back-end looks up the rest of the reference by its code. */
const soldThrough = (channel: string, header: IProposalHeader) => ({
  ...header,
  salesChannelVORef: { extCode: channel },
});

/** The channel of what the customer buys now. */
export const channelOfPurchase = () =>
  branchCode() ? KORMO_SALES_CHANNEL : useSalesChannel.getState().activeChannel;

export interface IModularRepricingRequest {
  /** The partner bank's branch. */
  agencyCode: string;
  salesChannelExtCode: string;
  paymentCacheId: string;
  /** The housing policy to renew. */
  policyNumber: string;
  buildingConstructionYear: string;
}

export interface IModularRepricing extends IRepricing {
  renewalNumber?: string;
  affinityName?: string | null;
  affinityDiscount?: number | string | null;
  discountRate?: number | string | null;
  covers?: IHousingCover[];
}

/** Prices the renewal of a modular housing insurance that a branch of the partner bank sold. */
export const updateProposalModularBsmv = (request: IModularRepricingRequest) =>
  put(
    path`/proposal/updateProposalModularBsmv`,
    request,
    recordWith<IModularRepricing>(
      'proposalNumber',
      'revisionNumber',
      'paymentCacheId',
      'grossPremium',
    ),
  );
