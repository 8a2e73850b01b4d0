import {
  type IExtCodeRef,
  type IHousingCover,
  type IInstallmentOption,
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
  blankOr,
  byName,
  day,
  flag,
  into,
  list,
  maybe,
  namedRef,
  number,
  partOfExtCodeRef,
  record,
  text,
  wholeList,
  wholeRecord,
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

const header = wholeRecord<IProposalHeader>({
  agencyCode: maybe(text, null),
  salesChannelVORef: blankOr(wholeRecord({}), {}),
  policyStartDate: maybe(day),
  campaignInfo: blankOr(
    wholeRecord({
      campaignCode: maybe(text, ''),
      campaignSale: maybe(partOfExtCodeRef, { extCode: '', value: '' }),
    }),
  ),
});

const proposal = record<IProposal>({
  proposalNumber: text,
  revisionNumber: text,
  proposalGroup: maybe(text, ''),
  activeProposal: blankOr(flag, false),
  proposalValid: blankOr(flag, false),
  validUntil: maybe(day, ''),
  policyName: maybe(text, ''),
  policyNumber: maybe(text, ''),
  policyType: maybe(partOfExtCodeRef, { extCode: '', value: '' }),
  policyHeader: blankOr(header, noHeader()),
  leadingIntermediaryName: maybe(text, ''),
  coverList: list(
    record<IProposalCover>({
      coverExtCode: namedRef,
      coverInsuranceAmountSystem: maybe(number, 0),
    }),
  ),
  grossPremium: number,
  paymentCacheId: maybe(text, ''),
  availableInstallments: waysToPay,
  percentageOfSurcharge: maybe(number, 0),
  affinityDiscountRate: maybe(number, 0),
  hasStatusAttrId: blankOr(flag, false),
  familyAffinityTypeVORef: maybe(partOfExtCodeRef),
  refType: wholeList(partOfExtCodeRef),
  make: maybe(text, ''),
  licencePlateInfo: blankOr(
    record({ plateCityCode: maybe(text, ''), plateNumber: maybe(text, '') }),
    { plateCityCode: '', plateNumber: '' },
  ),
  address: maybe(text, ''),
  uavt: maybe(text),
  vdkAssetFire: blankOr(
    wholeRecord<IProposalDwelling>({
      buildingConstructionYear: maybe(text),
      grossBuildingArea: blankOr(number),
      goodSumInsured: blankOr(number),
      buildingSumInsured: blankOr(number),
      policyInsured: maybe(text),
      houseUsaged: blankOr(flag),
    }),
  ),
  bankInfo: maybe(partOfExtCodeRef),
  bankBranchInfo: maybe(partOfExtCodeRef),
  loanAgreementNumber: maybe(text),
  financeInfo: maybe(partOfExtCodeRef),
  proposalType: maybe(text),
  endorsementTypeVORef: maybe(partOfExtCodeRef),
});

export const getActiveProposals = (request: IActiveProposalsRequest) =>
  post(
    path`/proposal/activeProposals`,
    request,
    into(
      record({ proposalMap: byName<IProposal[]>(list(proposal)) }),
      ({ proposalMap }): IProposalMap => proposalMap,
    ),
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
    record({ hasAlreadyProposal: flag, lastProposalNumber: maybe(text) }),
  );

/** What the customer declares before he buys a health insurance. */
export interface IHealthDeclaration {
  familyAffinityTypeVORef?: IExtCodeRef;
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

/** What each pricing of a proposal tells. */
export interface IPricing {
  proposalNumber: string;
  revisionNumber: string;
  paymentCacheId: string;
  grossPremiumTL: number;
  availableInstallments: IInstallmentOption[];
}

const priced = {
  proposalNumber: text,
  revisionNumber: text,
  paymentCacheId: text,
  grossPremiumTL: number,
  availableInstallments: waysToPay,
};

export const pricing = record<IPricing>(priced);

export interface IRepricing extends IPricing {
  grossPremium: number;
  /** The home needs an earthquake insurance first. */
  daskPolicyStatus: boolean;
}

const repriced = { ...priced, grossPremium: number, daskPolicyStatus: blankOr(flag, false) };

/** Prices a proposal for the agency and the channel that it is bought through. */
export const updateProposal = (
  request: IRepricingRequest,
  agencyCode = DEFAULT_AGENCY,
  salesChannel = DEFAULT_SALES_CHANNEL,
) =>
  put(
    path`/proposal/updateProposal`,
    { ...request, policyHeader: soldThrough(salesChannel, request.policyHeader) },
    record<IRepricing>(repriced),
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
  affinityName?: string;
  affinityDiscount?: number;
  discountRate?: number;
  covers: IHousingCover[];
}

export const housingCovers = list(
  record<IHousingCover>({ extCode: text, value: text, mainDescriptionExtCode: maybe(text) }),
);

export const modularRepricing = record<IModularRepricing>({
  ...repriced,
  affinityName: maybe(text),
  affinityDiscount: maybe(number, undefined),
  discountRate: maybe(number, undefined),
  covers: housingCovers,
});

/** Prices the renewal of a modular housing insurance that a branch of the partner bank sold. */
export const updateProposalModularBsmv = (request: IModularRepricingRequest) =>
  put(path`/proposal/updateProposalModularBsmv`, request, modularRepricing);
