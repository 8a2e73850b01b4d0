import { informationForm } from './documents';
import type { ProductRecord } from './record';

/** Pays for a broken screen. */
export const phone: ProductRecord = {
  name: 'Dravo',
  value: 'Dravo Sigortası',
  description: 'Cep telefonunuzun ekranını kırılmalara karşı güvence altına alır.',
  extCode: 463,
  policyTypes: { repriced: [463] },
  openOffers: 'notSold',
  purchase: { screen: 'PhoneInsuranceStack' },
  notification: 'phone-sales',
  informationForm: informationForm('size-ozel-sigortalar/dravo'),
};
