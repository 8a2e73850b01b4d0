import { expect, test } from '@playwright/test';
import { analyticsOf } from './app.ts';

test('a new customer sees three slides once, then the home screen', async ({ page }) => {
  const events = analyticsOf(page);
  await page.goto('/');
  await expect(page.getByText('Poliksa')).toBeVisible();

  await expect(page.getByText('Online Poliçe İşlemleri')).toBeInViewport();
  await expect(page.getByTestId('Onboarding:back')).toBeHidden();
  await page.getByTestId('Onboarding:next').click();
  await expect(page.getByText('Kaza Yardım')).toBeInViewport();
  await page.getByTestId('Onboarding:next').click();
  await expect(page.getByText('Hasar Bildirimi')).toBeInViewport();
  await expect(page.getByTestId('Onboarding:skip')).toBeHidden();
  await page.getByTestId('Onboarding:next').click();
  await expect(page.getByText('Giriş Yap')).toBeVisible();
  expect(events.filter((event) => event.startsWith('screen_view'))).toEqual([
    expect.stringContaining('Onboarding'),
    expect.stringContaining('Home'),
  ]);

  await page.reload();
  await expect(page.getByText('Giriş Yap')).toBeVisible();
  await expect(page.getByText('Online Poliçe İşlemleri')).toBeHidden();
});
