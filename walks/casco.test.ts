import { choose, fill, pay, press, signIn } from './customer';

test('a customer insures a car that has had no casco so far', async () => {
  await signIn();
  await press('ARAÇ');
  await press('KASKO');
  await press('Yeni Teklif Oluştur');
  await choose('CascoInsurance:processType', 'Plakam Var');
  await choose(
    'CascoInsurance:processTypeWithPlate',
    'Kasko Poliçem Yok, Yeni Poliçe Yapmak İstiyorum',
  );
  await choose('CascoInsurance:cityCode', '34');
  await fill('CascoInsurance:plate', 'PAY146');
  await press('CascoInsurance:checkBoxComponent');
  await press('CascoInsurance:continueButton');
  await press('ActiveCascoPolicy:continueButton');
  await press('CarInfo:checkBoxComponent');
  await press('CarInfo:continueButton');
  await press('ProcessChannelSelectionNew:continueButton');
  await press('KKBScorePage:option/1');
  await press('KKBScorePage:continueButton');
  await press('ChoosePolicy:continueButton');
  await pay();
});
