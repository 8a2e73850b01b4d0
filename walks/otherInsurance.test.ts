import { followLink, pay, press, see, signIn } from './customer';

test('a customer insures herself against accidents and on the net, but not her phone', async () => {
  await signIn();
  await press('DİĞER');
  await press('FERDİ KAZA');
  await press('InsuranceDetails:checkBoxComponent');
  await press('InsuranceDetails:continueButton');
  await press('InsuranceOffer:continueButton');
  await see('Payment:payButton');

  await followLink('/phoneInsurance');
  await see('Cep Telefonu Sigortası bu cihazda satın alınamamaktadır.');

  await followLink('/push?redirect=sgs-sales');
  await press('InsuranceDetails:checkBoxComponent');
  await press('InsuranceDetails:continueButton');
  await press('CyberOffer:continueButton');
  await pay();
});
