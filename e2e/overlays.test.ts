/*
 * Checks what lies over a page, such as dialogs, toasts, a foreign web page, a PDF and a legal
 * text, on the overlays page of the gallery instead of in the app. Each test starts on that page
 * afresh and opens its overlay by the text of a button. Where an overlay loads something, the test
 * answers the request itself, so the route has to be in place before the press.
 */
import { expect } from '@playwright/test';
import { pdf } from '../backend/data/pdf.ts';
import { GALLERY } from './places.ts';
import { test } from './test.ts';

// The full address is needed because the configured base address is that of the app, while the
// gallery is served on a port of its own.
test.beforeEach(({ page }) => page.goto(`${GALLERY.address}/overlays`));

test('a foreign page in the app reaches neither the app nor its storage', async ({ page }) => {
  // Runs inside the embedded page. An attempt that is denied throws and is left out, so the list
  // names only those that worked. The result is written into the body, where the test can read it
  // from outside.
  const attempts = `
    const attempts = {
      app: () => parent.document.title,
      storage: () => localStorage.length,
      address: () => { top.location = 'about:blank'; },
    };
    const succeeded = Object.keys(attempts).filter((name) => {
      try { attempts[name](); return true; } catch { return false; }
    });
    const opened = window.open('https://ornek.example') !== null;
    document.body.textContent = JSON.stringify({ succeeded, opened });
  `;
  await page.route('**/controls', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<body><script>${attempts}</script></body>`,
    }),
  );
  await page.getByText('Web sayfası').click();
  // Also proves that the script has run at all: had it been blocked, the body would never hold
  // this text.
  await expect(page.frameLocator('iframe').locator('body')).toHaveText(
    '{"succeeded":[],"opened":false}',
  );
});

test('a PDF document can be read, and its small print enlarged', async ({ page }) => {
  await page.route('**/belge.pdf', (route) =>
    route.fulfill({ contentType: 'application/pdf', body: pdf('BİLGİLENDİRME FORMU', []) }),
  );
  await page.getByText('Belge', { exact: true }).click();
  // The words are found as text inside the canvas element, not in its pixels, so the viewer has to
  // put them there.
  const sheet = page.locator('canvas');
  await expect(sheet).toContainText('BİLGİLENDİRME FORMU');

  // Gives undefined while there is no sheet to measure, which lets the polls below go on instead
  // of failing.
  const width = async () => (await sheet.boundingBox())?.width;
  await expect.poll(width).toBe(374);
  // On a busy machine one of two taps can meet a page that is just being drawn anew.
  for (const enlarged of [374 * 2.5, 374]) {
    // Enlarges to 935 pixels in the first round and goes back to 374 in the second. The short wait
    // of 2 seconds lets a missed double tap be repeated soon.
    await expect(async () => {
      await sheet.dblclick();
      await expect.poll(width, { timeout: 2000 }).toBe(enlarged);
    }).toPass();
  }
  // With the control key held, the wheel zooms instead of scrolling. The width starts from the 374
  // that the loop has left.
  await page.keyboard.down('Control');
  await page.mouse.wheel(0, -100);
  await expect.poll(width).toBeGreaterThan(400);
});

test('a toast shows above an open dialog', async ({ page }) => {
  await page.getByText('Uyarı, sonra bildirim').click();
  const dialog = page.getByRole('dialog', { name: 'Hediye Kodunuz' });
  // Looked for inside the dialog, so a toast that is rendered elsewhere in the page would not be
  // found.
  await expect(dialog.getByText('Kod kopyalandı!')).toBeInViewport();
});

test('a double click leaves the message that it has brought, a later one beside it does not', async ({
  page,
}) => {
  await page.getByText('Kurala aykırı').dblclick();
  const message = page.getByRole('alertdialog', { name: 'Hata' });
  // A message closed by the second click would need a moment to go, and without this pause the
  // check below could pass too early.
  await page.waitForTimeout(300);
  await expect(message).toBeVisible();
  // Clicks near the corner, beside the message, and repeats that until one of the clicks closes
  // it.
  await expect(async () => {
    await page.mouse.click(20, 20);
    await expect(message).toBeHidden({ timeout: 100 });
  }).toPass();
});

test('a long message leaves all answers on a small screen', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await page.getByText('Uzun uyarı').click();
  for (const control of ['warningClose', 'warningContinue', 'warningCancel']) {
    // A ratio of 1 asks for the whole button, so one that is cut off at the edge fails.
    await expect(page.getByTestId(`:${control}/0`)).toBeInViewport({ ratio: 1 });
  }
  await expect(page.getByText('Vazgeç')).toBeInViewport({ ratio: 1 });
});

test('a draw can be joined once its legal text was scrolled to the end', async ({ page }) => {
  await page.getByText('Giriş yap').click();
  await page.getByText('Çekiliş', { exact: true }).click();
  await page.getByTestId(':popupCheckBoxComponent/0').click();
  await page.getByTestId(':popupCheckBoxComponent1/0').click();

  const approve = page.getByTestId(':acceptanceApprove/0');
  await expect(approve).toBeDisabled();
  // The wheel acts on what lies under the pointer, so the pointer has to be over the text first.
  await page.getByTestId('legalText').hover();
  // Far more than the text is long, as scrolling stops at the end by itself.
  await page.mouse.wheel(0, 100_000);
  await approve.click();

  // The box was pressed before, but it is the approval of the text that has to leave it ticked.
  await expect(page.getByTestId(':popupCheckBoxComponent1/0')).toBeChecked();
  await page.getByTestId(':popupContinue/0').click();
  await expect(page.getByText('Araba Çekilişi')).toBeHidden();
});
