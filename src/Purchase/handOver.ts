import type { IPaymentRouteParams, ProposalPricing } from '../navigation/routes/payment';
import { informationFormOf, productSoldAs } from '../products';
import { sellingAgency } from '../services/agencyAndChannel';
import {
  buyer,
  type ChosenProduct,
  type IInstallmentOption,
  type InsurerKey,
  useAgency,
  useInsurance,
  usePayment,
  useSalesChannel,
} from '../stores';
import type { Area } from '../stores/areas';

interface PricedProposal {
  proposalNumber: InsurerKey;
  revisionNumber?: InsurerKey;
  grossPremiumTl: number | string;
  paymentCacheId: InsurerKey;
  availableInstallments?: IInstallmentOption[];
}

/** The payment of a proposal. */
export type ProposalPayment = IPaymentRouteParams & { pricing: ProposalPricing };

/** What the payment is opened with for a proposal. Products add what only they have. */
export function handOver(
  area: Area,
  title: string,
  { proposalNumber, paymentCacheId, ...proposal }: PricedProposal,
  product: Pick<ChosenProduct, 'extCode' | 'code'> = useInsurance.in(area).product,
): ProposalPayment {
  const { tckn, externalContactNumber } = buyer(area);
  const { paymentCardPackageTitle, ...last } = usePayment.in(area);
  // Who comes back from the payment may have had it priced there under a revision of its own.
  const isPricedSince =
    paymentCacheId !== '' && String(paymentCacheId) === String(last.paymentCacheId);
  const revisionNumber = isPricedSince ? last.revisionNumber : proposal.revisionNumber;
  const agencyCode = sellingAgency(useAgency.in(area).selectedAgency.agencyNumber);
  return {
    summary: {
      title,
      price: String(proposal.grossPremiumTl),
      number: String(proposalNumber),
      type: 'buy',
    },
    packageLine: productSoldAs(product.extCode)?.priceLine ?? paymentCardPackageTitle,
    productCode: product.extCode,
    informationForm: informationFormOf(product),
    requestData: { tckn, externalContactNumber, paymentCacheId, proposalNumber, revisionNumber },
    availableInstallments: proposal.availableInstallments ?? [],
    pricing: {
      by: 'proposal',
      proposalNumber,
      revisionNumber: revisionNumber ?? '',
      seller: soldBy(agencyCode),
    },
    agencyCode,
  };
}

/** How a proposal names who sells it. The back-end looks up the rest of the channel by its code. */
export const soldBy = (
  agencyCode: string,
  channel = useSalesChannel.getState().activeChannel,
): object => ({
  agencyCode,
  salesChannelVORef: { extCode: channel, id: 0, value: '' },
});
