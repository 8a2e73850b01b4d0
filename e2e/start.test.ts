import { expect } from '@playwright/test';
import { analyticsOf, skipOnboarding } from './app.ts';
import { test } from './test.ts';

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

test('the home screen is drawn behind the splash, but begins when it is seen', async ({ page }) => {
  const asked: string[] = [];
  page.on('request', (request) => asked.push(new URL(request.url()).pathname));
  await page.addInitScript(() => localStorage.setItem('poliksa.hasSeenOnboarding', 'true'));
  await page.clock.install({ time: 0 });
  await page.clock.pauseAt(60_000);
  await page.goto('/yesilkart');
  const home = page.getByText('ÜRÜN VE TEKLİFLERİMİZ');
  await expect(home).toBeAttached();
  await expect(home).toBeHidden();
  expect(asked).not.toContain('/maintenance/mode');

  await page.clock.resume();
  await expect(page.getByText('Yeşil Kart Sigortası')).toBeVisible();
  expect(asked.filter((path) => path === '/maintenance/mode')).toHaveLength(1);
});

test('areas one press away are there before they are opened', async ({ page }) => {
  // They come one after the other, this one after the products.
  const campaigns = page.waitForResponse('**/ListAllCampaigns-*.js');
  await skipOnboarding(page);
  await campaigns;
  await page.route('**/*.js', (route) => route.abort());
  await page.getByText('ARAÇ', { exact: true }).click();
  await expect(page.getByText('KASKO', { exact: true })).toBeVisible();
});

test('who has to wait for an area can go back', async ({ page }) => {
  // A busy phone fetches nothing ahead.
  await page.addInitScript(() => {
    window.requestIdleCallback = () => 0;
  });
  await skipOnboarding(page);
  await page.route('**/*.js', (route) => route.abort());
  await page.getByText('ARAÇ', { exact: true }).click();
  await expect(page.getByRole('progressbar', { name: 'Yükleniyor' })).toBeInViewport();
  await page.getByLabel('Geri').click();
  await expect(page.getByText('Giriş Yap')).toBeInViewport();
});

test.describe('on a tablet', () => {
  test.use({ viewport: { width: 820, height: 1180 }, isMobile: true });

  test('the app fills the height', async ({ page }) => {
    await page.goto('/');
    const next = page.frameLocator('iframe').getByTestId('Onboarding:next');
    await expect(next).toBeInViewport();
    const place = await page.locator('iframe').boundingBox();
    expect(place).toMatchObject({ y: 0, height: 1180, width: 600 });
  });
});

test('a low window scrolls over a phone that is as high as ever', async ({ page }) => {
  await page.setViewportSize({ width: 900, height: 450 });
  await page.goto('/');
  const next = page.frameLocator('iframe').getByTestId('Onboarding:next');
  await expect(next).toBeVisible();
  await expect(next).not.toBeInViewport();
  await page.mouse.move(450, 200);
  await page.mouse.wheel(0, 500);
  await expect(next).toBeInViewport();
});
