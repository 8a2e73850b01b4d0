import { heard } from '../navigation/heard';
import { productOfType } from '../products';
import { DEFAULT_AGENCY } from '../services/agencyAndChannel';
import {
  getAgentRules,
  type IAgentRules,
  type IAgentRulesRequest,
  trimAgentNumber,
} from '../services/policy';
import { buyer, type IPolicy, useInsurance, useSelectedPolicy } from '../stores';
import type { Area } from '../stores/areas';
import { asRegistered } from './Vehicle/plate';

/** The customer does not choose. Each product says which agency sells it then. */
export const noChoice: IAgentRules = {
  showAgentScreen: false,
  agentSelectionOptions: [],
  existingAgents: {},
};

/** Whether the customer chooses who sells him what he buys, and by which rules. */
export const askForAgentRules = (
  area: Area,
  proposal: Pick<IAgentRulesRequest, 'proposalType' | 'policyAgentCode'>,
) =>
  heard(() =>
    getAgentRules({
      policyTypeExtCode: String(useInsurance.in(area).product.extCode),
      tckn: buyer(area).tckn,
      ...proposal,
    }).catch(() => noChoice),
  );

/**
 * Whether the customer chooses who insures the vehicle with this plate, and by which rules. `lastSeller`
 * is the agency of its policy that is renewed, empty where it is none of ours.
 */
export const askForAgencyChoice = (area: Area, plate: string, lastSeller?: string) =>
  askForAgentRules(
    area,
    lastSeller === undefined
      ? { proposalType: 'NEW' }
      : { proposalType: 'RENEWAL', policyAgentCode: agencyToRenewWith(area, plate, lastSeller) },
  );

/** The policy that the customer has opened knows its agency best, unless it is that of something else. */
export function agencyToRenewWith(area: Area, plate: string, lastSeller: string) {
  const { selectedPolicy } = useSelectedPolicy.in(area);
  const opened = isRenewed(area, selectedPolicy, plate) ? selectedPolicy.agentNumber : '';
  return trimAgentNumber(opened || lastSeller || DEFAULT_AGENCY);
}

const isRenewed = (area: Area, { policyType, assets }: IPolicy, plate: string) =>
  productOfType(policyType.extCode) === productOfType(useInsurance.in(area).product.extCode) &&
  asRegistered(`${assets.licencePlateCityCode}${assets.licencePlate}`) === plate;
