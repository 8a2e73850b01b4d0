/*
 * Describes the green card, which covers damage done to others abroad, as one record. Policies
 * count as it under code 416 alone, since it names no subExtCodes. Its open offers are bought the
 * way casco offers are, and without a renewal entry renewalOf finds nothing for it.
 */
import { informationForm } from './documents';
import type { ProductRecord } from './record';

export const greenCard: ProductRecord = {
  name: 'YEŞİL KART',
  value: 'YEŞİLKART SİGORTA POLİÇESİ (TRAMER)',
  description:
    'Yurt dışında olası bir trafik kazasında diğer araca veya üçüncü şahıslara verebileceğiniz zararları teminat altına alır. ',
  extCode: 416,
  group: 'VEHICLE',
  picture: require('../assets/imgs/products/greenCard.png'),
  policyTypes: { repriced: [416] },
  openOffers: 'casco',
  purchase: { screen: 'GreenCardStack', params: { screen: 'GreenCardFlow' } },
  link: { word: 'yesilkart' },
  notification: 'yesilkart-sales',
  priceLine: 'Yeşil Kart',
  leastPoints: 1,
  informationForm: informationForm('arac-sigortalari/yesil-kart-sigortasi'),
};
