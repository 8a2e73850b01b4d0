/*
 * Plays sign-in and registration through the app's own forms, from a right or wrong code to a lost
 * connection, an unverified number and an unknown person; the last test sends a photo from the
 * gallery page instead. The tests about signing in call openSignIn to fill the form, then signIn
 * to submit it, and enterCode where a one-time code is asked for. Kept apart, the steps let a test
 * change the network between filling and submitting. Nothing is shared between tests, since the
 * imported test gives each one its own back-end.
 */
import { expect, type Page } from '@playwright/test';
import { ayse, can, chooseDay, followLater, skipOnboarding } from './app.ts';
import { GALLERY } from './places.ts';
import { test } from './test.ts';

/**
 * Stops short of submitting, so that a caller can still install a route or a listener. It has to
 * start from a fresh page, because skipOnboarding comes first.
 */
async function openSignIn(page: Page, tckn: string, phoneNumber: string) {
  await skipOnboarding(page);
  await page.getByText('Giriş Yap').click();
  await page.getByTestId('LogIn:tckn').fill(tckn);
  await page.getByTestId('LogIn:phoneNumber').fill(phoneNumber);
}

const signIn = (page: Page) => page.getByTestId('LogIn:login').click();

/**
 * Expects the code screen to be open already. Here fill replaces whatever the field holds, so it
 * also works after an earlier attempt.
 */
async function enterCode(page: Page, code: string) {
  await page.getByLabel('Lütfen cep telefonunuza gelen şifreyi girin.').fill(code);
  await page.getByTestId('OTP:continueButton').click();
}

const avatar = (page: Page) => page.getByTestId('HeaderWithHamburger:profileButton');

test('a customer corrects a wrong code and comes home signed in', async ({ page }) => {
  await openSignIn(page, ...ayse);
  await signIn(page);

  await enterCode(page, '654321');
  const warning = page.getByRole('alertdialog', { name: 'Uyarı' });
  await expect(warning).toContainText('Girdiğiniz kod hatalı');
  await page.keyboard.press('Escape');
  await expect(warning, 'It waits for an answer').toBeVisible();
  await warning.getByRole('button').click();

  // Listening starts before the code is sent, as a quick response would otherwise be over before
  // anyone waited for it; the result is read further down. The second code is typed on the
  // keyboard rather than through enterCode, whose fill would find the field by itself and so prove
  // nothing about focus.
  const policies = page.waitForResponse('**/policy/getActivePolicies');
  // The wrong digits are selected: the right ones take their place.
  await page.keyboard.type('123456');
  await page.getByTestId('OTP:continueButton').click();
  await expect(avatar(page).locator('img')).toHaveAttribute('src', /portrait/);
  expect((await policies).ok()).toBe(true);
  await expect(page.getByTestId('OTP:otpPassword')).toBeHidden();
});

test('a late answer does not call back a customer whom a link has led elsewhere', async ({
  page,
}) => {
  await openSignIn(page, ...ayse);
  let answer = () => {};
  // The executor runs at once, so answer is the real resolver before the route below can be asked
  // for anything.
  const released = new Promise<void>((resolve) => {
    answer = resolve;
  });
  // Holds the sign-in request open until answer() is called. It must be in place before signIn
  // presses the button, or the request would pass freely.
  await page.route('**/login/verifyLogin', async (route) => {
    await released;
    await route.continue();
  });
  await signIn(page);
  // The partner bank sends somebody whom the insurer does not know.
  const link = '/x?state=kormo&code=444444';
  await followLater(page, link);
  await expect(page.getByTestId('Registration:tckn')).toBeVisible();

  // The waiter comes before the release, otherwise the response could slip by unseen.
  const answered = page.waitForResponse('**/login/verifyLogin');
  answer();
  await answered;
  // Long enough for the next screen to open, if it wrongly did.
  await page.waitForTimeout(500);
  // A count of zero is met at once while nothing has opened yet, so this check means something
  // only after the pause above.
  await expect(page.getByTestId('OTP:otpPassword')).toHaveCount(0);
});

