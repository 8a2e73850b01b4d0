import { informationForm } from './documents';
import type { ProductRecord } from './record';

/** Pays for a broken screen. It is sold through links alone. */
export const phone: ProductRecord = {
  extCode: 463,
  unlisted: {
    name: 'Dravo',
    value: 'Dravo Sigortası',
    description: 'Cep telefonunuzun ekranını kırılmalara karşı güvence altına alır.',
    extCode: 463,
    routeTo: '',
  },
  policyTypes: { repriced: [463] },
  purchase: { screen: 'PhoneInsuranceStack' },
  informationForm: informationForm('size-ozel-sigortalar/dravo'),
};
