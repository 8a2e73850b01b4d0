/*
 * Prices a home, makes a proposal of it and keeps that proposal up to date.
 * `createCalculatePremiumReq` turns the customer's quote into the request that pricing and
 * creation send as it is, and that an update reshapes with `getUpdateProposalRequestOnPayment`.
 * Whether a proposal is created or updated depends on its number alone. The update's answer is
 * converted, so that callers get an `IProposalResidence` either way. Agency and sales channel are
 * read from shared state while a request is built, so a request keeps those of that moment.
 */
import { yearFromToday } from '../dayjs';
import type { IHousingQuote, InsurerKey, IProposalResidence } from '../stores';
import type { Area } from '../stores/areas';
import {
  branchCode,
  DEFAULT_SALES_CHANNEL,
  headersOfChosenAgency,
  KORMO_SALES_CHANNEL,
  sellingAgency,
} from './agencyAndChannel';
import { get, path, post, put } from './client';
import { blankOr, data, day, flag, key, maybe, number, record, text } from './client/schemas';
import { offered } from './offer';
import {
  channelOfPurchase,
  housingCovers,
  housingRepricing,
  type IHousingRepricing,
} from './proposal';

/** What a home of a certain size may be insured for. */
export type IEstimatedGrossPrice = Pick<
  IHousingQuote,
  | 'buildingSumInsured'
  | 'minBuildingSumInsured'
  | 'maxBuildingSumInsured'
  | 'goodSumInsured'
  | 'minGoodSumInsured'
  | 'maxGoodSumInsured'
>;

/**
 * The area is part of the address itself. None of the six sums has a fallback: an answer that
 * lacks a limit fails, rather than offering a sum without its bounds.
 */
export const getEstimatedGrossPrice = (grossArea: string) =>
  get(
    path`/house/get-estimated-gross-price/${grossArea}`,
    data(
      record<IEstimatedGrossPrice>({
        buildingSumInsured: number,
        minBuildingSumInsured: number,
        maxBuildingSumInsured: number,
        goodSumInsured: number,
        minGoodSumInsured: number,
        maxGoodSumInsured: number,
      }),
    ),
  );

/**
 * Serves the calculation and the new proposal alike, whose answers both come wrapped in `data`.
 * The fields after the spread win over those of the same name in `offered`. `daskRequired` ends up
 * as a plain boolean, whereas a missing discount stays undefined and can be told from one of 0.
 */
const offer = data(
  record<IProposalResidence>({
    ...offered,
    covers: housingCovers,
    daskRequired: blankOr(flag, false),
    affinityValue: maybe(text),
    affinityDiscountRate: maybe(number),
    renewalDiscount: maybe(number),
  }),
);

/** Prices a home without making a proposal. */
export const residanceCalculatePremium = (area: Area, request: IHousingPremiumRequest) =>
  post(path`/house/calculate-prim-residance`, request, offer, {
    isQuiet: true,
    ...headersOfChosenAgency(area),
  });

/**
 * Makes a new proposal with each call, even if the request already holds a `proposalNumber`.
 * Whoever may have one goes through `residanceCreateOrUpdateProposal`, which looks at the number
 * first.
 */
export const residanceCreateProposal = (area: Area, request: IHousingPremiumRequest) =>
  post(path`/house/create-proposal`, request, offer, headersOfChosenAgency(area));

/**
 * Has the type of the quote's `policyInfo`, so that it can be passed on unchanged. Requests for a
 * price leave that field empty.
 */
export type IResidenceGetPolicyRequest = IHousingQuote['policyInfo'];

/** The home as the policy to renew describes it. What the insurer does not know may be missing. */
export type IHomeToRenew = Partial<
  Omit<
    IHousingQuote,
    | 'policyInfo'
    | 'renewal'
    | 'salesChannel'
    | 'policyTypeExtCode'
    | 'buildingConstructionYear'
    | 'marketingAuth'
  >
>;

/**
 * No field is required, so a policy that is known only in part still yields what it has. There are
 * no defaults either: a missing sum stays undefined instead of turning into 0, and the caller
 * decides what such a gap means. The spelling of `revisonNumber` has to match the answer and the
 * quote.
 */
