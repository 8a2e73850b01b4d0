/*
 * Looks through the policies of one customer by category, down to their details and service
 * requests, and checks that lists, tabs and links leave each other's state alone. openPolicies
 * signs in and opens a category, so whatever has to watch or change the traffic is set up before
 * it is called.
 */
import { expect, type Page } from '@playwright/test';
import { analyticsOf, ayse, changeAnswer, openSignedIn } from './app.ts';
import { control } from './purchase.ts';
import { test } from './test.ts';

async function openPolicies(page: Page, category: string) {
  await openSignedIn(page, ...ayse);
  await page.getByLabel('Menü').click();
  await page.getByText('Poliçelerim', { exact: true }).click();
  await control(page, `InsurancePoliciesMainPage:categories/${category}`).click();
}

/**
 * These numbers are the last part of the category buttons' test ids, not of a policy.
 */
const VEHICLE = '1001';
const RESIDENCE = '1004';

test('a customer looks through the policies of her cars, and what she asked for on one', async ({
  page,
}) => {
  const events = analyticsOf(page);
  await openPolicies(page, VEHICLE);
  // Items taken out of an array can be undefined for the type checker, hence the question marks
  // below. Were a tab really missing, its click would still fail, as a locator is always there.
  const [current, past] = ['Güncel', 'Geçmiş'].map((name) => page.getByRole('tab', { name }));
  await past?.click();
  await expect(page.getByText('bir yıl önce')).toBeInViewport();
  await current?.click();
  await control(page, 'InsurancePolicyViewPage:policyDetails/1').click();

  await expect(page.getByRole('heading', { name: 'Zorunlu Trafik Sigortası' })).toBeInViewport();
  await page.getByText('Hizmet Taleplerim').click();
  await expect(page.getByText('Özel Onarım Teknikleri')).toBeInViewport();
  await page.getByRole('tab', { name: 'Kapalı Talepler' }).click();
  await expect(page.getByText('Çekici Talebi')).toBeInViewport();
  // Not just out of view but absent: this request must not be listed under the policy of the car.
  await expect(page.getByText('Kombi - Klima Servisi')).toHaveCount(0);
  // Events may be recorded a little later than the click, so the growing list is asked again until
  // the exact entry is in it.
  await expect
    .poll(() => events)
    .toContain(
      'policy_menu_click {"policy_name":"Zorunlu Trafik Sigortası","detail":"Hizmet Taleplerim"}',
    );

  await page.goBack();
  await control(page, 'InsurancePolicyDetailsPage:close').click();
  await expect(page.getByRole('heading', { name: 'Araç Poliçelerim' })).toBeInViewport();
});

test('the tab of a long list leads back to its top', async ({ page }) => {
  // Makes the list five times as long, so that it has to scroll. The number of the copy goes in
  // front of each id to keep them distinct: 7 becomes 17, 27 and so on up to 57.
  await changeAnswer<{ issueID: string }[]>(page, '**/issues-without-health', (issues) =>
    [1, 2, 3, 4, 5].flatMap((copy) =>
      issues.map((issue) => ({ ...issue, issueID: `${copy}${issue.issueID}` })),
    ),
  );
  await openPolicies(page, VEHICLE);
  await control(page, 'InsurancePolicyViewPage:policyDetails/1').click();
  await page.getByText('Hizmet Taleplerim').click();
  const requests = page.getByText('Özel Onarım Teknikleri');
  await requests.last().scrollIntoViewIfNeeded();
  // The first request has to be out of view, or the return to the top could not be seen.
  await expect(requests.first()).not.toBeInViewport();
  // Away to the other tab and back again, which has to show the list from its beginning.
  await page.getByRole('tab', { name: 'Kapalı Talepler' }).click();
  await page.getByRole('tab', { name: 'Açık Talepler' }).click();
  await expect(requests.first()).toBeInViewport();
});

test('a casco that is about to end is renewed from the list', async ({ page }) => {
  await openPolicies(page, VEHICLE);
  await page.getByText('Yenilemek için bu alana dokunun.').click();
  // The plate is already filled in, so the renewal knows which car it is for.
  await expect(control(page, 'CascoInsurance:plate')).toHaveValue('AYS186');
});

test('a link to the policies of her cars leaves that of her home as it was', async ({ page }) => {
  await openPolicies(page, RESIDENCE);
  await control(page, 'InsurancePolicyViewPage:policyDetails/0').first().click();
  const automaticRenewal = page.getByText('Otomatik Yenileme Talimatı Oluştur');
  await expect(automaticRenewal).toBeInViewport();

  // The link comes as a message to the window and not as a new address, so the app is not loaded
  // again and the page of the home's policy can be returned to.
  await page.evaluate(() => postMessage({ link: 'https://www.velmira.example/debtpayment-kasko' }));
  await expect(page.getByRole('heading', { name: 'Araç Poliçelerim' })).toBeInViewport();
  await page.goBack();
  await expect(automaticRenewal).toBeInViewport();
});
