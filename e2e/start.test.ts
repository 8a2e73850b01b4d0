/*
 * Checks how the app starts: the onboarding slides, the splash, the code fetched ahead for other
 * areas, and the place of the app in windows of many sizes. Several tests prepare the page before
 * it opens, by listeners, stored values, a stopped clock or a replaced browser function, because
 * the start itself is what they observe. Others block scripts only after the home screen is there,
 * to tell code that was already loaded from code that still has to come.
 */
import { expect } from '@playwright/test';
import { analyticsOf, skipOnboarding } from './app.ts';
import { test } from './test.ts';

test('a new customer sees three slides once, then the home screen', async ({ page }) => {
  // Asked for before the page opens, so that the first screen_view can be among the events.
  const events = analyticsOf(page);
  await page.goto('/');
  await expect(page.getByText('Poliksa')).toBeVisible();

  // Being in the viewport is the stricter check: an element that lies outside the window still
  // counts as visible.
  await expect(page.getByText('Online Poliçe İşlemleri')).toBeInViewport();
  await expect(page.getByTestId('Onboarding:back')).toBeHidden();
  await page.getByTestId('Onboarding:next').click();
  await expect(page.getByText('Kaza Yardım')).toBeInViewport();
  await page.getByTestId('Onboarding:next').click();
  await expect(page.getByText('Hasar Bildirimi')).toBeInViewport();
  await expect(page.getByTestId('Onboarding:skip')).toBeHidden();
  await page.getByTestId('Onboarding:next').click();
  await expect(page.getByText('Giriş Yap')).toBeVisible();
  // The list must match in number and order, so a screen_view for each slide, or a second one for
  // the home screen, would fail.
  expect(events.filter((event) => event.startsWith('screen_view'))).toEqual([
    expect.stringContaining('Onboarding'),
    expect.stringContaining('Home'),
  ]);

  // A reload keeps the browser's storage. The home screen is awaited first, because the slide
  // would also count as hidden on a page that is still empty.
  await page.reload();
  await expect(page.getByText('Giriş Yap')).toBeVisible();
  await expect(page.getByText('Online Poliçe İşlemleri')).toBeHidden();
});

test('the home screen is drawn behind the splash, but begins when it is seen', async ({ page }) => {
  const asked: string[] = [];
  page.on('request', (request) => asked.push(new URL(request.url()).pathname));
  await page.addInitScript(() => localStorage.setItem('poliksa.hasSeenOnboarding', 'true'));
  // The clock has to be stopped before the page opens. The page's timers then stand still at 60
  // seconds, and the splash stays for as long as the checks below need.
  await page.clock.install({ time: 0 });
  await page.clock.pauseAt(60_000);
  await page.goto('/yesilkart');
  const home = page.getByText('ÜRÜN VE TEKLİFLERİMİZ');
  // Attached but hidden means that the home screen is already in the document, though not yet to
  // be seen.
  await expect(home).toBeAttached();
  await expect(home).toBeHidden();
  expect(asked).not.toContain('/maintenance/mode');

  await page.clock.resume();
  await expect(page.getByText('Yeşil Kart Sigortası')).toBeVisible();
  // Exactly one request: none while the splash was up, and no second one once the home screen is
  // seen.
  expect(asked.filter((path) => path === '/maintenance/mode')).toHaveLength(1);
});

test('areas one press away are there before they are opened', async ({ page }) => {
  // They come one after the other, this one after the products.
  const campaigns = page.waitForResponse('**/ListAllCampaigns-*.js');
  await skipOnboarding(page);
  await campaigns;
  // From here on no script can be fetched, so the area opens only if its code has arrived before
  // the press.
  await page.route('**/*.js', (route) => route.abort());
  await page.getByText('ARAÇ', { exact: true }).click();
  await expect(page.getByText('KASKO', { exact: true })).toBeVisible();
});

test('who has to wait for an area can go back', async ({ page }) => {
  // A busy phone fetches nothing ahead.
  await page.addInitScript(() => {
    // Takes the callback and does not run it, so work put off until the browser is idle does not
    // happen. The 0 stands in for the usual handle.
    window.requestIdleCallback = () => 0;
  });
  await skipOnboarding(page);
  await page.route('**/*.js', (route) => route.abort());
  await page.getByText('ARAÇ', { exact: true }).click();
  await expect(page.getByRole('progressbar', { name: 'Yükleniyor' })).toBeInViewport();
  await page.getByLabel('Geri').click();
  await expect(page.getByText('Giriş Yap')).toBeInViewport();
});

/** Where the app stands in windows of several sizes. */
const places = {
  'at a computer': [
    { window: [390, 844], app: { x: 0, y: 0, width: 390, height: 844 } },
    { window: [540, 800], app: { x: 0, y: 0, width: 540, height: 800 } },
    { window: [560, 800], app: { x: 85, y: 26, width: 390, height: 748 } },
    { window: [1366, 643], app: { x: 488, y: 26, width: 390, height: 591 } },
    { window: [1920, 1080], app: { x: 765, y: 118, width: 390, height: 844 } },
    // The laptop again, with everything twice as large.
    { window: [683, 321], app: { x: 71.5, y: 0, width: 540, height: 321 } },
  ],
  'with a finger': [
    { window: [390, 844], app: { x: 0, y: 0, width: 390, height: 844 } },
    { window: [844, 390], app: { x: 152, y: 0, width: 540, height: 390 } },
    { window: [820, 1180], app: { x: 140, y: 0, width: 540, height: 1180 } },
  ],
} as const;

for (const [where, sizes] of Object.entries(places)) {
  test.describe(where, () => {
    // The touch settings belong to the browser context, so they are set for the whole group and
    // not inside the test.
    const hasTouch = where === 'with a finger';
    test.use({ hasTouch, isMobile: hasTouch });

    test('the app stays whole in a window that changes, and loses nothing', async ({ page }) => {
      await skipOnboarding(page);
      const cars = page.getByText('ARAÇ', { exact: true });
      // Polling gives the layout time to follow each resize, and the box must then match exactly.
      // In the 1366 by 643 window the app is 390 wide and centred, (1366 - 390) / 2 = 488, and a
      // margin of 26 above and below leaves 643 - 52 = 591.
      for (const { window, app } of sizes) {
        await page.setViewportSize({ width: window[0], height: window[1] });
        await expect.poll(() => page.locator('body').boundingBox()).toEqual(app);
        // Nothing lies over it.
        await cars.click({ trial: true });
      }
      await cars.click();
      await page.getByText('KASKO', { exact: true }).click();
      const tckn = page.getByTestId(/:tckn/);
      await tckn.fill('123');
      // Goes through the sizes once more with a half-filled form. If a resize built the screen
      // anew, the 123 would be gone.
      for (const { window } of sizes) {
        await page.setViewportSize({ width: window[0], height: window[1] });
        await expect(tckn).toHaveValue('123');
        await tckn.click({ trial: true });
      }
    });
  });
}
