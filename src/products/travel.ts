import { settings } from '../settings';
import { informationForm } from './documents';
import type { ProductRecord } from './record';

export const travel: ProductRecord = {
  extCode: 710,
  policyTypes: { repriced: [710] },
  purchase: { screen: 'TravelStack', params: { screen: 'TravelAbroad' } },
  attribution: 'buyYds',
  leastPoints: 1,
  informationForm: `${settings.sites.insurer}/urunler/seyahat-sigortalari/yurt-disi-seyahat-sigortasi`,
};

/** Pays when a flight is late. */
export const flightDelay: ProductRecord = {
  extCode: 486,
  purchase: { screen: 'TravelStack', params: { screen: 'Serdo' } },
  informationForm: informationForm('seyahat-sigortalari/serdo-sigortasi'),
};
