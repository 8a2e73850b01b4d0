import type { IInsuredDevice } from '../../services/phone';
import { buyer, useTempPhoneStore } from '../../stores';

/** The customer's phone, as the insurer prices and insures it. */
export const insuredDevice = (numberOfInstallment: number, deviceImei: string): IInsuredDevice => ({
  ...useTempPhoneStore.inFront().deviceInfo,
  deviceImei,
  externalContactNumber: buyer().externalContactNumber,
  numberOfInstallment,
});

/** The agency that sells to him; nothing where the app itself does. */
export const sellingAgency = () => useTempPhoneStore.inFront().currentAgency.extCode || undefined;
