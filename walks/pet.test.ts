import { choose, fill, inDays, pay, pickDay, press, signIn } from './customer';

test('a customer insures her cat', async () => {
  await signIn();
  await press('LUMVO');
  await press('Lumvo');
  await press('PetOwnerInformation:checkBoxComponent');
  await press('PetOwnerInformation:continueButton');
  await choose('PetDetails:petType', 'Kedi');
  await fill('PetDetails:petName', 'Boncuk');
  await pickDay('PetDetails:petDateOfBirth', inDays(-1000));
  await choose('PetDetails:petGender', 'Dişi');
  await choose('PetDetails:petBreed', 'Van Kedisi');
  await fill('PetDetails:petColor', 'Beyaz');
  await fill('PetDetails:petChipNumber', '981000000000015');
  await press('PetDetails:continueButton');
  await press('PetPacketOffers:continueButton');
  await pay();
});