const homeToRenew = record<IHomeToRenew>({
  bankInfo: maybe(text),
  bankBranchInfo: maybe(text),
  financeInfo: maybe(text),
  loanAgreementNumber: maybe(text),
  uavtCode: maybe(text),
  address: maybe(text),
  agencyCode: maybe(text),
  policyStartDate: maybe(day),
  policyEndDate: maybe(day),
  goodSumInsured: blankOr(number),
  minGoodSumInsured: blankOr(number),
  maxGoodSumInsured: blankOr(number),
  buildingSumInsured: blankOr(number),
  minBuildingSumInsured: blankOr(number),
  maxBuildingSumInsured: blankOr(number),
  policyInsured: maybe(text),
  houseUsaged: blankOr(flag),
  mortgageFlag: blankOr(flag),
  externalContactNumber: maybe(text),
  bondedExternalContactNumber: maybe(text),
  productTypeExtCode: maybe(text),
  productTypeVoRef: maybe(text),
  storeyArea: maybe(number),
  constructionDate: maybe(text),
  constructionFloor: maybe(text),
  supCoverFamilyPackage: maybe(text),
  supCoverMachinePackage: maybe(text),
  thereAreHomeAccidentsAndOthers: blankOr(flag),
  thereAreLiftAndOthers: blankOr(flag),
  campaignExtCode: maybe(text),
  campaignCodeNumber: maybe(text),
  proposalNumber: maybe(key),
  revisonNumber: maybe(key),
  daskRenewalInfo: maybe(text),
});

/**
 * This answer is not wrapped in `data`, unlike those with a price, so the schema reads it
 * directly.
 */
export const residanceGetPolicy = (area: Area, request: IResidenceGetPolicyRequest) =>
  post(path`/house/get-policy-info`, request, homeToRenew, headersOfChosenAgency(area));

/**
 * Derived from the function that builds it, so the two cannot drift apart.
 * `residanceCreateOrUpdateProposal` fills in one instalment and an empty `paymentCacheId`; a
 * caller with other values for these has to build the request himself.
 */
export type IHousingUpdateProposalRequest = ReturnType<typeof getUpdateProposalRequestOnPayment>;

/**
 * The answer has no `data` around it and names its fields in its own way, hence another schema and
 * the conversion. When the call fails, the conversion is skipped and the caller gets the failure
 * as it is.
 */
export const residanceUpdateProposal = (area: Area, request: IHousingUpdateProposalRequest) =>
  put(path`/proposal/updateProposal`, request, housingRepricing, headersOfChosenAgency(area)).then(
    convertToIProposalResidence,
  );

/** Of one home there is one proposal: it is made with the first price, and changed with each later one. */
export const residanceCreateOrUpdateProposal = (
  area: Area,
  request: IHousingPremiumRequest,
  proposalNumber: InsurerKey,
  revisionNumber: InsurerKey,
) =>
  proposalNumber
    ? residanceUpdateProposal(
        area,
        getUpdateProposalRequestOnPayment(request, proposalNumber, revisionNumber, '1', ''),
      )
    : residanceCreateProposal(area, request);

/** The offer, in the words of those answers that bring a new one. */
export const convertToIProposalResidence = (answer: IHousingRepricing): IProposalResidence => ({
  affinityDiscountRate: answer.affinityDiscount,
  affinityValue: answer.affinityName,
  availableInstallments: answer.availableInstallments,
  covers: answer.covers,
  grossPremiumTl: answer.grossPremiumTL,
  paymentCacheId: answer.paymentCacheId,
  proposalNumber: answer.proposalNumber,
  renewalDiscount: answer.discountRate,
  revisionNumber: answer.revisionNumber,
  daskRequired: answer.daskPolicyStatus,
});

/**
 * Differs from the stored quote in that its gaps are filled. An update relies on this: it copies
 * `policyStartDate` without a fallback, so a quote without dates should pass through
 * `createCalculatePremiumReq` first.
 */
export type IHousingPremiumRequest = ReturnType<typeof createCalculatePremiumReq>;

/**
 * Stands in where the quote names no product. Price and update share it, so that both are about
 * the same one.
 */
const PRODUCT_TYPE = '2000034';

