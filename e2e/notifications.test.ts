/*
 * Tries the gestures of the notifications and of the gift vouchers with a mouse, each test
 * starting with a signed-in customer. `drag` serves the list, for pulling a row aside as well as
 * pulling the list down, while scratching needs a path of its own.
 */
import { expect, type Locator, type Page } from '@playwright/test';
import { ayse, openSignedIn } from './app.ts';
import { test } from './test.ts';

/**
 * Drags from the middle of the element. A box at (20, 100) of 300 by 60 starts at (170, 130), and
 * `by` { x: -120, y: 4 } ends at (50, 134). The eight steps give the page moves to follow on the
 * way.
 */
async function drag(page: Page, from: Locator, by: { x: number; y: number }) {
  const box = await from.boundingBox();
  if (!box) throw new Error('There is nothing to drag.');
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + by.x, y + by.y, { steps: 8 });
  await page.mouse.up();
}

test.beforeEach(({ page }) => openSignedIn(page, ...ayse));

test('a notification is opened and read, another one is deleted', async ({ page }) => {
  await page.getByTestId('HeaderWithHamburger:notificationButton').click();
  const debt = page.getByText('bu ayki taksiti ödeme bekliyor');
  await expect(debt).toHaveCSS('font-family', /Bold/);
  await debt.click();
  await expect(page.getByRole('heading', { name: 'Ödeme Bilgilerim' })).toBeInViewport();
  await page.goBack();
  // The weight of the font tells whether it was read: bold before it was opened, regular after.
  await expect(debt).toHaveCSS('font-family', /Regular/);

  const ended = page.getByText('Konut poliçeniz sona erdi');
  await drag(page, ended, { x: -120, y: 4 });
  await page.getByTestId('Notifications:notificationDelete/4').click();
  await expect(ended).toBeHidden();

  // Waiting starts before the pull, so that a quick answer is not missed. The deleted notification
  // must stay away after the list has been fetched again.
  const answer = page.waitForResponse(/checkNotifications/);
  await drag(page, debt, { x: 3, y: 110 });
  await answer;
  await expect(debt).toBeInViewport();
  await expect(ended).toBeHidden();
});

test('the code of a gift voucher is scratched free by a fast finger, or revealed by a key', async ({
  page,
  context,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await page.getByText('İNCELE').click();
  await page.getByText('KODU GÖSTER').first().click();

  const foil = await page.locator('canvas').boundingBox();
  if (!foil) throw new Error('There is nothing to scratch.');
  await page.mouse.move(foil.x, foil.y + 6);
  await page.mouse.down();
  for (let y = 6; y < foil.height; y += 12) {
    await page.mouse.move(foil.x, foil.y + y);
    await page.mouse.move(foil.x + foil.width, foil.y + y, { steps: 3 });
  }
  await page.mouse.up();
  await expect(page.getByText('Kod kopyalandı!')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('MVR-7K2P-94');

  await page.goBack();
  await page.getByText('KODU GÖSTER').nth(1).click();
  await page.getByRole('button', { name: 'Kazımadan göster' }).press('Enter');
  await expect(page.getByRole('button', { name: 'Kazımadan göster' })).toBeHidden();
  // The clipboard still holds the first code until the second is copied, so it is read repeatedly.
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toBe('MVR-5T9B-62');
});
