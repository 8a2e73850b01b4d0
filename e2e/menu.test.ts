/*
 * Checks the menu of a visitor and the ways back to the home screen, by row, browser button and
 * key. Each test starts on the home screen, past the onboarding and without a sign-in. The menu
 * button serves as the sign that the home screen is in front again.
 */
import { expect, type Page } from '@playwright/test';
import { analyticsOf, burak, skipOnboarding } from './app.ts';
import { test } from './test.ts';

/**
 * Needs the home screen in front, with the menu closed. The exact match keeps a row from being
 * mixed up with longer texts that contain its name.
 */
const openMenuAndPress = async (page: Page, row: string) => {
  await page.getByLabel('Menü').click();
  await page.getByText(row, { exact: true }).click();
};

test.beforeEach(({ page }) => skipOnboarding(page));

test('the menu shows a visitor what he can do without signing in', async ({ page }) => {
  await page.getByLabel('Menü').click();
  for (const row of ['Anasayfa', 'Sigorta Satın Al', 'En Yakın', 'Bize Ulaşın', 'S.S.S.']) {
    await expect(page.getByText(row, { exact: true })).toBeInViewport();
  }
  // Asked after the other rows have been seen: a closed menu would pass this check too.
  for (const row of ['Poliçelerim', 'Cüzdanım', 'Hasar Dosyalarım', 'Çıkış Yap']) {
    await expect(page.getByText(row, { exact: true })).toBeHidden();
  }
});

test('a row opens its area, and both are counted', async ({ page }) => {
  const events = analyticsOf(page);
  await openMenuAndPress(page, 'S.S.S.');
  await expect(page.getByRole('heading', { name: 'Sıkça Sorulan Sorular' })).toBeVisible();

  await expect.poll(() => events).toContain('menu_click {"content":"S.S.S."}');
  // Compares just the beginning of the entry, so the rest of the class name and further fields may
  // change.
  await expect
    .poll(() => events)
    .toContainEqual(expect.stringContaining('screen_view {"screen_class":"FrequentlyAskedQ'));
});

test('the home screen that is open is gone back to, not opened once more', async ({ page }) => {
  await openMenuAndPress(page, 'Bize Ulaşın');
  await page.getByText('Mesaj Gönder', { exact: true }).click();
  await page.getByTestId('SendMessage:tckn').fill(burak[0]);
  await page.getByText('Geri Dön').click();

  await expect(page.getByLabel('Menü')).toBeInViewport();
  // Hidden elements are counted too. A second home screen lying beneath the first would bring a
  // second button and fail here.
  await expect(page.getByLabel('Menü')).toHaveCount(1);
});

test('the back button of the browser leads back inside the app', async ({ page }) => {
  await openMenuAndPress(page, 'S.S.S.');
  await expect(page.getByRole('heading', { name: 'Sıkça Sorulan Sorular' })).toBeInViewport();
  await page.goBack();
  await expect(page.getByLabel('Menü')).toBeInViewport();

  await page.getByLabel('Menü').click();
  await expect(page.getByText('Anasayfa')).toBeInViewport();
  // Going back closes the menu and stays in the app. The button must then be free to open it once
  // more.
  await page.goBack();
  await page.getByLabel('Menü').click();
  await expect(page.getByText('Anasayfa')).toBeInViewport();
});

test('the back button of the browser closes what lies over the home screen', async ({ page }) => {
  await page.getByTestId('Home:campaignBubble/0').click();
  await expect(page.getByTestId('Home:closeStories')).toBeVisible();
  // The stories have no page of their own to leave, yet going back must remove them and keep the
  // home screen.
  await page.goBack();
  await expect(page.getByTestId('Home:closeStories')).toBeHidden();
  await expect(page.getByLabel('Menü')).toBeInViewport();
});

test('the tab key leads through the menu while it is open, and passes by it else', async ({
  page,
}) => {
  // With the menu closed, the first stop is its button. Once it is open, the next stop is its
  // first row, and Escape gives the focus back to the button.
  await page.keyboard.press('Tab');
  await expect(page.getByLabel('Menü')).toBeFocused();
  await page.keyboard.press('Enter');
  await page.keyboard.press('Tab');
  await expect(page.getByTestId('Home:menuHome')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByLabel('Menü')).toBeFocused();
});
