/*
 * Pulls a policy row aside to ask for a tow truck, looks for Çankaya in the place shown, attaches
 * a file and confirms.
 */
import { press, pullRow, see, signIn } from './customer';

test('a customer has her car towed from where it stands', async () => {
  await signIn();
  await pullRow('KASKO, YENİLEME');
  await press('ÇEKİCİ TALEBİ');
  await press('KASKO SİGORTASI');
  await see(/Çankaya/);
  await press('Devam');
  await press('Dosya Ekle');
  await press(/^Dosya yükleme üst limiti/);
  await press('Yükle');
  await press('Onayla');
  await see(/numaralı bildiriminiz başarıyla oluşturulmuştur/);
});
