import { createStore } from './createStore';
import type { IExtCodeRef } from './extCodeRef';
import type { InsurerKey } from './offer';

export interface SerdoFlight {
  arrivedAirPort: IExtCodeRef;
  leavedAirPort: IExtCodeRef;
  flightNumber: string;
  flightDate: string;
}

export interface SerdoPremium {
  /** What the customer pays, and what that would be without his points. */
  grossPremiumTl: number;
  grossPremium?: number;
  paymentCacheId: InsurerKey;
}

interface SerdoPurchase {
  flightInfo: SerdoFlight;
  premiumInfo: SerdoPremium;
}

/** The flight-delay insurance being bought: the flight and what its cover costs. */
export const useTempSerdoStore = createStore(
  'useTempSerdoStore',
  (): SerdoPurchase => ({
    flightInfo: {
      arrivedAirPort: { extCode: '', value: '' },
      leavedAirPort: { extCode: '', value: '' },
      flightNumber: '',
      flightDate: '',
    },
    premiumInfo: {
      grossPremiumTl: 0,
      paymentCacheId: '',
    },
  }),
  ({ reset }) => ({
    clearSerdoObject: () => reset(),
  }),
);
