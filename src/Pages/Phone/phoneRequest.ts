import type { IInsuredDevice } from '../../services/phone';
import { useContact, useTempPhoneStore } from '../../stores';

/** The customer's phone, as the insurer prices and insures it. */
export const insuredDevice = (numberOfInstallment: number, deviceImei: string): IInsuredDevice => ({
  ...useTempPhoneStore.getState().deviceInfo,
  deviceImei,
  externalContactNumber: useContact.getState().externalContactNumber,
  numberOfInstallment,
});

/** The agency that sells to him; nothing where the app itself does. */
export const sellingAgency = () => useTempPhoneStore.getState().currentAgency.extCode || undefined;
