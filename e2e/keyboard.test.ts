import { expect, type Locator, type Page } from '@playwright/test';
import { ayse, openSignedIn, skipOnboarding } from './app.ts';
import { test } from './test.ts';

/** Goes on with the tab key until the control has the focus. */
async function tabTo(page: Page, control: Locator) {
  for (let presses = 0; presses < 40; presses += 1) {
    await page.keyboard.press('Tab');
    if (await control.evaluate((element) => element === document.activeElement)) return;
  }
  throw new Error(`The tab key does not lead to ${control}`);
}

test('somebody registers with the keyboard alone, and hears where he is', async ({ page }) => {
  await skipOnboarding(page);
  await expect(page).toHaveTitle('Poliksa');
  await page.getByRole('button', { name: 'Giriş Yap' }).focus();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'Giriş Yap' })).toBeFocused();
  await expect(page).toHaveTitle('Giriş Yap');

  await tabTo(page, page.getByRole('link', { name: 'Kayıt olun' }));
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'Kayıt Ol' })).toBeFocused();

  const agreement = page.getByRole('checkbox', { name: 'Kullanıcı Sözleşmesini onaylıyorum.' });
  await tabTo(page, agreement);
  await page.keyboard.press('Space');
  await expect(agreement).toBeChecked();
  const link = page.getByTestId('Registration:userAgreement');
  await tabTo(page, link);
  await page.keyboard.press('Enter');
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(link).toBeFocused();
});

test('the tab key stops at what a personal card offers, not at the card', async ({ page }) => {
  await openSignedIn(page, ...ayse);
  await page.getByTestId('Home:applyPermissionBanaOzel').focus();
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', { name: 'İNCELE' })).toBeFocused();
});
