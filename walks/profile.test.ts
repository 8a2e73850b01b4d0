/*
 * Signs in, takes a new profile picture with the camera, then adds an e-mail address in a modal
 * and ends on the button of the success modal.
 */
import { fill, press, pressAndPick, signIn } from './customer';

test('a customer changes her picture, and adds an e-mail address', async () => {
  await signIn();
  await press('HeaderWithHamburger:profileButton');
  await pressAndPick('MainProfile:avatar', 'Fotoğraf Çek');
  await press(/SNAP/);
  await press('İletişim Bilgileri');
  await press('ContactInformation:addEmail');
  await fill('ContactInformation:addEmailModalEmail', 'yeni@ornek.com');
  await press('ContactInformation:addEmailModalAddButton');
  await press('ContactInformation:successModalContinue');
});
