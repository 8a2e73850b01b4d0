import { agencyOfAgent, EXCLUDED_AGENCY_CODES } from '../../services/agency';
import { DEFAULT_AGENCY } from '../../services/agencyAndChannel';
import type { IExtCodeRef, IPolicyGroupMap } from '../../stores';

/** The app itself sells, too. */
export const ownAgency: IExtCodeRef = { value: 'POLIKSA', extCode: DEFAULT_AGENCY };

export const NO_AGENCY = 'Seçilen kriterlere ait acente bulunamamıştır.';

/** Whom the customer can buy from: the agency that he belongs to, or all that have sold to him. */
export function customerAgencies(own: IExtCodeRef, policies: IPolicyGroupMap): IExtCodeRef[] {
  if (own.extCode) return [own];
  const agencies = [ownAgency];
  for (const { agentName, agentNumber } of Object.values(policies).flat()) {
    const extCode = agencyOfAgent(agentNumber);
    const isKnown = agencies.some((agency) => agency.extCode === extCode);
    if (!agentName || isKnown || EXCLUDED_AGENCY_CODES.includes(extCode)) continue;
    agencies.push({ value: agentName.trim(), extCode });
  }
  return agencies;
}
