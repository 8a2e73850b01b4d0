import { settings } from '../settings';
import { USAGE_BASED_CASCO } from '../stores';
import type { ProductRecord } from './record';

/** The casco whose price follows the mileage that the customer reports. */
export const tarvoCasco: ProductRecord = {
  extCode: USAGE_BASED_CASCO,
  policyTypes: { repriced: [USAGE_BASED_CASCO] },
  purchase: { screen: 'TarvoCascoInsuranceStack', params: { screen: 'TarvoCascoCarousal' } },
  attribution: 'buyCasco',
  renewal: {
    policyTypes: [USAGE_BASED_CASCO],
    title: 'TARVO KASKO, YENİLEME',
    picture: 'carRenewal',
  },
  informationForm: `${settings.sites.insurer}/Files/BilgilendirmeDokumanlari/AracSigortalari/22_05_KZ902.pdf`,
};
