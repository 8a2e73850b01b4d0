import { expect, type Page, test } from '@playwright/test';
import { ayse, openSignedIn } from './app.ts';
import { control } from './purchase.ts';

test.use({
  permissions: ['geolocation'],
  geolocation: { latitude: 39.9, longitude: 32.86 },
});

const press = (page: Page, text: string) => page.getByText(text, { exact: true }).click();

const policy = (page: Page) => page.getByTestId(/^DamageOperationsPage:policy/);

/** Sends what has been filled in, and tells the number that the insurer files it under. */
async function confirm(page: Page) {
  await press(page, 'Onayla');
  const result = page.getByText(/numaralı bildiriminiz başarıyla oluşturulmuştur/);
  return (await result.innerText()).split(' ', 1)[0] ?? '';
}

test('a customer has her car towed from where it stands, then asks for a locksmith', async ({
  page,
}) => {
  await openSignedIn(page, ...ayse);
  await press(page, 'ÇEKİCİ TALEBİ');
  await policy(page).filter({ hasText: 'AYS186' }).click();
  await expect(page.getByText(/Çankaya/)).toBeVisible();
  await press(page, 'Devam');
  await press(page, 'Dosya Ekle');
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByText(/^Dosya yükleme üst limiti/).click(),
  ]);
  await chooser.setFiles({ name: 'a.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%') });
  await press(page, 'Yükle');
  const towing = await confirm(page);

  await control(page, 'MessageSuccessOrFail:closeButton').click();
  // The row draws no more cards than those near the ones in sight.
  await page.getByText('ÖZEL ONARIM TEKNİKLERİ', { exact: true }).scrollIntoViewIfNeeded();
  await press(page, 'ÇİLİNGİR SERVİSİ');
  await policy(page).click();
  expect(await confirm(page)).not.toBe(towing);
  await control(page, 'MessageSuccessOrFail:closeButton').click();

  await page.getByLabel('Menü').click();
  await press(page, 'Poliçelerim');
  await press(page, 'Araç');
  await control(page, 'InsurancePolicyViewPage:policyDetails/0').first().click();
  await press(page, 'Hizmet Taleplerim');
  await expect(page.getByText(towing)).toBeInViewport();
  await expect(page.getByText(/Adres: .*Çankaya.*\(Koordinat: 39\.9, 32\.86\)/)).toBeInViewport();
});
