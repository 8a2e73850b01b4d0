import { createStore } from './createStore';
import type { IExtCodeRef } from './extCodeRef';
import type { InsurerKey } from './offer';
import type { IProposal } from './useProposal';

/** A pet insurance plan and its price. */
export interface IPetPlan {
  covers: IExtCodeRef[];
  grossPremiumTl: number;
  /** Free for holders of the pet card who pay with it. */
  gift: boolean;
  /** The price holds the discount for holders of the pet card. */
  sorvaCardDiscount: boolean;
  paymentTermVoRefCode?: InsurerKey;
}

export interface PetDetails {
  breed: string;
  chipNo: string;
  colour: string;
  dateOfBirth: string;
  externalContactNumber: string;
  petGenderVORef: string;
  petName: string;
  petTypeVORef: string;
}

interface PetPurchase {
  processType: '' | 'NEW_POLICY' | 'RENEWAL_POLICY';
  hasPetCard: boolean;
  giftAvailable: boolean;
  petDetails: PetDetails;
  proposalNumber: string;
  revisionNumber: string;
  proposalFromRenewal: IProposal | undefined;
  premiums: IPetPlan[];
}

/** The pet insurance being bought: the pet, the plans for it and the proposal made. */
export const useTempPetStore = createStore(
  'useTempPetStore',
  (): PetPurchase => ({
    processType: '',
    hasPetCard: false,
    giftAvailable: false,
    petDetails: {
      breed: '',
      chipNo: '',
      colour: '',
      dateOfBirth: '',
      externalContactNumber: '',
      petGenderVORef: '',
      petName: '',
      petTypeVORef: '',
    },
    proposalNumber: '',
    revisionNumber: '',
    proposalFromRenewal: undefined,
    premiums: [],
  }),
  ({ set, reset }) => ({
    setPetCard: (hasPetCard: boolean) => set({ hasPetCard }),
    clearPetObject: () => reset('hasPetCard', 'petDetails', 'premiums'),
  }),
);
