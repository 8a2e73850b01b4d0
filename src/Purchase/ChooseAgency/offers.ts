import { products } from '../../products';
import { DIGITAL_AGENCY } from '../../services/agency';
import type { IAgentRules } from '../../services/policy';
import type { IAgency, IKormoBranch } from '../../stores';

/** One way in which a policy can be served. */
export interface IAgencyOption {
  /** Its place in the full list, which it keeps when others are not offered. */
  slot: number;
  label: string;
  /** What the analytics call it. */
  channel: string;
  /** Whom it comes to as soon as it is chosen. */
  agency?: IAgency;
  /** The agencies to choose one from. */
  agencies?: IAgency[];
  /** Any agency can be looked for. */
  isSearch?: boolean;
  /** Stands below the options while this one is chosen. */
  note?: string;
}

/** What a customer can choose from, and what is chosen at first. */
export interface IAgencyOffer {
  options: IAgencyOption[];
  firstSlot: number;
  /** The agencies that he has already. */
  currentAgencies: IAgency[];
}

const digital: IAgencyOption = {
  slot: 0,
  label: DIGITAL_AGENCY.agencyName,
  channel: 'İnternet Şubesi',
  agency: DIGITAL_AGENCY,
};
const current = (agencies: IAgency[], agency?: IAgency): IAgencyOption => ({
  slot: 1,
  label: 'Mevcut Acente',
  channel: 'Mevcut Acente',
  agencies,
  agency,
});
const search: IAgencyOption = {
  slot: 2,
  label: 'Acente Seç',
  channel: 'Acente Seç',
  isSearch: true,
};

const DIGITAL_NOTE = 'Poliçeniz dijital satış kanalı üzerinden düzenlenmektedir.';

type OptionName = IAgentRules['agentSelectionOptions'][number];

/** What the insurer lets the customer choose for this purchase. */
export function offerByRules({
  agentSelectionOptions,
  agentCode,
  existingAgents,
}: IAgentRules): IAgencyOffer {
  const currentAgencies = Object.entries(existingAgents)
    .map(([agencyNumber, agencyName]): IAgency => ({ agencyName, agencyNumber }))
    .sort((one, other) => Number(one.agencyNumber) - Number(other.agencyNumber));
  const onlyAgency = currentAgencies.length === 1 ? currentAgencies[0] : undefined;
  const ifOffered = (name: OptionName, option: IAgencyOption) =>
    agentSelectionOptions.includes(name) ? [option] : [];
  return {
    options: [
      ...ifOffered('internet', { ...digital, note: DIGITAL_NOTE }),
      ...ifOffered('current-agent', current(currentAgencies, onlyAgency)),
      ...ifOffered('select-agent', search),
    ],
    firstSlot: agentCode === 'internet' ? 0 : 1,
    currentAgencies,
  };
}

/** What the customer can choose where the insurer has not been asked for rules. */
export const offerByProduct = (
  productCode: number,
  currentAgencies: IAgency[],
  hasUserAgencies: boolean,
): IAgencyOffer => ({
  options: [
    digital,
    ...(hasUserAgencies ? [current(currentAgencies, currentAgencies[0])] : []),
    ...(productCode === products.traffic.extCode ? [] : [search]),
  ],
  firstSlot: 0,
  currentAgencies,
});

/** Who came through a branch of the partner bank is served by it. */
export const offerOfBranch = ({ branchName, branchCode }: IKormoBranch): IAgencyOffer => ({
  options: [
    {
      slot: 0,
      label: branchName,
      channel: 'Kormo - App to App',
      agency: { agencyName: branchName, agencyNumber: branchCode },
    },
  ],
  firstSlot: 0,
  currentAgencies: [],
});
