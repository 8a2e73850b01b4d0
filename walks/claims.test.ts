import { press, see, signIn } from './customer';

test('a customer follows a notification to her claim, and uploads what it lacks', async () => {
  await signIn();
  await press('HeaderWithHamburger:notificationButton');
  await press(/Hasar dosyanızda eksik belge var/);
  await press('Eksik evrak eklemek için bu alana dokunun.');
  await press('Dosya yüklemek için tıklayınız.');
  await press('Dosya Ekle');
  await press('Dosya yükleme üst limiti 5 MB’dır.');
  await press('Yükle');
  await press('Onayla');
  await see(/eksik evrak eklemesi tamamlanmıştır/);
});
