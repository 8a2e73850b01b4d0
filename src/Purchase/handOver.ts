import type { IPaymentRequestData, IPaymentRouteParams } from '../navigation/routes/payment';
import { type IInstallmentOption, useContact, usePayment } from '../stores';

interface PricedProposal {
  proposalNumber: string;
  revisionNumber: string;
  grossPremiumTl: number | string;
  paymentCacheId: string;
  availableInstallments: IInstallmentOption[];
}

/** What the payment screen is opened with for a proposal. Products add the codes that tell their kind. */
export function handOver(
  title: string,
  { proposalNumber, revisionNumber, ...proposal }: PricedProposal,
  sellingAgency?: string,
): IPaymentRouteParams & { requestData: IPaymentRequestData } {
  const { tckn, externalContactNumber } = useContact.getState();
  const price = String(proposal.grossPremiumTl);
  usePayment.getState().setPayment({ title, price, number: proposalNumber, type: 'buy' });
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
    sellingAgency,
    price,
  };
}
