/*
 * Follows the session of a customer from its start to its end: signing out, scroll position, what
 * stays in browser storage, a session that expires, and a customer record that fails to load. The
 * last two tests replace server answers through routes, which are set before the app is opened so
 * that they hold from the first request.
 */
import { expect } from '@playwright/test';
import { ayse, followLater, openSignedIn } from './app.ts';
import { test } from './test.ts';

test('a remembered customer is signed in at the start, until he signs out', async ({ page }) => {
  await openSignedIn(page, ...ayse);
  await expect(page.getByText('Giriş Yap')).toBeHidden();

  await page.getByLabel('Menü').click();
  await expect(page.getByText('Yılmaz')).toBeInViewport();
  await expect(page.getByText('Poliçelerim')).toBeInViewport();

  const logout = page.waitForRequest('**/login/logout');
  await page.getByText('Çıkış Yap').click();
  // The token values differ from run to run, so any string that is not empty will do, but both
  // keys must be there and nothing else.
  expect((await logout).postDataJSON()).toEqual({
    token: expect.stringMatching(/.+/),
    refreshToken: expect.stringMatching(/.+/),
  });
  await expect(page.getByText('Giriş Yap')).toBeInViewport();
  await expect(page.getByText('Poliçelerim')).toBeHidden();
});

test('the home screen begins at its top for a visitor, and where a customer left it for herself', async ({
  page,
}) => {
  await openSignedIn(page, ...ayse);
  const top = page.getByText('KAMPANYA VE DUYURULAR');
  const personal = page.getByRole('heading', { name: 'BANA ÖZEL' });
  // The rest of the test needs the page scrolled down: if the top were still in sight, finding it
  // there after signing out would prove nothing.
  await personal.scrollIntoViewIfNeeded();
  await expect(top).not.toBeInViewport();

  await page.getByLabel('Menü').click();
  await page.getByText('S.S.S.').click();
  await page.goBack();
  await expect(personal).toBeInViewport();

  await page.getByLabel('Menü').click();
  await page.getByText('Çıkış Yap').click();
  await expect(top).toBeInViewport({ ratio: 1 });
});

test('the browser keeps no number of a customer who has marked a proposal and signed out', async ({
  page,
}) => {
  await openSignedIn(page, ...ayse);
  await page.getByLabel('Menü').click();
  await page.getByText('Tekliflerim', { exact: true }).click();
  const mark = page.getByTestId(/:bookmark\//).first();
  await mark.click();
  // Waits until the mark has taken effect, so that there is something to leave behind.
  await expect(mark).toHaveAttribute('aria-pressed', 'true');

  await page.getByLabel('Geri').click();
  await page.getByLabel('Menü').click();
  await page.getByText('Çıkış Yap').click();
  await expect(page.getByText('Giriş Yap')).toBeInViewport();
  // Runs in the page and turns both storages into one string, keys and values alike.
  const kept = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));
  // Shows that the storage was really read; an empty result would pass the next check for no
  // reason.
  expect(kept).toContain('hasSeenOnboarding');
  expect(kept).not.toContain(ayse[0]);
});

test('whose session has ended is home, and is not told that he has nothing', async ({ page }) => {
  // Refusing the refresh as well keeps the app from renewing its session after the first 403. The
  // policies are not refused, and so they still open below.
  for (const path of ['**/proposal/activeProposals', '**/login/refreshToken']) {
    await page.route(path, (route) => route.fulfill({ status: 403, json: {} }));
  }
  await openSignedIn(page, ...ayse);
  await page.getByLabel('Menü').click();
  await page.getByText('Poliçelerim', { exact: true }).click();
  await page.getByTestId('InsurancePoliciesMainPage:categories/1001').click();
  await expect(page.getByTestId('InsurancePolicyViewPage:policyDetails/0').first()).toBeVisible();
  await followLater(page, '/proposals');

  await expect(page.getByText('Oturum süreniz sonlanmıştır')).toBeVisible();
  await page.getByTestId(/:warningClose/).click();
  await expect(page.getByText('Giriş Yap', { exact: true })).toBeInViewport();
  // An empty list must not be mistaken for the reason: the refusal may not show up as having no
  // proposals.
  await expect(page.getByText('Teklifiniz Bulunmamaktadır')).toHaveCount(0);
});

test('a customer whose record does not come is told so, and goes on once it does', async ({
  page,
}) => {
  const nameless: string[] = [];
  page.on('request', (request) => {
    const body = request.postData() ?? '';
    // Collects requests that send an identifying field empty: "tckn":"" and "customerTckn":""
    // match, "tckn":"123" does not. A request without a body counts as ''.
    if (/"(\w*tckn|national\w*Id|\w*contactN\w+)":""/i.test(body)) nameless.push(request.url());
  });
  const record = '**/profile/getContactByTckn';
  // The request fails as if the network were down, rather than with an answer from the server.
  await page.route(record, (route) => route.abort());
  await openSignedIn(page, ...ayse);
  const close = page.getByTestId(/alertDialogCloseButton/);
  await close.click();

  await page.getByLabel('Menü').click();
  await page.getByText('Cüzdanım').click();
  await expect(page.getByText('Bilgiler yüklenemedi. Lütfen tekrar deneyiniz.')).toBeVisible();
  await page.goBack();
  await page.getByLabel('Menü').click();
  await page.getByText('Tekliflerim', { exact: true }).click();
  await page.getByText('Satın Al', { exact: true }).first().click();
  const buy = page.getByTestId(/^Basket:buy/);
  // With the record still blocked, buying only brings the message back.
  await buy.click();
  await close.click();

  // From here on the record can load, and the same button must lead on to the payment without a
  // reload.
  await page.unroute(record);
  await buy.click();
  await expect(page.getByText('Kayıtlı Kartlarım İle Öde')).toBeVisible();
  expect(nameless).toEqual([]);
});
