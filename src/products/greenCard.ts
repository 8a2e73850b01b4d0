import { informationForm } from './documents';
import type { ProductRecord } from './record';

export const greenCard: ProductRecord = {
  extCode: 416,
  policyTypes: { repriced: [416], renewedElsewhere: [416] },
  purchase: { screen: 'GreenCardStack', params: { screen: 'GreenCardFlow' } },
  priceLine: 'Yeşil Kart',
  leastPoints: 1,
  informationForm: informationForm('arac-sigortalari/yesil-kart-sigortasi'),
};
