/*
 * Turns points into a code and follows that code through the wallet to the clipboard, then checks
 * that the wallet can be scrolled in a low window. Both tests reach the wallet through openWallet,
 * which needs a signed-in customer and a screen that shows the menu button.
 */
import { expect, type Page } from '@playwright/test';
import { ayse, closeRaffle, mehmet, openSignedIn } from './app.ts';
import { choose, control } from './purchase.ts';
import { test } from './test.ts';

async function openWallet(page: Page) {
  await page.getByLabel('Menü').click();
  await page.getByText('Cüzdanım', { exact: true }).click();
}

test('points become a code, which the customer finds again in his wallet and copies', async ({
  page,
  context,
}) => {
  // Without these permissions the page could be refused when the test reads the clipboard at the
  // end.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openSignedIn(page, ...mehmet);
  await closeRaffle(page);
  await openWallet(page);
  await page.getByText('Puan Dönüştür', { exact: true }).click();
  await choose(page, 'ConvertPoints:platform', 'Kitapçım');
  await control(page, 'ConvertPoints:point').fill('100');
  await control(page, 'ConvertPoints:continueButton').click();
  await control(page, 'ConvertPoints:convertPointsAccept').click();
  // The code is read from the screen, so the wallet, the notice and the clipboard are all compared
  // with the same text.
  const code = await page.getByText(/^VLM-14-/).innerText();

  await page.getByText('Ana Menü').click();
  await openWallet(page);
  await page.getByText('Dönüştürülen Kodlar', { exact: true }).click();
  await expect(page.getByText(code)).toBeVisible();
  await control(page, 'ConvertedCodes:pressable-copyCode').first().click();
  await expect(page.getByText(`${code} kodu başarıyla kopyalandı!`)).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(code);
});

test('who holds his phone sideways still reaches what lies further down', async ({ page }) => {
  await openSignedIn(page, ...ayse);
  await openWallet(page);
  const convert = page.getByRole('button', { name: 'Puan Dönüştür' });
  await expect(convert).toBeInViewport({ ratio: 1 });
  await page.setViewportSize({ width: 844, height: 390 });
  // With a ratio of 1 the whole button has to be in view; a strip of it at the edge does not
  // count.
  await expect(convert).not.toBeInViewport({ ratio: 1 });
  // The wheel acts on what lies under the pointer, so the pointer is first moved into the 844 by
  // 390 window.
  await page.mouse.move(420, 200);
  await page.mouse.wheel(0, 400);
  await expect(convert).toBeInViewport({ ratio: 1 });
});
