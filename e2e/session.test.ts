import { expect } from '@playwright/test';
import { ayse, openSignedIn } from './app.ts';
import { test } from './test.ts';

test('a remembered customer is signed in at the start, until he signs out', async ({ page }) => {
  await openSignedIn(page, ...ayse);
  await expect(page.getByText('Giriş Yap')).toBeHidden();

  await page.getByLabel('Menü').click();
  await expect(page.getByText('Yılmaz')).toBeInViewport();
  await expect(page.getByText('Poliçelerim')).toBeInViewport();

  const logout = page.waitForRequest('**/login/logout');
  await page.getByText('Çıkış Yap').click();
  expect((await logout).postDataJSON()).toEqual({
    token: expect.stringMatching(/.+/),
    refreshToken: expect.stringMatching(/.+/),
  });
  await expect(page.getByText('Giriş Yap')).toBeInViewport();
  await expect(page.getByText('Poliçelerim')).toBeHidden();
});
