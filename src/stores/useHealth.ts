import { createStore } from './createStore';
import type { IExtCodeRef } from './extCodeRef';
import type { IInstallmentOption } from './installment';

export interface IHealthRequest {
  /** In centimetres. */
  height: number;
  /** In kilograms. */
  weight: number;
  tckn: string;
  extContactNumber: string;
  healthDeclared: boolean;
  birthCoverageAdded: boolean;
  ivfCoverageAdded: boolean;
  /** Which hospitals the policy opens: "TSS_Tamamlayıcı" or "TSS_Tamamlayıcı_Eko". */
  networkCode: string;
  /** Absent as long as no package is chosen. */
  packageTypeVORef?: string;
}

/** What the customer has had added to a package. */
export interface IAddedHealthCovers {
  birth: boolean;
  /** In-vitro fertilisation. */
  ivf: boolean;
}

export interface IHealthProposal {
  packageName: string;
  /** A cover's `value` is its name, its `extCode` the amount. */
  covers: IExtCodeRef[];
  availableInstallments: IInstallmentOption[];
  currencyType: IExtCodeRef;
  proposalNumber: string;
  revisionNumber: string;
  renewalNumber: string;
  grossPremium: number;
  grossPremiumTl: number;
  netPremium: number;
  netPremiumTl: number;
  policyStartDate: string;
  policyEndDate: string;
  proposalValidDate: string;
  paymentCacheId: string;
  affinityDiscount: string;
  affinityName: string;
  /** Kept here beside the price that holds them. */
  addedCovers?: IAddedHealthCovers;
}

interface HealthPurchase {
  healthRequest: IHealthRequest;
  healthPropasal: IHealthProposal;
}

/** The complementary health insurance being bought. */
export const useHealth = createStore(
  'useHealth',
  (): HealthPurchase => ({
    healthRequest: {
      height: 0,
      weight: 0,
      tckn: '',
      extContactNumber: '',
      healthDeclared: false,
      birthCoverageAdded: false,
      ivfCoverageAdded: false,
      networkCode: 'TSS_Tamamlayıcı',
      packageTypeVORef: '',
    },
    healthPropasal: {
      packageName: '',
      covers: [],
      availableInstallments: [],
      currencyType: { extCode: '', value: '', mainDescriptionExtCode: '' },
      proposalNumber: '',
      revisionNumber: '',
      renewalNumber: '',
      grossPremium: 0,
      grossPremiumTl: 0,
      netPremium: 0,
      netPremiumTl: 0,
      policyStartDate: '',
      policyEndDate: '',
      proposalValidDate: '',
      paymentCacheId: '',
      affinityDiscount: '',
      affinityName: '',
    },
  }),
);
