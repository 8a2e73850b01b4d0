import { createStore } from './createStore';
import type { IExtCodeRef } from './extCodeRef';
import type { IOffer } from './offer';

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

export interface IHealthProposal extends IOffer {
  packageName: string;
  /** A cover's `value` is its name, its `extCode` the amount. */
  covers: IExtCodeRef[];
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
      proposalNumber: '',
      revisionNumber: '',
      grossPremiumTl: 0,
      paymentCacheId: '',
    },
  }),
);
