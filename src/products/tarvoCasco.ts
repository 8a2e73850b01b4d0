/*
 * Describes the casco whose price follows the mileage, as one record. Its single policy type comes
 * from casco.ts and is used for selling, repricing and renewal alike; isUsageBasedCasco compares
 * policies with it too.
 */
import { settings } from '../settings';
import { USAGE_BASED_CASCO } from './casco';
import type { ProductRecord } from './record';
import { vehicleServices } from './services';

/**
 * The renewal has no page, so it is priced before one can open. The color replaces that of the
 * vehicle category on its card.
 */
export const tarvoCasco: ProductRecord = {
  name: 'TARVO KASKO',
  value: 'TARVO KASKO SİGORTASI',
  description:
    'Tarvo Kasko ile 12 taksite varan seçeneklerle poliçe sahibi olabilir. Sürüş miktarınıza göre toplamda poliçe tutarınızın %40’ını puan olarak geri kazanabilirsiniz.',
  extCode: USAGE_BASED_CASCO,
  group: 'VEHICLE',
  picture: require('../assets/imgs/products/tarvoCasco.png'),
  color: '#6BB9F3',
  specials: vehicleServices,
  policyTypes: { repriced: [USAGE_BASED_CASCO] },
  openOffers: 'casco',
  purchase: { screen: 'TarvoCascoInsuranceStack', params: { screen: 'TarvoCascoCarousal' } },
  attribution: 'buyCasco',
  renewal: {
    policyTypes: [USAGE_BASED_CASCO],
    title: 'TARVO KASKO, YENİLEME',
    picture: 'carRenewal',
  },
  informationForm: `${settings.sites.insurer}/Files/BilgilendirmeDokumanlari/AracSigortalari/22_05_KZ902.pdf`,
};
