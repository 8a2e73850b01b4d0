/*
 * Buys and renews earthquake insurance, alone and together with a home insurance. The two tests
 * with a known customer stop at the payment page, and the third pays twice: first for the
 * earthquake policy, then for the home. That one also steps away and back along the way, to see
 * that nothing is lost or bought again.
 */
import { expect } from '@playwright/test';
import { ayse, burak, followLater, openAsNewcomer, openSignedIn } from './app.ts';
import {
  acceptContracts,
  askForDaskFirst,
  choose,
  control,
  describeHome,
  describeSummerHouse,
  introduce,
  payDaskFirst,
  payWithNewCard,
  typeCard,
} from './purchase.ts';
import { test } from './test.ts';

test('a customer comes to the payment of an earthquake insurance for her summer house', async ({
  page,
}) => {
  await openSignedIn(page, ...ayse);
  await page.getByText('KONUT', { exact: true }).click();
  await page.getByText('DASK', { exact: true }).click();
  await describeSummerHouse(page);

  await expect(page.getByText(/Ilıca Mah\. Çınar Sok\..* Çeşme\/İzmir/)).toBeVisible();
  await expect(page.getByText('1080 ₺')).toBeVisible();
  await control(page, 'RenewalPolicyInfo:checkBoxComponent').click();
  await control(page, 'RenewalPolicyInfo:buyInsurance').click();
  // The test ends where the payment could begin; nothing is bought.
  await expect(control(page, 'Payment:payButton')).toBeVisible();
});

test('a customer renews the earthquake insurance of her home, and pays a part in points', async ({
  page,
}) => {
  await openSignedIn(page, ...ayse);
  await page.getByText('KONUT', { exact: true }).click();
  await page.getByText('DASK', { exact: true }).click();
  await choose(page, 'GeneralInformation:processType', 'Yenileme işlemi yapmak istiyorum');
  await control(page, 'GeneralInformation:checkBoxComponent').click();
  await control(page, 'GeneralInformation:continue').click();
  await page.getByText('Yenilemek için bu alana dokunun').click();
  await control(page, 'ProcessChannelDaskNew:continueButton').click();
  await control(page, 'RenewalPolicyInfo:checkBoxComponent').click();
  await control(page, 'RenewalPolicyInfo:buyInsurance').click();
  // The points are typed in first and count only after the next press, which leaves 1632 to pay.
  await control(page, 'Payment:pointsInput').fill('100');
  await control(page, 'Payment:usePoints').click();
  await expect(page.getByText('1632 ₺')).toBeVisible();
});

test('a new home gets its earthquake insurance first, and no second one after a step back', async ({
  page,
}) => {
  // Registration and two payments need three times the usual time.
  test.slow();
  await openAsNewcomer(page, ...burak);
  await page.getByText('KONUT', { exact: true }).click();
  await page.getByText('Konut', { exact: true }).click();
  await introduce(page, 'GeneralInformation');
  await describeHome(page, '3509012411');
  await askForDaskFirst(page);
  // Another home, at which he only looks.
  await followLater(page, '/konut');
  // The covered purchase may still hold a field of the same name, so the last match is the one on
  // top.
  await expect(control(page, 'GeneralInformation:tckn').last()).toBeInViewport();
  await page.goBack();
  // The card is typed only after coming back, so the purchase beneath must have stayed usable.
  await typeCard(page);
  await acceptContracts(page);
  await payDaskFirst(page);

  await expect(page.getByText('DASK Poliçeniz Düzenlendi')).toBeVisible();
  await page.getByLabel('Geri').last().click();
  // The earthquake policy exists by now, so buying again from the earlier page must lead to the
  // home insurance alone.
  await control(page, 'RenewalPolicyInfo:buyInsurance').click();
  await payWithNewCard(page);
  // Exactly two cards: one policy for each payment. A third would mean that the earthquake
  // insurance had been issued twice.
  await expect(page.getByTestId(/^Home:policyCard/)).toHaveCount(2);
});
