import { informationForm } from './documents';
import type { ProductRecord } from './record';

/** Pays in private hospitals what the state's insurance does not. */
export const health: ProductRecord = {
  name: 'Tamamlayıcı Sağlık Sigortası',
  value: 'Velmira Tamamlayıcı Sağlık Sigortası',
  description:
    'Sosyal Güvenlik Kurumu (SGK) kapsamında olan kişilere, çok uygun primlerle, fark ücreti ödemeden, anlaşmalı özel hastanelerde tedavi imkanı sunar. ',
  extCode: 956,
  group: 'HEALTH',
  picture: require('../assets/imgs/products/health.png'),
  policyTypes: {
    repriced: [956],
    withCampaigns: [956],
    withCommas: [956],
    keptElsewhere: [952, 957],
  },
  openOffers: 'health',
  purchase: { screen: 'HealthStackNavigator' },
  link: { word: 'tss' },
  notification: 'tss-sales',
  informationForm: informationForm('saglik-sigortalari/velmira-tamamlayici-saglik-sigortasi'),
};

/** Agencies sell it. Its proposals can be paid in the app. */
export const individualHealth: ProductRecord = {
  name: 'Bireysel Sağlık Sigortası',
  value: '',
  description: '',
  extCode: 951,
  group: 'HEALTH',
  policyTypes: { repriced: [951], withCommas: [951] },
  openOffers: 'health',
  informationForm: informationForm('saglik-sigortalari'),
};
