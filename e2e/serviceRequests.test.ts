/*
 * Has a customer ask for two services on one policy, a tow truck and then a locksmith, and looks
 * the first request up again among those of her policy. Both go through the same three helpers:
 * pick the card, pick the policy, confirm. The number returned by the confirmation links the
 * steps, since the second must differ from it and the list must contain it.
 */
import { expect, type Page } from '@playwright/test';
import { ayse, openSignedIn } from './app.ts';
import { control } from './purchase.ts';
import { test } from './test.ts';

// The browser reports this position without asking. The test later expects the same coordinates in
// the address of the request.
test.use({
  permissions: ['geolocation'],
  geolocation: { latitude: 39.9, longitude: 32.86 },
});

const press = (page: Page, text: string) => page.getByText(text, { exact: true }).click();

/** Chooses a service in the row of personal cards, which draws only those near the ones in sight. */
async function askFor(page: Page, service: string) {
  // The wheel scrolls whatever lies under the mouse, so the pointer is first placed over the row:
  // a heading at 20, 400 puts it at 120, 500.
  const heading = page.getByRole('heading', { name: 'BANA ÖZEL' });
  const card = page.getByText(service, { exact: true });
  await heading.scrollIntoViewIfNeeded();
  const { x, y } = (await heading.boundingBox()) ?? { x: 0, y: 0 };
  await page.mouse.move(x + 100, y + 100);
  // A card that is still far away may not exist yet, so it cannot simply be scrolled to. Each
  // round moves the row by 300 pixels and gives the card 300 ms to appear.
  await expect(async () => {
    await page.mouse.wheel(300, 0);
    await expect(card).toBeInViewport({ timeout: 300 });
  }).toPass();
  await card.click();
}

const choosePolicy = (page: Page) => page.getByTestId(/^DamageOperationsPage:policy/).click();

/** Sends what has been filled in, and tells the number that the insurer files it under. */
async function confirm(page: Page) {
  await press(page, 'Onayla');
  const result = page.getByText(/numaralı bildiriminiz başarıyla oluşturulmuştur/);
  // The number is the first word: '4711 numaralı bildiriminiz' gives '4711'.
  return (await result.innerText()).split(' ', 1)[0] ?? '';
}

test('a customer has her car towed from where it stands, then asks for a locksmith', async ({
  page,
}) => {
  await openSignedIn(page, ...ayse);
  await askFor(page, 'ÇEKİCİ TALEBİ');
  await choosePolicy(page);
  await expect(page.getByText(/Çankaya/)).toBeVisible();
  await press(page, 'Devam');
  await press(page, 'Dosya Ekle');
  // The wait for the file dialog begins before the click that opens it, otherwise the event could
  // be lost.
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByText(/^Dosya yükleme üst limiti/).click(),
  ]);
  await chooser.setFiles({ name: 'a.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%') });
  await press(page, 'Yükle');
  const towing = await confirm(page);

  await control(page, 'MessageSuccessOrFail:closeButton').click();
  // The home screen must be back before the next card is looked for.
  await expect(page.getByText('KAMPANYA VE DUYURULAR')).toBeInViewport({ ratio: 1 });
  await askFor(page, 'ÇİLİNGİR SERVİSİ');
  await choosePolicy(page);
  expect(await confirm(page)).not.toBe(towing);
  await control(page, 'MessageSuccessOrFail:closeButton').click();

  await page.getByLabel('Menü').click();
  await press(page, 'Poliçelerim');
  await press(page, 'Araç');
  await control(page, 'InsurancePolicyViewPage:policyDetails/0').first().click();
  await press(page, 'Hizmet Taleplerim');
  await expect(page.getByText(towing)).toBeInViewport();
  await expect(
    page.getByText(/Adres: .*Çankaya.*\(Koordinat: 39\.9, 32\.86\)/).first(),
  ).toBeInViewport();
});
