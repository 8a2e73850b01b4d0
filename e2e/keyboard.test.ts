/*
 * Walks through the app with the keyboard and checks where the focus is after each step. `tabTo`
 * does the walking in most tests; where the very next stop matters, a single Tab is pressed
 * instead. The focus carries over from step to step, so an additional click or key in between
 * would change what the following lines check.
 */
import { expect, type Locator, type Page } from '@playwright/test';
import { ayse, openSignedIn, skipOnboarding } from './app.ts';
import { test } from './test.ts';

/** Goes on with the tab key until the control has the focus. */
async function tabTo(page: Page, control: Locator) {
  // Presses first and looks afterwards, so a control that has the focus already is found only when
  // the focus comes round to it again. After 40 presses without success the test fails, rather
  // than going round for ever.
  for (let presses = 0; presses < 40; presses += 1) {
    await page.keyboard.press('Tab');
    if (await control.evaluate((element) => element === document.activeElement)) return;
  }
  throw new Error(`The tab key does not lead to ${control}`);
}

test('somebody registers with the keyboard alone, and hears where he is', async ({ page }) => {
  await skipOnboarding(page);
  await expect(page).toHaveTitle('Poliksa');
  await page.getByRole('button', { name: 'Giriş Yap' }).focus();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'Giriş Yap' })).toBeFocused();
  await expect(page).toHaveTitle('Giriş Yap');

  await tabTo(page, page.getByRole('link', { name: 'Kayıt olun' }));
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'Kayıt Ol' })).toBeFocused();

  const agreement = page.getByRole('checkbox', { name: 'Kullanıcı Sözleşmesini onaylıyorum.' });
  await tabTo(page, agreement);
  await page.keyboard.press('Space');
  await expect(agreement).toBeChecked();
  const link = page.getByTestId('Registration:userAgreement');
  await tabTo(page, link);
  await page.keyboard.press('Enter');
  const cross = page.getByRole('dialog').getByRole('button', { name: 'Kapat' });
  // One Tab reaches the cross and one step back reaches the embedded page, so the focus stays
  // within the dialog.
  await page.keyboard.press('Tab');
  await expect(cross).toBeFocused();
  await page.keyboard.press('Shift+Tab');
  await expect(page.getByRole('dialog').locator('iframe')).toBeFocused();
  // Keys pressed inside an embedded page go to that page. The focus is therefore brought back to
  // the cross before Escape is pressed.
  await tabTo(page, cross);
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
  // Closing gives the focus back to the link that opened the dialog, so the walk goes on from
  // there.
  await expect(link).toBeFocused();

  const goOn = page.getByTestId('Registration:continueButton');
  await tabTo(page, goOn);
  // The button counts as disabled and yet takes the focus, as `tabTo` has just shown. Enter on it
  // leads to the field that is still empty, with the reason as its description.
  await expect(goOn).toBeDisabled();
  await page.keyboard.press('Enter');
  const missing = page.getByTestId('Registration:tckn');
  await expect(missing).toBeFocused();
  await expect(missing).toHaveAccessibleDescription('Lütfen doldurunuz.');
});

test.describe('with real keys', () => {
  // Holds for this group alone; the other tests keep the `hasTouch` of the configuration.
  test.use({ hasTouch: false });

  test('a customer takes back a slip, and signs in by the Enter key', async ({ page }) => {
    await skipOnboarding(page);
    await page.getByText('Giriş Yap').click();
    const tckn = page.getByTestId('LogIn:tckn');
    await tckn.click();
    await page.keyboard.type('11111111112');
    await expect(tckn).toHaveAccessibleDescription('Hatalı TC Kimlik Numarası');
    // Takes away the last digit, and the 0 typed next turns 11111111112 into the customer's
    // number.
    await page.keyboard.press('Backspace');
    await page.keyboard.type('0');
    await expect(tckn).toHaveValue(ayse[0]);

    await page.keyboard.press('Enter');
    await expect(page.getByTestId('LogIn:phoneNumber')).toBeFocused();
    await page.keyboard.type(ayse[1]);
    await page.keyboard.press('Enter');
    const code = page.getByTestId('OTP:otpPassword');
    await expect(code).toBeFocused();
    // As it is pasted.
    await page.keyboard.insertText('123 456');
    // The text went in at once, without single key presses. The blank is dropped, so '123 456'
    // becomes the six digits.
    await expect(code).toHaveValue('123456');
    await page.keyboard.press('Enter');
    await expect(page.getByTestId('Home:policyCard/0')).toBeInViewport();
  });
});

test('the tab key stops at what a personal card offers, not at the card', async ({ page }) => {
  await openSignedIn(page, ...ayse);
  // Starts at a control before the cards, so that a single Tab shows which stop comes next.
  await page.getByTestId('Home:applyPermissionBanaOzel').focus();
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', { name: 'İNCELE' })).toBeFocused();
});

test('the same key leads from story to story', async ({ page }) => {
  await skipOnboarding(page);
  await tabTo(page, page.getByTestId('Home:campaignBubble/1'));
  await page.keyboard.press('Enter');
  const next = page.getByTestId('Home:nextStory');
  await tabTo(page, next.nth(1));
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'Paylaştıkça çoğalır' })).toBeInViewport();
  // No Tab comes before this second Enter, so the focus must already have moved to something that
  // leads on. In the end the third match has it, as `nth` counts from 0.
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'Deprem çantanız hazır mı?' })).toBeInViewport();
  await expect(next.nth(2)).toBeFocused();
});

test('a customer reads a policy beside others with the keyboard alone, and is back where she was', async ({
  page,
}) => {
  await openSignedIn(page, ...ayse);
  const policy = page.getByTestId('Home:policyCard/3');
  await tabTo(page, page.getByTestId('Home:policyCard/1'));
  // Reaching the card with the key must also bring it into view completely.
  await expect(page.getByTestId('Home:policyCard/1')).toBeInViewport({ ratio: 1 });
  await tabTo(page, policy);
  await page.keyboard.press('Enter');
  const operations = page.getByTestId('InsurancePolicyDetailsPage:policyOperations');
  await tabTo(page, operations);
  await page.keyboard.press('Enter');

  const show = page.getByRole('button', { name: 'Pdf Görüntüle' });
  await tabTo(page, show);
  await page.keyboard.press('Enter');
  await expect(page.getByRole('dialog', { name: 'Belge' })).toBeVisible();
  await page.keyboard.press('Escape');
  // Three ways back follow, and each must restore the focus: from the document to its button, from
  // there to the operations, and from the policy to its card.
  await expect(show).toBeFocused();
  await page.goBack();
  await expect(operations).toBeFocused();
  await page.goBack();
  await expect(policy).toBeFocused();
});
