import { handOver, type ProposalPayment, soldBy } from '../../Purchase/handOver';
import { branchCode } from '../../services/agencyAndChannel';
import { type ICascoProposal, useTempCascoStore } from '../../stores';

/** What the payment is opened with. A campaign counts for the agency that has made the proposal. */
export function cascoPayment(title: string, proposal: ICascoProposal): ProposalPayment {
  const payment = handOver(title, proposal);
  const seller = soldBy(branchCode() ?? useTempCascoStore.inFront().selectedAgencyNumber);
  return { ...payment, pricing: { ...payment.pricing, seller } };
}
