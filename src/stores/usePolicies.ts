import { createStore } from './createStore';
import type { IExtCodeRef } from './extCodeRef';

export type PolicyGroup = 'HEALTH' | 'VEHICLE' | 'OTHER' | 'RESIDENCE' | 'TRAVEL' | 'PET';

/** What a policy insures. Each kind of policy fills its own fields. */
export interface IPolicyAssets {
  licencePlateCityCode?: string;
  licencePlate?: string;
  address?: string;
  /** National address code of the dwelling. */
  uavtAddressCode?: string;
  pet?: string;
}

/** One policy as the insurer's lists carry it. Dates are "DD-MM-YYYY". */
export interface IPolicy {
  policyNumber: string;
  renewalNumber: string;
  endorsementNumber: string;
  policyName: string;
  policyGroup: PolicyGroup;
  policyType: IExtCodeRef;
  productType: IExtCodeRef;
  assets: IPolicyAssets;
  information: string;
  startDate: string;
  endDate: string;

  isActive: boolean;
  inRenewalPeriod: boolean;
  disablePolicyRenewal: boolean;
  showPaymentInfo: boolean;

  agentNumber: string;
  agentName: string;
  /** The agency counts as the customer's own, whatever its number. */
  isOnlyAsAgent: boolean;
  /** The insurer's system that holds the policy: "AS400" or the name of a newer one. */
  channelType: string;
}

/** Policies by group. The insurer may add groups that this app does not know yet. */
export interface IPolicyGroupMap extends Record<PolicyGroup, IPolicy[]> {
  [laterGroup: string]: IPolicy[];
}

/** Until a list has come once, there is nothing to show of it. */
export type PolicyListState = 'loading' | 'failed' | 'ready';

interface Policies {
  activePolicies: IPolicyGroupMap;
  futurePolicies: IPolicyGroupMap;
  passivePolicies: IPolicyGroupMap;
  /** What is known of those in force. */
  activeState: PolicyListState;
  /** Of those to come and those that have ended: one answer brings both. */
  otherState: PolicyListState;
  /** The lists could not all be loaded when they were last asked for. */
  isIncomplete: boolean;
}

export const noPolicy = (): IPolicy => ({
  policyNumber: '',
  renewalNumber: '',
  endorsementNumber: '',
  policyName: '',
  policyGroup: 'HEALTH',
  policyType: { extCode: '', mainDescriptionExtCode: null, value: '' },
  productType: { detailValue: '', extCode: '', mainDescriptionExtCode: null, value: '' },
  assets: {},
  information: '',
  startDate: '',
  endDate: '',

  isActive: true,
  inRenewalPeriod: false,
  disablePolicyRenewal: false,
  showPaymentInfo: false,

  agentNumber: '',
  agentName: '',
  isOnlyAsAgent: false,
  channelType: '',
});

/** The order of the groups decides which of two equally urgent policies is shown first. */
const noPolicies = (): IPolicyGroupMap => ({
  HEALTH: [],
  VEHICLE: [],
  OTHER: [],
  RESIDENCE: [],
  TRAVEL: [],
  PET: [],
});

/** The insurer may leave out a group that has become empty. */
const grouped = (answer: Record<string, IPolicy[]>): IPolicyGroupMap => ({
  ...noPolicies(),
  ...answer,
});

/** The signed-in customer's policies: in force, not yet begun and ended. */
export const usePolicies = createStore(
  { name: 'usePolicies', belongsTo: 'customer' },
  (): Policies => ({
    activePolicies: noPolicies(),
    futurePolicies: noPolicies(),
    passivePolicies: noPolicies(),
    activeState: 'loading',
    otherState: 'loading',
    isIncomplete: false,
  }),
  ({ set, reset }) => ({
    setActivePolicies: (answer: Record<string, IPolicy[]>) =>
      set({ activePolicies: grouped(answer), activeState: 'ready' }),
    setFuturePolicies: (answer: Record<string, IPolicy[]>) =>
      set({ futurePolicies: grouped(answer) }),
    setPassivePolicies: (answer: Record<string, IPolicy[]>) =>
      set({ passivePolicies: grouped(answer) }),
    clearPolicyStore: () => reset(),
  }),
);
