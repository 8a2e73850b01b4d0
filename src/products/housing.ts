/*
 * Describes home insurance, which is sold as type 732 but also stands for types 722 and 736. Code
 * that asks by policy type therefore reaches this record for all three, while each list in
 * policyTypes names just those that its rule holds for.
 */
import { informationForm } from './documents';
import type { ProductRecord } from './record';
import { residenceServices } from './services';

/** The policy type that branches of the partner bank sell. */
export const MODULAR_HOUSING = 722;

/**
 * Type 732 has campaigns but is left out of withSameCampaigns, because its campaigns depend on the
 * proposal.
 */
export const housing: ProductRecord = {
  name: 'Konut',
  value: 'YENİ NESİL KONUT PAKETLERİ',
  description:
    'Evinizi ve/veya içindeki eşyaları yangından hırsızlığa, depremden su baskınına kadar pek çok riske karşı korur.',
  extCode: 732,
  group: 'RESIDENCE',
  picture: require('../assets/imgs/products/housing.png'),
  subExtCodes: [MODULAR_HOUSING, 732, 736],
  specials: residenceServices,
  policyTypes: {
    repriced: [732],
    withCampaigns: [MODULAR_HOUSING, 732, 736],
    withSameCampaigns: [MODULAR_HOUSING, 736],
    withServices: [MODULAR_HOUSING, 736, 732],
    withDebtPayment: [MODULAR_HOUSING, 732],
  },
  openOffers: 'housing',
  purchase: { screen: 'HousingNavigator' },
  link: { word: 'konut' },
  notification: 'konut-sales',
  debtLink: { word: 'konut', policyTypes: [727, 792, MODULAR_HOUSING, 732, 736] },
  insuranceType: 'Housing',
  attribution: 'buyHousing',
  renewal: {
    policyTypes: [732, MODULAR_HOUSING],
    title: 'KONUT, YENİLEME',
    picture: 'residenceRenewal',
    // Opens GeneralInformation inside the navigator and hands it the renewal's params, whereas a
    // new purchase names no inner screen.
    page: (params) => ({
      screen: 'HousingNavigator',
      params: { screen: 'GeneralInformation', params },
    }),
  },
  priceLine: 'Konut',
  informationForm: informationForm('konut-sigortalari'),
};
