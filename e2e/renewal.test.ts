import { expect, test } from '@playwright/test';
import { ayse, openSignedIn } from './app.ts';
import {
  acceptContracts,
  choose,
  chooseStoredCard,
  control,
  declareUndamaged,
  pay,
  payAtBank,
} from './purchase.ts';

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
  await page.getByText('Tamam', { exact: true }).click();
  await choose(page, 'ProcessChannelSelectionNew:agency', 'Bostancı Sigorta Aracılık Hizmetleri');
  await control(page, 'ProcessChannelSelectionNew:continueButton').click();

  await control(page, 'ChoosePolicy:continueButton').click();
  await chooseStoredCard(page);
  await acceptContracts(page);
  const policies = page.waitForResponse('**/policy/getPassivePolicies');
  await pay(page);
  expect(await (await policies).text()).toContain('AYS186');
});

test('a customer renews the insurance of her home, and that against earthquakes before', async ({
  page,
}) => {
  test.slow();
  await openSignedIn(page, ...ayse);
  const due = page.getByText('KONUT, YENİLEME');
  await due.scrollIntoViewIfNeeded();
  await due.locator('..').getByRole('button', { name: 'Yenile', exact: true }).click();
  await choose(page, 'GeneralInformation:constructionBuildYear', '2020');
  await control(page, 'GeneralInformation:checkBoxComponent').click();
  await control(page, 'GeneralInformation:continueButton').click();
  await control(page, 'CalculateBonus:calculateButton').click();
  await control(page, 'CalculateBonus:checkBoxComponent').click();
  await control(page, 'CalculateBonus:continueButton').click();
  await control(page, 'Guarantees:continueButton').click();
  await control(page, 'ProcessChannelNew:continueButton').click();
  await expect(page.getByText(/Adres : Caferağa Mah\. Lale Sok\./)).toBeVisible();

  await control(page, 'RenewalPolicyInfo:checkBoxComponent').click();
  await control(page, 'RenewalPolicyInfo:buyInsurance').click();
  await page.getByText('Tamam', { exact: true }).click();
  await chooseStoredCard(page);
  await acceptContracts(page);
  await payAtBank(page);
  await control(page, 'PaymentDask:daskContinue').click({ timeout: 20_000 });
  await expect(page.getByText('DASK Poliçeniz Düzenlendi')).toBeVisible();
  await chooseStoredCard(page);
  await acceptContracts(page);
  await pay(page);
  await expect(due).toBeHidden();
});