/** Asks what it costs to insure the home. */
export function createCalculatePremiumReq({
  residanceCalculatePremium: home,
}: {
  /**
   * Wrapped under the name that the housing store uses, so that the store's state can be handed
   * over whole.
   */
  residanceCalculatePremium: IHousingQuote;
}) {
  // Worked out with each call, so that "today" is the day of the request and not that of the app's
  // start. Start and end are filled in separately: a quote that has only an end keeps it and gets
  // today as its start.
  const term = yearFromToday();
  // With `||`, empty texts of a fresh quote fall back, too, which `??` would let through. A branch
  // decides twice: it replaces the chosen agency and brings its own channel. With branch 611042
  // and chosen agency 110001, the request names 611042; without the branch it names 110001 and the
  // default channel. The two campaign fields come together or not at all, for spreading an empty
  // `campaignExtCode` adds no key.
  return {
    renewal: false,
    bankInfo: home.bankInfo,
    bankBranchInfo: home.bankBranchInfo,
    financeInfo: home.financeInfo,
    uavtCode: home.uavtCode,
    address: home.address,
    agencyCode: sellingAgency(home.agencyCode),
    policyStartDate: home.policyStartDate || term.policyStartDate,
    policyEndDate: home.policyEndDate || term.policyEndDate,
    salesChannel: branchCode() ? KORMO_SALES_CHANNEL : DEFAULT_SALES_CHANNEL,
    goodSumInsured: home.goodSumInsured,
    buildingSumInsured: home.buildingSumInsured,
    houseUsaged: home.houseUsaged,
    mortgageFlag: home.mortgageFlag,
    policyInsured: home.policyInsured,
    externalContactNumber: home.externalContactNumber,
    policyTypeExtCode: '732',
    productTypeExtCode: home.productTypeExtCode || PRODUCT_TYPE,
    storeyArea: home.storeyArea,
    supCoverFamilyPackage: home.supCoverFamilyPackage,
    supCoverMachinePackage: home.supCoverMachinePackage,
    thereAreHomeAccidentsAndOthers: home.thereAreHomeAccidentsAndOthers,
    thereAreLiftAndOthers: home.thereAreLiftAndOthers,
    proposalNumber: home.proposalNumber,
    revisonNumber: home.revisonNumber,
    productTypeVoRef: home.productTypeVoRef,
    bondedExternalContactNumber: home.bondedExternalContactNumber,
    policyInfo: {},
    buildingConstructionYear: home.buildingConstructionYear,
    loanAgreementNumber: home.loanAgreementNumber,
    ...(home.campaignExtCode && {
      campaignExtCode: home.campaignExtCode,
      campaignCodeNumber: home.campaignCodeNumber,
    }),
  };
}

/** A code of the insurer. The back-end looks up the rest. */
const ref = (extCode: string, id = 0) => ({ extCode, id, value: '' });

/** What the price of a home depends on, in a quote as in a request for its premium. */
type PricedHome = Pick<
  IHousingQuote,
  | 'buildingSumInsured'
  | 'goodSumInsured'
  | 'storeyArea'
  | 'policyInsured'
  | 'houseUsaged'
  | 'buildingConstructionYear'
  | 'externalContactNumber'
  | 'agencyCode'
  | 'policyStartDate'
  | 'productTypeExtCode'
  | 'thereAreHomeAccidentsAndOthers'
  | 'thereAreLiftAndOthers'
  | 'bankInfo'
  | 'bankBranchInfo'
  | 'financeInfo'
  | 'mortgageFlag'
  | 'loanAgreementNumber'
>;

/** Has the proposal for a home priced anew, as the customer describes the home. */
export const getUpdateProposalRequestOnPayment = (
  home: PricedHome,
  proposalNumber: InsurerKey,
  revisionNumber: InsurerKey,
  numOfInstallment: string,
  paymentCacheId: InsurerKey,
) => ({
  vdkAssetFire: {
    buildingSumInsured: home.buildingSumInsured,
    goodSumInsured: home.goodSumInsured,
    grossBuildingArea: home.storeyArea,
    policyInsured: home.policyInsured,
    policyPackageVORef: ref('2'),
    houseUsaged: home.houseUsaged,
    buildingConstructionYear: home.buildingConstructionYear,
  },
  externalContactNumber: home.externalContactNumber,
  numOfInstallment: numOfInstallment || '1',
  paymentCacheId,
  policyHeader: {
    agencyCode: sellingAgency(home.agencyCode),
    currency: 'TRY',
    campaignInfo: { campaignSale: ref(''), campaignCode: '' },
    policyStartDate: home.policyStartDate,
    policyTypeVORef: ref('732', 2000164),
    productTypeVORef: ref(home.productTypeExtCode || PRODUCT_TYPE),
    salesChannelVORef: ref(channelOfPurchase()),
  },
  proposalNumber,
  revisionNumber,
  thereAreHomeAccidentsAndOthers: home.thereAreHomeAccidentsAndOthers,
  thereAreLiftAndOthers: home.thereAreLiftAndOthers,
  bankInfo: home.bankInfo,
  bankBranchInfo: home.bankBranchInfo,
  financeInfo: home.financeInfo,
  mortgageFlag: home.mortgageFlag,
  loanAgreementNumber: home.loanAgreementNumber,
});
