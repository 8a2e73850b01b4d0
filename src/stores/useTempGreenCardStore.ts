import { createStore } from './createStore';
import type { IInstallmentOption } from './installment';
import { emptyPolicyAssetDetails, type IPolicyAssetDetails } from './vehicle';

export interface IGreenCardProposal {
  proposalNumber: string;
  revisionNumber: string;
  grossPremiumTl: number;
  paymentCacheId: string;
  availableInstallments: IInstallmentOption[];
}

interface GreenCardPurchase {
  insuranceInfo: {
    cityCode: string;
    plate: string;
    startDate: string;
    endDate: string;
    /** The customer wants road assistance abroad. */
    velmiraAssistance: boolean;
  };
  proposalInfo: IGreenCardProposal;
  policyAssetDetails: IPolicyAssetDetails;
}

/** The green card being bought: the vehicle, the time abroad and the proposal for it. */
export const useTempGreenCardStore = createStore(
  'useTempGreenCardStore',
  (): GreenCardPurchase => ({
    insuranceInfo: {
      cityCode: '',
      plate: '',
      startDate: '',
      endDate: '',
      velmiraAssistance: false,
    },
    proposalInfo: {
      proposalNumber: '',
      revisionNumber: '',
      grossPremiumTl: 0,
      paymentCacheId: '',
      availableInstallments: [],
    },
    policyAssetDetails: emptyPolicyAssetDetails(),
  }),
  ({ reset }) => ({
    clearPolicyAssetDetails: () => reset('policyAssetDetails'),
    clearGreenCardObject: () => reset(),
  }),
);
