/*
 * Opens a question from the menu and goes back, then writes a message in two steps: whom it
 * concerns, then e-mail, category and text. The closing notice is matched by its fixed words, as a
 * number comes before them.
 */
import { choose, fill, openFromMenu, press, see, signIn } from './customer';

test('a customer reads an answer, and writes to the insurer', async () => {
  await signIn();
  await openFromMenu('S.S.S.');
  await press('Kaza yaptım, şimdi ne yapmalıyım?');
  await press('Geri');
  await openFromMenu('Bize Ulaşın');
  await press('ReachUs:sendMessageCard');
  await choose('SendMessage:relative', 'Kendisi');
  await press('SendMessage:confirmButton');
  await fill('SendMessageDetails:email', 'ayse@ornek.com');
  await choose('SendMessageDetails:category', 'Şikayet');
  await fill(
    'SendMessageDetails:messageInput',
    'Poliçemin yenilenmesi hakkında bilgi almak istiyorum. Bana yardımcı olabilir misiniz? Teşekkürler.',
  );
  await press('SendMessageDetails:sendButton');
  await see(/numaralı bildiriminiz başarıyla oluşturulmuştur/);
});
