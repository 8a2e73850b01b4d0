import { informationForm } from './documents';
import type { ProductRecord } from './record';

/** Pays in private hospitals what the state's insurance does not. */
export const health: ProductRecord = {
  extCode: 956,
  policyTypes: {
    repriced: [956],
    withCampaigns: [956],
    withCommas: [956],
    renewedElsewhere: [952, 957],
    keptElsewhere: [952, 957],
  },
  purchase: { screen: 'HealthStackNavigator' },
  informationForm: informationForm('saglik-sigortalari/velmira-tamamlayici-saglik-sigortasi'),
};

/** Agencies sell it. Its proposals can be paid in the app. */
export const individualHealth: ProductRecord = {
  extCode: 951,
  policyTypes: { repriced: [951], withCommas: [951] },
  informationForm: informationForm('saglik-sigortalari'),
};
