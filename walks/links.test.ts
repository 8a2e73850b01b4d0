import { followLink, press, see } from './customer';
import { reopen } from './phone';

test('each link is followed once, whether it opens the app or comes later', async () => {
  await followLink('/yesilkart');
  await see('Yeşil Kart Sigortası');
  await reopen();
  await press('Onboarding:skip');
  await see('Giriş Yap');

  await reopen();
  for (const [link, product] of [
    ['/kasko', 'Kasko Sigortası'],
    ['/trafik', 'Trafik Sigortası'],
  ] as const) {
    await followLink(link);
    await see(product);
    await press('Geri');
    await see('Giriş Yap');
  }
});
