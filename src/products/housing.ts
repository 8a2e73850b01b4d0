import { informationForm } from './documents';
import type { ProductRecord } from './record';

/** The policy type that branches of the partner bank sell. */
export const MODULAR_HOUSING = 722;

export const housing: ProductRecord = {
  extCode: 732,
  policyTypes: {
    repriced: [732],
    withCampaigns: [MODULAR_HOUSING, 732, 736],
    withSameCampaigns: [MODULAR_HOUSING, 736],
    withServices: [MODULAR_HOUSING, 736, 732],
    withDebtPayment: [MODULAR_HOUSING, 732],
  },
  purchase: { screen: 'HousingNavigator' },
  insuranceType: 'Housing',
  attribution: 'buyHousing',
  renewal: {
    policyTypes: [732, MODULAR_HOUSING],
    title: 'KONUT, YENİLEME',
    picture: 'residenceRenewal',
    page: (params) => ({
      screen: 'HousingNavigator',
      params: { screen: 'GeneralInformation', params },
    }),
  },
  priceLine: 'Konut',
  informationForm: informationForm('konut-sigortalari'),
};
