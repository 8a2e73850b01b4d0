import type { ChosenProduct } from '../stores';
import { informationForm } from './documents';
import type { ProductRecord, PurchasePage } from './record';

/** The form that these products share. It is told which of them is bought. */
const form = (item: Pick<ChosenProduct, 'name' | 'value' | 'extCode' | 'code'>): PurchasePage => ({
  screen: 'OtherInsuranceStack',
  params: {
    screen: 'InsuranceDetails',
    params: { item: { ...item, description: '', routeTo: '' } },
  },
});

/** The packages are one policy type, and one product in the catalogue. The form tells them apart. */
const ACCIDENT = 440;

export const accident: ProductRecord = {
  extCode: ACCIDENT,
  policyTypes: { repriced: [ACCIDENT] },
  purchaseByLink: form({
    name: 'FERDİ KAZA',
    value: 'Ferdi Kaza Sigortası',
    extCode: ACCIDENT,
    code: '1',
  }),
  informationForm: {
    2: informationForm('ferdi-kaza-sigortalari/nelvi-paket-ferdi-kaza-sigortasi'),
    3: informationForm('ferdi-kaza-sigortalari/ormada-sigortasi'),
    other: informationForm('ferdi-kaza-sigortalari/ferdi-kaza-sigortasi'),
  },
};

export const nelvi: ProductRecord = {
  ...accident,
  purchaseByLink: form({
    name: 'NELVI FERDİ KAZA',
    value: 'Nelvi Ferdi Kaza Sigortası',
    extCode: ACCIDENT,
    code: '2',
  }),
};

export const ormada: ProductRecord = {
  ...accident,
  purchaseByLink: form({
    name: 'ORMADA',
    value: 'Ormada Sigortası',
    extCode: ACCIDENT,
    code: '3',
  }),
};

export const cyber: ProductRecord = {
  extCode: 483,
  purchaseByLink: form({ name: 'SİBER GÜVENLİK', value: 'SİBER GÜVENLİK', extCode: 483 }),
  informationForm: informationForm('size-ozel-sigortalar/bireysel-siber-guvenlik-sigortasi'),
};
