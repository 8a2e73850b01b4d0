import { choose, fill, pay, press, signIn } from './customer';

test('a customer buys a green card, and has it sent', async () => {
  await signIn();
  await press('ARAÇ');
  await press('YEŞİL KART');
  await choose('GreenCardFlow:cityCode', '35');
  await fill('GreenCardFlow:plate', 'IZM35');
  await press('GreenCardFlow:checkBoxComponent');
  await press('GreenCardFlow:continue');
  await choose('PolicyShippingAddress:shippingCity', 'Ankara');
  await choose('PolicyShippingAddress:shippingCounty', 'Çankaya');
  await fill('PolicyShippingAddress:shippingAddress', 'Deniz Sokak 4/2');
  await press('PolicyShippingAddress:continue');
  await pay();
});
