import type { IHousingQuote } from '../stores';
import { channelOfPurchase } from './proposal';

/** A code of the insurer. The back-end looks up the rest. */
const ref = (extCode: string, id = 0) => ({ extCode, id, value: '' });

/** Has the proposal for a home priced anew, as the customer describes the home. */
export const getUpdateProposalRequestOnPayment = (
  home: IHousingQuote,
  proposalNumber: string,
  revisionNumber: string,
  numOfInstallment: string,
  paymentCacheId: string,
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
    agencyCode: home.agencyCode,
    currency: 'TRY',
    campaignInfo: { campaignSale: ref(''), campaignCode: '' },
    policyStartDate: home.policyStartDate,
    policyTypeVORef: ref('732', 2000164),
    productTypeVORef: ref(home.productTypeExtCode || '2000034'),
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
