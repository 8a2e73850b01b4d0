/*
 * Describes the pet insurance as one record. A purchase begun in the app opens at the owner's
 * details, while one begun by a link or notification opens at the information page first.
 */
import { informationForm } from './documents';
import type { ProductRecord } from './record';

/**
 * The description is also shown on the PET category in useConstant.ts, so a change here shows in
 * both places.
 */
export const pet: ProductRecord = {
  name: 'Lumvo',
  value: 'LUMVO',
  description: 'Lumvo sigortası ile evcil hayvanınızı kazalara ve hastalıklara karşı koruyoruz. ',
  extCode: 255,
  group: 'PET',
  picture: require('../assets/imgs/products/pet.png'),
  policyTypes: { repriced: [255] },
  openOffers: 'notSold',
  purchase: { screen: 'PetInsuranceNavigator', params: { screen: 'PetOwnerInformation' } },
  purchaseByLink: { screen: 'PetInsuranceNavigator', params: { screen: 'PetInsuranceInfo' } },
  link: { word: 'pet', delay: 3000, isInCategories: true },
  notification: 'pet-sales',
  informationForm: informationForm('size-ozel-sigortalar/lumvo-sigortasi'),
};
