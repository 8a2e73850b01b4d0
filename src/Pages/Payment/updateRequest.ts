import { isRecord } from '../../services/client/backend.types';
import { getUpdateProposalRequest, type IPaymentUpdateRequest } from '../../services/payment';
import { type ProposalBill, twoDigits } from './bill';
import type { ISelectedCampaign } from './PaymentCampaignCode';
import type { Price } from './price';

/**
 * Asks what the proposal costs with the instalments, the campaign and the points of a price. It is the
 * same request for a discount and right before the order, so that both get the same answer.
 */
export function updateRequest(
  { customer, pricing }: ProposalBill,
  { paymentCacheId = '', revisionNumber, option, points, campaign }: Price,
): IPaymentUpdateRequest {
  const header = pricing.details?.policyHeader ?? pricing.seller;
  return {
    ...pricing.details,
    ...getUpdateProposalRequest(
      customer.externalContactNumber,
      paymentCacheId,
      pricing.proposalNumber,
      twoDigits(revisionNumber),
      option.detailValue,
      points,
    ),
    // The back-end keeps the header of a proposal, unless there is something to change in it.
    ...(campaign && { policyHeader: withCampaign(header, campaign) }),
  };
}

function withCampaign(header: object, { asItCame, campaignCode }: ISelectedCampaign) {
  const before = 'campaignInfo' in header && isRecord(header.campaignInfo) && header.campaignInfo;
  return { ...header, campaignInfo: { ...before, ...asItCame, campaignCode } };
}
