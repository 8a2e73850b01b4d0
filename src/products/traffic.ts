import { informationForm } from './documents';
import type { ProductRecord } from './record';

export const traffic: ProductRecord = {
  extCode: 410,
  policyTypes: { repriced: [410], withDebtPayment: [410] },
  purchase: { screen: 'TrafficInsuranceStack', params: { screen: 'TrafficInsurance' } },
  purchaseByLink: { screen: 'TrafficInsuranceStack' },
  attribution: 'buyTraffic',
  renewal: {
    policyTypes: [410],
    title: 'ARAÇ, YENİLEME',
    picture: 'carRenewal',
    page: (params) => ({
      screen: 'TrafficInsuranceStack',
      params: { screen: 'TrafficInsurance', params },
    }),
  },
  informationForm: informationForm('arac-sigortalari/trafik-sigortalari'),
};
