import { createStore } from './createStore';
import type { IExtCodeRef } from './extCodeRef';

interface PhonePurchase {
  /** The agency that the customer belongs to. */
  dorvanAgency: IExtCodeRef;
  /** The agency that sells this policy; empty for the app's own. */
  currentAgency: IExtCodeRef;
  deviceInfo: {
    deviceManufacture: string;
    deviceModel: string;
    deviceCapacity: string;
    deviceUID: string;
  };
  premiumInfo: { oneInstallmentPremium: number; twelveInstallmentPremium: number };
  /** Number of instalments, -1 while none is chosen. */
  selectedPlan: -1 | 1 | 12;
  imei: string;
}

/** The phone insurance being bought: the phone, its price and the agency that sells it. */
export const useTempPhoneStore = createStore(
  'useTempPhoneStore',
  (): PhonePurchase => ({
    dorvanAgency: { extCode: '', value: '' },
    currentAgency: { extCode: '', value: '' },
    deviceInfo: { deviceManufacture: '', deviceModel: '', deviceCapacity: '', deviceUID: '' },
    premiumInfo: { oneInstallmentPremium: 0, twelveInstallmentPremium: 0 },
    selectedPlan: -1,
    imei: '',
  }),
  ({ reset }) => ({
    clearPhoneObject: () => reset('currentAgency', 'deviceInfo', 'premiumInfo'),
  }),
);
