import { informationForm } from './documents';
import type { ProductRecord } from './record';

export const pet: ProductRecord = {
  extCode: 255,
  policyTypes: { repriced: [255] },
  purchase: { screen: 'PetInsuranceNavigator', params: { screen: 'PetOwnerInformation' } },
  purchaseByLink: { screen: 'PetInsuranceNavigator', params: { screen: 'PetInsuranceInfo' } },
  informationForm: informationForm('size-ozel-sigortalar/lumvo-sigortasi'),
};
