import { createStore } from './createStore';
import type { IOffer } from './offer';
import { emptyPolicyAssetDetails, type IPolicyAssetDetails } from './vehicle';

interface GreenCardPurchase {
  insuranceInfo: {
    cityCode: string;
    plate: string;
    startDate: string;
    endDate: string;
    /** The customer wants road assistance abroad. */
    velmiraAssistance: boolean;
  };
  proposalInfo: IOffer;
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
