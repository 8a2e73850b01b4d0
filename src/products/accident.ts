/*
 * Describes three packages as product records. The first is written out in full, and the other two
 * spread it and then override what differs, so a field that is changed in the first reaches them
 * too unless they set it themselves.
 */
import { informationForm } from './documents';
import type { ProductRecord } from './record';

/** The packages are one policy type. Their codes tell them apart. */
const ACCIDENT = 440;

/**
 * The keys 2 and 3 of `informationForm` are the codes of the two records below, which inherit the
 * whole map. Nested objects such as `policyTypes` are shared by all three, not copied: changing
 * one in place would change it for each.
 */
export const accident: ProductRecord = {
  name: 'FERDİ KAZA',
  value: 'Ferdi Kaza Sigortası',
  description:
    'Ani ve beklenmedik durumlar sonucunda başınıza gelebilecek kazalara karşı sizi ve sevdiklerinizi güvence altına alır. ',
  extCode: ACCIDENT,
  code: '1',
  group: 'OTHER',
  picture: require('../assets/imgs/products/accident.png'),
  policyTypes: { repriced: [ACCIDENT] },
  openOffers: 'notSold',
  link: { word: 'fks', delay: 3000, isInCategories: true },
  notification: 'fks-sales',
  informationForm: {
    2: informationForm('ferdi-kaza-sigortalari/nelvi-paket-ferdi-kaza-sigortasi'),
    3: informationForm('ferdi-kaza-sigortalari/ormada-sigortasi'),
    other: informationForm('ferdi-kaza-sigortalari/ferdi-kaza-sigortasi'),
  },
};

/**
 * The spread has to come first, or it would undo the overrides. `link` is replaced whole and not
 * merged, so the inherited `delay` of 3000 is gone here.
 */
export const nelvi: ProductRecord = {
  ...accident,
  name: 'NELVI FERDİ KAZA',
  value: 'Nelvi Ferdi Kaza Sigortası',
  description:
    'Kazalara karşı güvence sağlarken, diyetisyen, diş ve göz sağlığı giderlerinizi de güvence altına alır. ',
  code: '2',
  picture: require('../assets/imgs/products/nelvi.png'),
  isVariant: true,
  link: { word: 'nlv', isInCategories: true },
  notification: 'nlv-sales',
};

/**
 * `link` replaces the inherited one here too, which is why the delay has to be repeated to be
 * kept.
 */
export const ormada: ProductRecord = {
  ...accident,
  name: 'ORMADA',
  value: 'Ormada Sigortası',
  description:
    'Çocuğunuzun, siz yanında olmadığınızda da eğitimine ara vermeden devam edebilmesini sağlar. ',
  code: '3',
  picture: require('../assets/imgs/products/ormada.png'),
  isVariant: true,
  link: { word: 'orm', delay: 3000, isInCategories: true },
  notification: 'orm-sales',
};
