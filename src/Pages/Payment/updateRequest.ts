import { products } from '../../products';
import { branchCode, KORMO_SALES_CHANNEL } from '../../services/agencyAndChannel';
import { getUpdateProposalRequestOnPayment } from '../../services/house';
import { getUpdateProposalRequest, type IPaymentUpdateRequest } from '../../services/payment';
import type { IProposal } from '../../stores';
import { type Bill, twoDigits } from './bill';
import type { Price } from './price';

/**
 * Asks what the proposal costs with the instalments, the campaign and the points of a price. It is the
 * same request for a discount and right before the order, so that both get the same answer.
 */
export function updateRequest(bill: Bill, price: Price): IPaymentUpdateRequest {
  const { customer, proposalNumber, home, offer } = bill;
  const { paymentCacheId = '', option, points } = price;
  const { detailValue } = option;
  const revision = twoDigits(price.revisionNumber);
  const newHome =
    home &&
    getUpdateProposalRequestOnPayment(home, proposalNumber, revision, detailValue, paymentCacheId);
  const policyHeader = headerOf(bill, price, newHome?.policyHeader);
  return {
    ...newHome,
    ...getUpdateProposalRequest(
      customer.externalContactNumber,
      paymentCacheId,
      proposalNumber,
      revision,
      detailValue,
      points,
    ),
    ...(offer && creditorOf(offer)),
    ...(offer?.vdkAssetFire && { vdkAssetFire: offer.vdkAssetFire }),
    ...(policyHeader && { policyHeader }),
  };
}

const ref = (extCode: string) => ({ extCode, id: 0, value: '' });

interface Header {
  agencyCode: string | null;
  salesChannelVORef: object;
  campaignInfo?: object;
}

/** The back-end keeps the header of a proposal, unless there is something to change in it. */
function headerOf({ productCode, offer, seller }: Bill, { campaign }: Price, newHome?: Header) {
  const branch = branchCode();
  const ownHeader: Header | undefined =
    newHome ?? (productCode === products.housing.extCode ? offer?.policyHeader : undefined);
  const header =
    productCode === products.pet.extCode && branch
      ? { ...ownHeader, agencyCode: branch, salesChannelVORef: ref(KORMO_SALES_CHANNEL) }
      : ownHeader;
  if (!campaign) return header;

  const { agencyCode, channel } = seller;
  return {
    ...(header ?? { agencyCode, salesChannelVORef: ref(channel) }),
    campaignInfo: { ...header?.campaignInfo, ...campaign },
  };
}

/** A bank or finance company that has a claim on what is insured. */
export function creditorOf({
  bankInfo,
  bankBranchInfo,
  loanAgreementNumber,
  financeInfo,
}: IProposal) {
  const mortgageFlag = true as const;
  if (bankInfo) return { mortgageFlag, bankInfo, bankBranchInfo, loanAgreementNumber };
  return financeInfo && { mortgageFlag, financeInfo };
}
