import { createStore } from './createStore';
import type { IExtCodeRef } from './extCodeRef';

export interface SerdoFlight {
  arrivedAirPort: IExtCodeRef;
  leavedAirPort: IExtCodeRef;
  flightNumber: string;
  flightDate: string;
}

export interface SerdoPremium {
  currencyVORef: IExtCodeRef;
  grossPremium: number;
  grossPremiumTl: number;
  netPremium: number;
  netPremiumTl: number;
  policyEndDate: string;
  paymentCacheId: string;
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
      currencyVORef: { extCode: '', value: '' },
      grossPremium: 0,
      grossPremiumTl: 0,
      netPremium: 0,
      netPremiumTl: 0,
      policyEndDate: '',
      paymentCacheId: '',
    },
  }),
  ({ reset }) => ({
    clearSerdoObject: () => reset(),
  }),
);