test('without a connection a customer hears why, and need not type again', async ({ page }) => {
  await openSignIn(page, ...ayse);
  // An aborted request fails in the page as it would without a network, with no status and no
  // body.
  await page.route('**/login/verifyLogin', (route) => route.abort());
  await signIn(page);
  await expect(page.getByText('internet bağlantınızı kontrol edip')).toBeVisible();
  await page.getByTestId(/alertDialogCloseButton/).click();

  // With the route gone the same button is pressed again without filling anything, so success
  // shows that both fields kept their values.
  await page.unroute('**/login/verifyLogin');
  await signIn(page);
  await expect(page.getByTestId('OTP:otpPassword')).toBeVisible();
});

test('a customer with an unverified number is asked to call', async ({ page }) => {
  await openSignIn(page, ...can);
  await signIn(page);
  await expect(page.getByText('Çağrı Merkezini Ara')).toBeVisible();
  await page.getByText('Geri Dön').click();
  await expect(page.getByTestId('LogIn:tckn')).toHaveValue('33333333330');
});

test('somebody unknown registers with what he has typed already', async ({ page }) => {
  await openSignIn(page, '55555555550', '5305555555');
  await signIn(page);
  await page.getByTestId(/alertDialogCloseButton/).click();
  await expect(page.getByTestId('Registration:tckn')).toHaveValue('55555555550');

  // Screen readers say the visible text of a control, not its identifier.
  const birthDate = page.getByRole('button', { name: 'Doğum Tarihi', exact: true });
  await chooseDay(birthDate, '5 Mart 1990');
  await expect(page.getByText('05 / 03 / 90')).toBeVisible();

  await page.getByRole('checkbox', { name: 'Kullanıcı Sözleşmesini onaylıyorum.' }).click();
  // One consent is not enough: the button has to stay disabled until the second box is ticked as
  // well.
  await expect(page.getByTestId('Registration:continueButton')).toBeDisabled();
  await page.getByTestId('Registration:clarificationTextCheckbox').click();
  const registration = page.waitForRequest('**/login/registerUser');
  await page.getByRole('button', { name: 'Devam', exact: true }).click();
  // The chosen day, 5 Mart 1990, is shown as 05 / 03 / 90 but sent day first with a four-digit
  // year, 05-03-1990T00:00:00. The comparison covers the whole body, so an additional field would
  // fail it too.
  expect((await registration).postDataJSON()).toEqual({
    tckn: '55555555550',
    phoneNumber: '5305555555',
    birthDate: '05-03-1990T00:00:00',
  });

  await enterCode(page, '123456');
  await expect(avatar(page)).toBeVisible();
});

test('a photo that could not be sent is sent again', async ({ page, context }) => {
  await context.grantPermissions(['camera']);
  // Runs inside the page before the app's scripts, so the app finds the replaced camera from the
  // start. The canvas is repainted every 50 ms because a captured stream gets new frames only when
  // its canvas is drawn on.
  await page.addInitScript(() => {
    const view = document.createElement('canvas');
    setInterval(() => view.getContext('2d')?.fillRect(0, 0, 10, 10), 50);
    navigator.mediaDevices.getUserMedia = async () => view.captureStream(10);
  });
  await page.goto(`${GALLERY.address}/numberChange`);
  await page.getByTestId(':continueButton').click();
  const share = page.getByTestId(':share');
  // A press on the shutter may come to nothing, so the block is repeated until the share button
  // shows. Checking isHidden first avoids pressing again after a photo was taken, and the short
  // timeouts let a failed round end quickly.
  await expect(async () => {
    if (await share.isHidden()) await page.getByTestId(':capturePhoto').click({ timeout: 500 });
    await expect(share).toBeVisible({ timeout: 500 });
  }).toPass();

  // Only the first request is aborted; the second press of the same button reaches the back-end
  // with the photo already taken.
  await page.route('**/login/createMipIssue', (route) => route.abort(), { times: 1 });
  await share.click();
  await expect(page.getByText('Fotoğrafınız gönderilemedi')).toBeVisible();
  await page.getByTestId(/alertDialogCloseButton/).click();
  await share.click();
  await expect(
    page.getByText(/^\d+ nolu bildiriminiz oluşturulmuştur\. .*@ornek\.com/),
  ).toBeVisible();
});
