import { choose, fill, pay, press, signIn } from './customer';

test('a customer looks for hospitals where she spends her holidays, and insures her health', async () => {
  await signIn();
  await press('SAĞLIK');
  await press('Tamamlayıcı Sağlık Sigortası');
  await fill('HealthOwnerDetails:height', '170');
  await fill('HealthOwnerDetails:weight', '65');
  await press('HealthOwnerDetails:checkBoxComponent/956/1');
  await press('HealthOwnerDetails:checkBoxComponent/956/2');
  await press('HealthOwnerDetails:continueButton');
  // She has an offer already, which she does not want to see.
  await press('Hayır');
  await press('ContractedInstitutions:openAddressSelectionModal');
  await choose('ContractedInstitutions:addressSelectionModalCity', 'İzmir');
  await choose('ContractedInstitutions:addressSelectionModalDistrict', 'Çeşme');
  await press('ContractedInstitutions:addressSelectionModalFilterHospitals');
  await press('ContractedInstitutions:continueButton');
  await press('ChooseHealthAgencyNew:continueButton');
  await press('HealthPacketOffers:continueButton');
  await press('HealthAdditionalGuarentees:continueButton');
  await pay();
});
