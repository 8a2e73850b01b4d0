/*
 * Renews a casco from the reminder on the home screen through to payment with a stored card. On
 * the way one agency is turned down and another is taken, and at the end the renewed car must
 * appear in the passive policies that the app fetches.
 */
import { expect } from '@playwright/test';
import { ayse, openSignedIn } from './app.ts';
import { choose, control, declareUndamaged, payWithStoredCard } from './purchase.ts';
import { test } from './test.ts';

// Triples the time limit for the test in this file.
test.slow();

test('a customer renews his casco with a stored card, but not through a closed agency', async ({
  page,
}) => {
  await openSignedIn(page, ...ayse);
  await page.getByTestId('Home:policyRenewal/0').click();
  await expect(control(page, 'CascoInsurance:plate')).toHaveValue('AYS186');
  await control(page, 'CascoInsurance:checkBoxComponent').click();
  await control(page, 'CascoInsurance:continueButton').click();
  await declareUndamaged(page);
  await choose(page, 'ProcessChannelSelectionNew:agency', 'Acıbadem Sigorta Aracılık Hizmetleri');
  await control(page, 'ProcessChannelSelectionNew:continueButton').click();
  // Closes the message that the first agency brings up; only then can another be chosen.
  await page.getByText('Tamam', { exact: true }).click();
  await choose(page, 'ProcessChannelSelectionNew:agency', 'Osmanağa Sigorta Aracılık Hizmetleri');
  await control(page, 'ProcessChannelSelectionNew:continueButton').click();

  await control(page, 'ChoosePolicy:continueButton').click();
  // The listener must stand before the payment, as the answer may come while that is still
  // running. Its own limit of 60 seconds has to span the whole payment, including the bank.
  const policies = page.waitForResponse('**/policy/getPassivePolicies', { timeout: 60_000 });
  await payWithStoredCard(page);
  expect(await (await policies).text()).toContain('AYS186');
});
