import { createStore } from './createStore';
import type { IExtCodeRef } from './extCodeRef';
import type { InsurerKey, IOffer } from './offer';

/** A person who travels. */
export interface IContactInfo {
  name: string;
  surname: string;
  email: string;
  phone: string;
  tckn: string;
  contactNumber: string;
}

/** What the customer has had added to a package. */
export interface IAddedTravelCovers {
  skiing: boolean;
  accident: boolean;
  covid: boolean;
}

export interface ITravelProposal extends IOffer {
  /** The premium in euros. */
  grossPremium?: number;
  covers: IExtCodeRef[];
  /** Kept here beside the price that holds them. */
  addedCovers?: IAddedTravelCovers;
}

interface TravelPurchase {
  travellerList: IContactInfo[];
  travelInfo: {
    dateOfDeparture: string;
    dateOfReturn: string;
    /** The first country on the way, with the zone that its price depends on. */
    country: { extCode: InsurerKey; value: string; destination: InsurerKey | null };
  };
  proposals: ITravelProposal[];
  /** Position in `proposals`, -1 while none is chosen. */
  selectedProposal: number;
  selectedTitle: string;
  processType: 'buy';
}

/** The travel insurance being bought: who travels where, and the packages offered. */
export const useTempTravelStore = createStore(
  'useTempTravelStore',
  (): TravelPurchase => ({
    travellerList: [],
    travelInfo: {
      dateOfDeparture: '',
      dateOfReturn: '',
      country: { extCode: '', value: '', destination: '' },
    },
    proposals: [],
    selectedProposal: -1,
    selectedTitle: '',
    processType: 'buy',
  }),
  ({ set, reset }) => ({
    /** Travel instalments come without their total, which the payment needs: it is the premium. */
    setProposals: (proposals: ITravelProposal[]) => {
      for (const { grossPremiumTl, availableInstallments } of proposals) {
        for (const installment of availableInstallments) {
          installment.mainDescriptionExtCode = String(grossPremiumTl);
        }
      }
      set({ proposals });
    },
    clearTravelObject: () => reset(),
  }),
);
