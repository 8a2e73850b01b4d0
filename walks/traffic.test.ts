/*
 * Insures a second-hand car, from the plate through the scanned document to the payment.
 */
import { choose, fill, pay, press, signIn } from './customer';

test('the buyer of a second-hand car holds its document before the camera, and insures it', async () => {
  await signIn();
  await press('ARAÇ');
  await press('TRAFİK');
  await choose('TrafficInsurance:processType', 'İkinci El Araç Satın Aldım');
  await choose('TrafficInsurance:cityCode', '35');
  await fill('TrafficInsurance:plate', 'IZM35');
  await press('TrafficInsurance:checkBoxComponent');
  await press('TrafficInsurance:continue');
  // The code that nativeViews hands to a scanning camera is made for 35IZM35, the plate entered
  // above as 35 and IZM35.
  await press('ProcessType:qrCode');
  await press('ProcessType:qrModalProceed');
  await press('CarInfo:checkBoxComponent');
  await press('CarInfo:continue');
  await press('Summary:continue');
  await press('TransactionChannelSelectionNew:continue');
  await press('ChoosePolicy:selectPackageButton');
  await pay();
});
