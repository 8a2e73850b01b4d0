/*
 * Checks what the browser's back button does while windows lie over the app: it closes them one by
 * one, leaves a window alone that cannot be closed, and is not held up by pages opened inside one.
 * The tests watch what is on screen after each step back, not the history itself.
 */
import { expect } from '@playwright/test';
import { ayse, mehmet, openSignedIn, skipOnboarding } from './app.ts';
import { test } from './test.ts';

test('the back button of the browser does what the cross of the front window does', async ({
  page,
}) => {
  await openSignedIn(page, ...mehmet);
  const raffle = page.getByRole('heading', { name: 'Elektrikli Bisiklet Çekilişi' });
  const legalText = page.getByRole('heading', { name: 'Çekiliş Yasal Metni' });
  await page.getByTestId('Home:popupCheckBoxComponent1/0').click();
  await expect(legalText).toBeVisible();

  // The legal text lies over the raffle, so the first step back closes only the text and the
  // second the raffle.
  await page.goBack();
  await expect(legalText).toBeHidden();
  await expect(raffle).toBeVisible();
  await page.goBack();
  await expect(raffle).toBeHidden();
  await expect(page.getByTestId('Home:policyCard/0')).toBeInViewport();
});

test('a window that cannot be closed stays, and so does the app', async ({ page }) => {
  const json = { exceptionMsg: 'Bakımdayız' };
  // Set before signing in, so that the first request for campaigns is already answered with a 503
  // and its message.
  await page.route('**/campaign/campaigns', (route) => route.fulfill({ status: 503, json }));
  await openSignedIn(page, ...ayse);
  const message = page.getByText('Bakımdayız');
  await expect(message).toBeVisible();

  // Repeated, because a single step could succeed merely by using up one history entry.
  for (let press = 0; press < 3; press += 1) {
    await page.goBack();
    await expect(message).toBeInViewport();
  }
});

test('pages that were opened in a window leave nothing in the way of the back button', async ({
  page,
}) => {
  // Each link leads to an anchor and so adds an entry to the history that the frame shares with
  // the app. Pressing both leaves two entries behind when the window closes.
  const body = '<a href="#one">One</a> <a href="#two">Two</a>';
  await page.route('**/legal/**', (route) => route.fulfill({ contentType: 'text/html', body }));
  await skipOnboarding(page);
  await page.getByText('Giriş Yap').click();
  await page.getByText('Kayıt olun').click();
  await page.getByTestId('Registration:userAgreement').click();
  await page.frameLocator('iframe').getByText('One').click();
  await page.frameLocator('iframe').getByText('Two').click();
  await page.getByRole('button', { name: 'Kapat' }).click();
  await expect(page.locator('iframe')).toHaveCount(0);
  // Until the browser's history has followed.
  await page.waitForTimeout(1000);

  // Calls the browser's own function instead of page.goBack, which test.ts has replaced with one
  // that first waits for the history to settle. A single step must reach the sign-in form.
  await page.evaluate(() => window.history.back());
  await expect(page.getByTestId('LogIn:login')).toBeInViewport();
});
