/*
 * Describes two products of the travel category: insurance for journeys abroad, and one that pays
 * for late or cancelled flights. Both are bought in TravelStack and differ in the inner screen,
 * and their links both wait three seconds before they open.
 */
import { settings } from '../settings';
import { informationForm } from './documents';
import type { ProductRecord } from './record';

/**
 * The keys of packageExplanations are package names, so they have to keep their exact spelling.
 * With 'Yıllık-42 gün', for example, one journey may last 31 days, which leaves 11 of the year's
 * 42 for others. The form's address is put together here because informationForm would insert the
 * folder bilgilendirme-dokumanlari.
 */
export const travel: ProductRecord = {
  name: 'Yurt Dışı Seyahat',
  value: 'YURT DIŞI SEYAHAT',
  description:
    'Seyahat esnasında ve öncesinde başınıza gelebilecek pek çok aksiliğe karşı sizi koruma altına alır. ',
  extCode: 710,
  group: 'TRAVEL',
  picture: require('../assets/imgs/products/travel.png'),
  policyTypes: { repriced: [710] },
  openOffers: 'notSold',
  purchase: { screen: 'TravelStack', params: { screen: 'TravelAbroad' } },
  link: { word: 'yds', delay: 3000 },
  notification: 'yds-sales',
  attribution: 'buyYds',
  packageExplanations: {
    'Kısa Süreli':
      'Belirlenen sigorta süresi içinde en fazla birbirini izleyen 90 günlük seyahatler için teminat sağlar.',
    'Yıllık-42 gün':
      'En fazla birbirini izleyen 31 gün olmak üzere yılda toplam 42 gün için teminat sağlar.',
    'Yıllık-100 gün':
      'En fazla birbirini izleyen 60 gün olmak üzere yılda toplam 100 gün için teminat sağlar.',
    'Yıllık-Sınırsız':
      'En fazla birbirini izleyen 90 gün olmak üzere yılda sınırsız teminat sağlar.',
  },
  leastPoints: 1,
  informationForm: `${settings.sites.insurer}/urunler/seyahat-sigortalari/yurt-disi-seyahat-sigortasi`,
};

/** Pays when a flight is late. */
export const flightDelay: ProductRecord = {
  name: 'Serdo',
  value: 'SERDO',
  description:
    'Kalkış veya varış noktası Türkiye olan tüm uçuşlarda, 120 dakikayı aşan uçuş gecikmesi ya da iptali durumunda 1000 TL tazminat ödemesi anında hesabınızda. ',
  extCode: 486,
  group: 'TRAVEL',
  picture: require('../assets/imgs/products/flightDelay.png'),
  policyTypes: { repriced: [] },
  openOffers: 'notSold',
  purchase: { screen: 'TravelStack', params: { screen: 'Serdo' } },
  link: { word: 'srd', delay: 3000 },
  notification: 'srd-sales',
  informationForm: informationForm('seyahat-sigortalari/serdo-sigortasi'),
};
