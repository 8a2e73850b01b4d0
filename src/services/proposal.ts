import {
  type ICreditor,
  type IHousingCover,
  type IInstallmentOption,
  type InsurerKey,
  type IProposal,
  type IProposalCover,
  type IProposalDwelling,
  type IProposalHeader,
  noHeader,
  useSalesChannel,
} from '../stores';
import {
  branchCode,
  DEFAULT_AGENCY,
  DEFAULT_SALES_CHANNEL,
  getHeadersForAgencyAndSalesChannel,
  KORMO_SALES_CHANNEL,
} from './agencyAndChannel';
import { path, post, put } from './client';
import {
  anything,
  blankOr,
  byName,
  day,
  flag,
  key,
  list,
  maybe,
  member,
  namedRef,
  number,
  partOfExtCodeRef,
  record,
  returnable,
  text,
  wholeList,
} from './client/schemas';
import { waysToPay } from './offer';

export interface IActiveProposalsRequest {
  /** The customer's TCKN. */
  nationalId: string;
  /** Asks for this one alone. */
  proposalNumber?: string;
}

/** By policy group. A group without proposals is left out. */
export type IProposalMap = Record<string, IProposal[]>;

/** A claim that got lost would leave the creditor without his insurance. */
const creditor = blankOr(returnable<ICreditor>({ extCode: maybe(text, '') }));

const proposal = record<IProposal>({
  proposalNumber: key,
  revisionNumber: key,
  proposalGroup: maybe(text, ''),
  activeProposal: maybe(flag, true),
  proposalValid: maybe(flag, false),
  validUntil: maybe(day, ''),
  policyName: maybe(text, ''),
  policyNumber: maybe(key, ''),
  policyType: maybe(partOfExtCodeRef, { extCode: '', value: '' }),
  policyHeader: blankOr(returnable<IProposalHeader>({ agencyCode: maybe(text, null) }), noHeader()),
  leadingIntermediaryName: maybe(text, ''),
  coverList: maybe(
    list(
      record<IProposalCover>({
        coverExtCode: namedRef,
        coverInsuranceAmountSystem: maybe(number, 0),
      }),
    ),
    [],
  ),
  grossPremium: number,
  paymentCacheId: maybe(key, ''),
  availableInstallments: waysToPay,
  percentageOfSurcharge: maybe(number, 0),
  affinityDiscountRate: maybe(number, 0),
  hasStatusAttrId: blankOr(flag, false),
  familyAffinityTypeVORef: maybe(anything),
  refType: maybe(wholeList(partOfExtCodeRef), []),
  make: maybe(text, ''),
  licencePlateInfo: maybe(
    record({ plateCityCode: maybe(text, ''), plateNumber: maybe(text, '') }),
    { plateCityCode: '', plateNumber: '' },
  ),
  address: maybe(text, ''),
  uavt: maybe(text),
  vdkAssetFire: blankOr(
    returnable<IProposalDwelling>({
      buildingConstructionYear: maybe(key),
      grossBuildingArea: maybe(number),
    }),
  ),
  bankInfo: creditor,
  bankBranchInfo: creditor,
  loanAgreementNumber: maybe(key),
  financeInfo: creditor,
  proposalType: maybe(text),
  endorsementTypeVORef: maybe(partOfExtCodeRef),
});

export const getActiveProposals = (request: IActiveProposalsRequest) =>
  post(
    path`/proposal/activeProposals`,
    request,
    member('proposalMap', byName<IProposal[]>(list(proposal))),
    { isQuiet: true },
  );

/** The proposal that was asked for by its number; nothing when it is another customer's or closed. */
export const proposalFound = (proposals: IProposalMap): IProposal | undefined =>
  Object.values(proposals).flat()[0];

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
    // Who is not told of a proposal can still make another one.
    record({ hasAlreadyProposal: maybe(flag, false), lastProposalNumber: maybe(text) }),
  );

/** What the customer declares before he buys a health insurance. */
export interface IHealthDeclaration {
  familyAffinityTypeVORef?: unknown;
  healthDeclaration: boolean;
  height: string;
  weight: string;
  networkCode: string;
  packageTypeVORef: string;
}

/** A proposal to be priced anew. The records that it holds go back as they came. */
export interface IRepricingRequest {
  proposalNumber: InsurerKey;
  revisionNumber: string;
  paymentCacheId: InsurerKey;
  numOfInstallment: string;
  policyHeader: object;
  vdkAssetFire?: object;
  healthInfo?: Partial<IHealthDeclaration>;
  externalContactNumber?: string;
  /** A bank or finance company has a claim on the home. */
  mortgageFlag?: true;
  bankInfo?: object;
  bankBranchInfo?: object;
  loanAgreementNumber?: InsurerKey;
  financeInfo?: object;
}

/** What each pricing of a proposal tells. */
export interface IPricing {
  proposalNumber: InsurerKey;
  revisionNumber: InsurerKey;
  paymentCacheId: InsurerKey;
  grossPremiumTL: number;
  availableInstallments: IInstallmentOption[];
}

const priced = {
  proposalNumber: key,
  revisionNumber: key,
  paymentCacheId: key,
  grossPremiumTL: number,
  availableInstallments: waysToPay,
};

export const pricing = record<IPricing>(priced);

export interface IRepricing extends IPricing {
  grossPremium: number;
  /** The home needs an earthquake insurance first. */
  daskPolicyStatus: boolean;
}

const daskPolicyStatus = blankOr(flag, false);

/** Prices a proposal for the agency and the channel that it is bought through. */
export const updateProposal = (
  request: IRepricingRequest,
  agencyCode = DEFAULT_AGENCY,
  salesChannel = DEFAULT_SALES_CHANNEL,
) =>
  put(
    path`/proposal/updateProposal`,
    { ...request, policyHeader: soldThrough(salesChannel, request.policyHeader) },
    record<IRepricing>({ ...priced, grossPremium: number, daskPolicyStatus }),
    getHeadersForAgencyAndSalesChannel(agencyCode, salesChannel),
  );

/** The back-end looks up the rest of the reference by its code. */
const soldThrough = (channel: string, header: object) => ({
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
  policyNumber: InsurerKey;
  buildingConstructionYear: InsurerKey;
}

export interface IHousingRepricing extends Omit<IRepricing, 'grossPremium'> {
  affinityName?: string;
  affinityDiscount?: number;
  discountRate?: number;
  covers: IHousingCover[];
}

export const housingCovers = maybe(
  list(
    record<IHousingCover>({
      extCode: maybe(text, ''),
      value: maybe(text, ''),
      mainDescriptionExtCode: maybe(text),
    }),
  ),
  [],
);

const repricedHome = {
  ...priced,
  daskPolicyStatus,
  affinityName: maybe(text),
  affinityDiscount: maybe(number),
  discountRate: maybe(number),
  covers: housingCovers,
};

export const housingRepricing = record<IHousingRepricing>(repricedHome);

export type IModularRepricing = IHousingRepricing & IRepricing;

/** Prices the renewal of a modular housing insurance that a branch of the partner bank sold. */
export const updateProposalModularBsmv = (request: IModularRepricingRequest) =>
  put(
    path`/proposal/updateProposalModularBsmv`,
    request,
    record<IModularRepricing>({ ...repricedHome, grossPremium: number }),
  );
