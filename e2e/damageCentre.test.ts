/*
 * Lets a signed-in customer look up her claims in several ways and add a document that is missing.
 * Each test starts signed in on the home screen. The first moves between home, menu, tabs and
 * assistant and checks each time that the right claims are in view; the second makes the back-end
 * refuse once.
 */
import { expect } from '@playwright/test';
import { ayse, openSignedIn } from './app.ts';
import { test } from './test.ts';

test.beforeEach(({ page }) => openSignedIn(page, ...ayse));

test('a customer finds her claims, and asks the assistant about one', async ({ page }) => {
  await page.getByTestId('Home:damageCentralCategories/99001').click();
  // The same claim has to be found twice: by the shortcut on the home screen and by the menu.
  const damagedHome = page.getByText('YENİ NESİL KONUT PAKETİ');
  await expect(damagedHome).toBeInViewport();
  await page.goBack();
  await page.getByLabel('Menü').click();
  await page.getByText('Hasar Dosyalarım').last().click();
  await expect(damagedHome).toBeInViewport();
  await page.getByRole('tab', { name: 'Kapalı Dosyalar' }).click();
  await expect(page.getByText('TARVO KASKO SİGORTASI')).toBeInViewport();

  await page.getByRole('button', { name: 'Asistan' }).click();
  await page.getByText('Hasar dosyalarım ne durumda?').click();
  // The name has to begin with these words, so a button that merely contains them is not pressed.
  await page.getByRole('button', { name: /^KASKO SİGORTASI/ }).click();
  await expect(page.getByText('Çarpışma: Onarım devam ediyor.')).toBeInViewport();
  await page.goBack();
  // After the assistant the closed claims must still be on show, not the first tab.
  await expect(page.getByText('TARVO KASKO SİGORTASI')).toBeInViewport();
});

test('a document that a notification asks for is refused, and sent again', async ({ page }) => {
  await page.getByTestId('HeaderWithHamburger:notificationButton').click();
  await page.getByText('Hasar dosyanızda eksik belge var').click();
  await page.getByText('Eksik evrak eklemek için bu alana dokunun.').click();
  await page.getByText('Dosya yüklemek için tıklayınız.').last().click();

  await page.getByText('Dosya Ekle', { exact: true }).click();
  // Listening for the file dialog starts before the press that opens it.
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Dosya yükleme üst limiti 5 MB’dır.').click();
  const document = { name: 'ruhsat.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF') };
  await (await chooser).setFiles(document);
  await page.getByText('Yükle', { exact: true }).click();

  const refusal = { status: false, resultMessage: 'Dosya okunamadı.' };
  // Only the first attempt gets the refusal; the second one goes through to the back-end.
  await page.route(/addMissingDocument/, (route) => route.fulfill({ json: refusal }), { times: 1 });
  await page.getByText('Onayla', { exact: true }).click();
  await expect(page.getByText('Dosya okunamadı.')).toBeInViewport();
  await page.goBack();
  // The document is not chosen again: the form must have kept it through the refusal.
  await page.getByText('Onayla', { exact: true }).click();
  await expect(page.getByText('eksik evrak eklemesi tamamlanmıştır')).toBeInViewport();
});
