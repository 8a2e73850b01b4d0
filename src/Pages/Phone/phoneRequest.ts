import type { IInsuredDevice } from '../../services/phone';
import { buyer, useTempPhoneStore } from '../../stores';
import type { Area } from '../../stores/areas';

/** The customer's phone, as the insurer prices and insures it. */
export const insuredDevice = (
  area: Area,
  numberOfInstallment: number,
  deviceImei: string,
): IInsuredDevice => ({
  ...useTempPhoneStore.in(area).deviceInfo,
  deviceImei,
  externalContactNumber: buyer(area).externalContactNumber,
  numberOfInstallment,
});

/** The agency that sells to him; nothing where the app itself does. */
export const agencyForPhone = (area: Area) =>
  useTempPhoneStore.in(area).currentAgency.extCode || undefined;
