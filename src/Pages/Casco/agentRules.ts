import { LoadingController } from '../../controllers/overlayControllers';
import { DEFAULT_AGENCY } from '../../services/agencyAndChannel';
import { getAgentRules, trimAgentNumber } from '../../services/policy';
import { type IPolicyAssetDetails, useContact, useInsurance, usePolicies } from '../../stores';

/** Among the insurers, ours. */
const OWN_COMPANY = '007';

const loading = new LoadingController();

/** Whether the customer chooses who sells the casco. Nothing when the rules cannot be had. */
export const agentRulesFor = (vehicle: IPolicyAssetDetails, isRenewal: boolean) =>
  loading
    .during(() =>
      getAgentRules({
        policyTypeExtCode: String(useInsurance.getState().product.extCode),
        tckn: useContact.getState().tckn,
        ...(isRenewal
          ? { proposalType: 'RENEWAL', policyAgentCode: agencyToRenewWith(vehicle) }
          : { proposalType: 'NEW' }),
      }),
    )
    // The customer has been told why.
    .catch(() => undefined);

/** Who sold the policy that is to be renewed. Other insurers' agencies sell none of ours. */
export function agencyToRenewWith({ referencePolicy }: IPolicyAssetDetails) {
  const { agentNumber } = usePolicies.getState().selectedPolicy;
  const lastSeller =
    referencePolicy?.insuranceCompanyCode === OWN_COMPANY ? referencePolicy.agencyCode : '';
  return trimAgentNumber(agentNumber || lastSeller || DEFAULT_AGENCY);
}
