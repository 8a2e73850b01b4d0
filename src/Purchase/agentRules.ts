import { LoadingController } from '../controllers/overlayControllers';
import { DEFAULT_AGENCY } from '../services/agencyAndChannel';
import {
  getAgentRules,
  type IAgentRules,
  type IAgentRulesRequest,
  trimAgentNumber,
} from '../services/policy';
import { useContact, useInsurance, usePolicies } from '../stores';

const loading = new LoadingController();

/**
 * Asks whether the customer chooses who sells him what he buys, and by which rules. Without an answer
 * there is no choice, and each product says which agency counts.
 */
export async function askForAgentRules(
  proposal: Pick<IAgentRulesRequest, 'proposalType' | 'policyAgentCode'>,
): Promise<IAgentRules | undefined> {
  const rules = await loading
    .during(() =>
      getAgentRules({
        policyTypeExtCode: String(useInsurance.getState().product.extCode),
        tckn: useContact.getState().tckn,
        ...proposal,
      }),
    )
    // The customer has been told why.
    .catch(() => undefined);
  return rules?.showAgentScreen ? rules : undefined;
}

/** `lastSeller` is the agency of the policy that is renewed, empty where it is none of ours. */
export const askForAgencyChoice = (lastSeller?: string) =>
  askForAgentRules(
    lastSeller === undefined
      ? { proposalType: 'NEW' }
      : { proposalType: 'RENEWAL', policyAgentCode: agencyToRenewWith(lastSeller) },
  );

/** The policy that the customer has opened knows its agency best. */
export const agencyToRenewWith = (lastSeller: string) =>
  trimAgentNumber(
    usePolicies.getState().selectedPolicy.agentNumber || lastSeller || DEFAULT_AGENCY,
  );
