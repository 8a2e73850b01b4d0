import type { IPaymentRequestData, IPaymentRouteParams } from '../../navigation/routes/payment';
import { type ICascoProposal, useContact, usePayment } from '../../stores';

/** Hands the chosen proposal to the payment screen, but for the codes that say what kind it is. */
export function handOver(
  { proposalNumber, revisionNumber, ...proposal }: ICascoProposal,
  title = 'Kasko Sigortası',
): IPaymentRouteParams & { requestData: IPaymentRequestData } {
  const { tckn, externalContactNumber } = useContact.getState();
  usePayment.getState().setPayment({
    title,
    price: String(proposal.grossPremiumTl),
    number: proposalNumber,
    type: 'buy',
  });
  return {
    requestData: {
      tckn,
      externalContactNumber,
      paymentCacheId: proposal.paymentCacheId,
      proposalNumber,
      revisionNumber,
    },
    availableInstallments: proposal.availableInstallments,
    proposalNumber,
    revisionNumber,
  };
}
