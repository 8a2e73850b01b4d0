/*
 * Goes through the carousel page by page, then opens it again from the insurance page and skips
 * it. The order follows: the plate in two parts, 35 and IZM762, then the policy in force, the car,
 * the package and the payment.
 */
import { choose, fill, pay, press, signIn } from './customer';

test('a customer has a casco priced by use', async () => {
  await signIn();
  await press('ARAÇ');
  await press('TARVO KASKO');
  await press('Sonraki');
  await press('Sonraki');
  await press('TarvoCascoCarousal:continueButton');
  await press('TarvoCascoInsurance:tarvoCascoDetails');
  await press('TarvoCascoCarousal:skip');
  await press('Geri');
  await choose('TarvoCascoInsurance:cityCode', '35');
  await fill('TarvoCascoInsurance:plate', 'IZM762');
  await press('TarvoCascoInsurance:checkBoxComponent');
  await press('TarvoCascoInsurance:continueButton');
  await press('ActiveCascoPolicy:continueButton');
  await press('CarInfo:checkBoxComponent');
  await press('CarInfo:continueButton');
  await press('ChoosePolicy:continueButton');
  await pay();
});
