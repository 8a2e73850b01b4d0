/*
 * Follows one claim of a signed-in customer through its details: the missing document is uploaded
 * first, then the other tabs are visited in turn. The checks look at what is really in the window,
 * not only at what exists in the page.
 */
import { expect, type Page } from '@playwright/test';
import { ayse, openSignedIn } from './app.ts';
import { test } from './test.ts';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });

test('a customer follows her claim through its tabs, and uploads what it lacks', async ({
  page,
}) => {
  await openSignedIn(page, ...ayse);
  await page.getByLabel('Menü').click();
  await page.getByText('Hasar Dosyalarım').last().click();
  // Hidden matches are dropped before counting, so position 1 is the second claim that can be
  // seen.
  await page.getByText('Detaylar').filter({ visible: true }).nth(1).click();

  const invoice = page.getByText('Servisin düzenlediği onarım faturası');
  await expect(invoice).toBeInViewport();
  await page.getByText('Dosya yüklemek için tıklayınız.').first().click();
  // Waiting starts before the click and is awaited after it. Started later it could miss the
  // event, and awaited here it would hold up the very click that causes it.
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Dosya yükleme üst limiti 5 MB’dır.').click();
  // Four times 16 characters and the ending make a name of 68, long enough to test that it is
  // shown in full on a narrow screen.
  const name = `${'onarim_faturasi_'.repeat(4)}.pdf`;
  const document = { name, mimeType: 'application/pdf', buffer: Buffer.from('%PDF') };
  await (await chooser).setFiles(document);
  await expect(page.getByText(`Dosya adı: ${name}`)).toBeInViewport({ ratio: 1 });
  await page.getByText('Yükle', { exact: true }).click();
  await page.getByText('Dosyanız başarıyla yüklenmiştir').waitFor();
  await page.goBack();
  await expect(page.getByText(/^Güncel Durum/)).toBeInViewport();
  // Once uploaded, the invoice must no longer be asked for.
  await expect(invoice).toBeHidden();

  await tab(page, 'Eksper / Servis Bilgileri').click();
  await expect(page.getByText('Marmara Oto Ekspertiz Hizmetleri')).toBeInViewport();
  // Whoever copies the address gets just that.
  await expect(page.getByText('dosya@marmaraekspertiz.ornek.com', { exact: true })).toBeVisible();
  // It is too long for one line.
  const line = page.getByTestId('Eksper / Servis Bilgileri:claimLine');
  // The whole line has to be in view, not just its beginning.
  await expect(line).toBeInViewport({ ratio: 1 });
  await tab(page, 'İkame Araç Bilgileri').click();
  await expect(page.getByText('Süreyi Uzat')).toBeInViewport();
  await tab(page, 'Ödeme Bilgileri').click();
  await page.getByTestId('Ödeme Bilgileri:claimLine').click();
  await page.getByText('Cam Kırılması - Ayşe Yılmaz').click();
  await expect(page.getByText('Toplam Net Tutar: 7.785,00 TL')).toBeInViewport();
});
