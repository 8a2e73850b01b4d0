/*
 * Checks the personal offers on the home screen: sheets that lie over it, and a card further down
 * that leads into a renewal. Both tests leave the home screen and come back, to see what is still
 * there.
 */
import { expect } from '@playwright/test';
import { ayse, closeRaffle, mehmet, openSignedIn } from './app.ts';
import { test } from './test.ts';

test('sheets over the home screen leave it usable, and stay closed', async ({ page }) => {
  await openSignedIn(page, ...mehmet);
  await closeRaffle(page);
  const mileage = page.getByText('06MDK079');
  const renewal = page.getByText('Size özel yenileme teklifimiz var.');

  await expect(renewal).toBeInViewport();
  await page.getByText('Hepsini Gör').click();
  await expect(renewal).toBeHidden();
  await page.goBack();
  // Two sheets have such a button at this point, and the last belongs to the renewal. Once that is
  // closed only one is left, which is why the later press needs no choice.
  await page.getByTestId('Home:later').last().click();
  await expect(renewal).toBeHidden();
  await expect(mileage).toBeInViewport();
  await page.getByTestId('Home:later').click();
  await expect(mileage).toBeHidden();

  await page.getByTestId('HeaderWithHamburger:notificationButton').click();
  await page.goBack();
  // Waits until the home screen is back, since the sheet would also count as hidden while another
  // page is shown.
  await expect(page.getByText('Hepsini Gör')).toBeInViewport();
  await expect(mileage).toBeHidden();
});

test('a personal card leads into the renewal of its policy', async ({ page }) => {
  await openSignedIn(page, ...ayse);
  const due = page.getByText('DASK, YENİLEME');
  await due.scrollIntoViewIfNeeded();
  await page.getByRole('button', { name: 'Yenile', exact: true }).last().click();
  await expect(page.getByRole('heading', { name: 'DASK Sigortası' })).toBeVisible();

  await page.getByLabel('Geri').click();
  await expect(due).toBeVisible();
});
