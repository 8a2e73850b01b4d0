/*
 * Describes the compulsory traffic insurance as one record. Types 410 and 415 both count as it, so
 * productOfType('415') finds it, but just 410 is sold, repriced and renewed.
 */
import { informationForm } from './documents';
import type { ProductRecord } from './record';

export const traffic: ProductRecord = {
  name: 'TRAFİK',
  value: 'TRAFİK',
  description:
    'Olası bir trafik kazasında diğer araca veya üçüncü şahıslara verebileceğiniz zararları teminat altına alır. ',
  extCode: 410,
  group: 'VEHICLE',
  picture: require('../assets/imgs/products/traffic.png'),
  subExtCodes: [415, 410],
  policyTypes: { repriced: [410], withDebtPayment: [410] },
  openOffers: 'traffic',
  purchase: { screen: 'TrafficInsuranceStack', params: { screen: 'TrafficInsurance' } },
  purchaseByLink: { screen: 'TrafficInsuranceStack' },
  link: { word: 'trafik' },
  debtLink: { word: 'trafik', policyTypes: [410, 702, 782, 901] },
  attribution: 'buyTraffic',
  renewal: {
    policyTypes: [410],
    title: 'ARAÇ, YENİLEME',
    picture: 'carRenewal',
    // Opens the same screen as a new purchase, with the renewal's params added.
    page: (params) => ({
      screen: 'TrafficInsuranceStack',
      params: { screen: 'TrafficInsurance', params },
    }),
  },
  informationForm: informationForm('arac-sigortalari/trafik-sigortalari'),
};
