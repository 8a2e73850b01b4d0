import { handOver, type ProposalPayment, soldBy } from '../../Purchase/handOver';
import { branchCode } from '../../services/agencyAndChannel';
import { type ICascoProposal, useTempCascoStore } from '../../stores';
import type { Area } from '../../stores/areas';

/** What the payment is opened with. A campaign counts for the agency that has made the proposal. */
export function cascoPayment(area: Area, title: string, proposal: ICascoProposal): ProposalPayment {
  const payment = handOver(area, title, proposal);
  const seller = soldBy(branchCode() ?? useTempCascoStore.in(area).selectedAgencyNumber);
  return { ...payment, pricing: { ...payment.pricing, seller } };
}
