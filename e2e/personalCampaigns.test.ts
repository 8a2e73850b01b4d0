/*
 * Covers the campaigns a signed-in customer can join, from the raffle on the home screen and from
 * the menu, and the codes he gets for them. Customers who are offered the raffle have to close it
 * before they can go on, except in the test that joins it. Which customer signs in decides which
 * campaigns and codes there are.
 */
import { expect, type Page } from '@playwright/test';
import { analyticsOf, ayse, burak, closeRaffle, mehmet, openSignedIn, register } from './app.ts';
import { test } from './test.ts';

async function openCampaigns(page: Page) {
  await page.getByLabel('Menü').click();
  await page.getByText('Kampanyalar', { exact: true }).click();
}

const goBack = (page: Page) => page.getByLabel('Geri').last().click();

test('the customer joins the raffle that the home screen offers him', async ({ page }) => {
  await register(page, ...burak);
  await openSignedIn(page, ...burak);
  await page.getByTestId('Home:popupCheckBoxComponent/0').click();
  await page.getByText('yasal metni').click();
  // The wheel scrolls what is under the pointer, and the long way brings the text to its end
  // before it is approved.
  await page.getByTestId('legalText').hover();
  await page.mouse.wheel(0, 100_000);
  await page.getByText('Onaylıyorum').click();
  await page.getByText('Çekilişe Katıl', { exact: true }).click();
  await expect(page.getByText('Tebrikler!')).toBeVisible();
  await page.getByText('Ana Menü').click();
  await expect(page.getByText('Tebrikler!')).toBeHidden();
});

test('a campaign from the menu is joined after a look at its conditions', async ({ page }) => {
  // Has to start before the sign-in, so that no event of the visit is missed.
  const analytics = analyticsOf(page);
  await openSignedIn(page, ...mehmet);
  await closeRaffle(page);
  await openCampaigns(page);
  await page.getByText('Ücretsiz Check-up').click();
  await page.getByText('Kampanya Koşullarını Görüntüle').click();
  await expect(page.getByText('en az üç gün önce')).toBeVisible();
  // In a hurry. It leads back by one screen all the same.
  await page.getByLabel('Geri').last().dblclick();

  // Also shows that the double click went back just once: one screen further there would be no
  // such button.
  await page.getByText('Kampanya’ya Katıl', { exact: true }).click();
  await page.getByText('Tamam', { exact: true }).click();
  // After joining, the button stays but says so and can no longer be pressed.
  await expect(page.getByText('Kampanya’ya Katılım Sağladınız')).toBeDisabled();
  expect(analytics).toContain('campaign_code_generate {"success":true}');
});

test('the codes of a joined campaign are copied, or the customer hears why there are none', async ({
  page,
  context,
}) => {
  // Reading is needed for the test's own look at the clipboard below, writing for the copy button.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openSignedIn(page, ...mehmet);
  await closeRaffle(page);
  await page.getByTestId('HeaderWithHamburger:profileButton').click();
  await page.getByText('Kupon Kodlarım').click();

  await page.getByText('Çarşıpark Alışveriş Kuponu').click();
  await page.getByText('Kupon Kodunu Al').click();
  await expect(page.getByText('Kupon Kodunuz: CRS-100-4F7K')).toBeVisible();
  // The campaign has several codes. The last button is pressed while the code checked above is
  // another one, so the clipboard shows whether a button copies its own code, 8R3Z, and not simply
  // 4F7K.
  await page.getByText('KOPYALA').last().click();
  await expect(page.getByText('Kopyalandı')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('CRS-100-8R3Z');
  // The notice has to go away by itself.
  await expect(page.getByText('Kopyalandı')).toBeHidden();

  await goBack(page);
  await page.getByText('Sinemaks’ta İki Bilet').click();
  await page.getByText('Kupon Kodunu Al').click();
  // This campaign has run out of codes, and the customer is told so where the other one showed its
  // codes.
  await expect(page.getByText('Kampanya kodları tükenmiştir.')).toBeVisible();
});

test('the last campaign can be scrolled to on a small phone', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await openSignedIn(page, ...ayse);
  await openCampaigns(page);
  const last = page.getByText('Havalimanında Özel Salon');
  // Makes sure that there is something to scroll. If the list fitted on the screen, the test would
  // prove nothing.
  await expect(last).not.toBeInViewport();
  await page.getByText('Patili Dostlara Mama').hover();
  await page.mouse.wheel(0, 2000);
  await expect(last).toBeInViewport({ ratio: 1 });
});
