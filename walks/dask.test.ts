import { choose, fill, pay, press, signIn } from './customer';

test('a customer insures her summer house against earthquakes', async () => {
  await signIn();
  await press('KONUT');
  await press('DASK');
  await choose('GeneralInformation:processType', 'Yeni DASK Poliçesi satın almak istiyorum');
  await fill('GeneralInformation:grossArea', '90');
  await press(/^Vermiş olduğum m2 bilgisinin/);
  await press('GeneralInformation:checkBoxComponent');
  await press('GeneralInformation:continue');
  await press(/Çeşme/);
  await choose('BuildingInfo:insuredBy', 'MALİK');
  await choose('BuildingInfo:buildingUsageType', 'MESKEN');
  await choose('BuildingInfo:buildingType', 'BETONARME');
  await choose('BuildingInfo:buildingAge', '2007 - 2019');
  await choose('BuildingInfo:buildingNumberOfFloors', '1 - 3 ARASI');
  await choose('BuildingInfo:buildingDamageStatus', 'HASARSIZ');
  await press('BuildingInfo:continue');
  await press('ProcessChannelDaskNew:continueButton');
  await press('RenewalPolicyInfo:checkBoxComponent');
  await press('RenewalPolicyInfo:buyInsurance');
  await pay();
});
