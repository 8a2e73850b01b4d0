/*
 * Starts without signIn: it passes the onboarding, goes from the sign-in page to registration and
 * ticks both texts before continuing. After the code, the popup on the home page is closed first,
 * and then the menu signs her out.
 */
import { enterCode, fill, openFromMenu, press, see } from './customer';

test('somebody new registers, and signs out again', async () => {
  await press('Onboarding:next');
  await press('Onboarding:next');
  await press('Onboarding:next');
  await press('Giriş Yap');
  await press('Kayıt olun');
  await fill('Registration:tckn', '55555555550');
  await fill('Registration:phoneNumber', '5305555555');
  await press('Registration:birthDate');
  await press('Registration:dateSelectButton');
  await press('Registration:userAgreementCheckbox');
  await press('Registration:clarificationTextCheckbox');
  await press('Registration:continueButton');
  await enterCode();
  await press('Home:popupClose');
  await openFromMenu('Çıkış Yap');
  await see('Giriş Yap');
});
