/*
 * Buys a green card from the first form to the payment, then looks for the new policy in the
 * customer's own list. The steps share one page and build on each other: the plate typed at the
 * start is what the end looks for.
 */
import { expect } from '@playwright/test';
import { chooseDay, oguz, openAsNewcomer } from './app.ts';
import { choose, control, introduce, payWithNewCard } from './purchase.ts';
import { test } from './test.ts';

// Called outside a test, this triples the time limit for the whole file.
test.slow();

test('a customer buys a green card for a car that nobody knows, and has the policy sent', async ({
  page,
}) => {
  await openAsNewcomer(page, ...oguz);
  await page.getByText('ARAÇ', { exact: true }).click();
  await page.getByText('YEŞİL KART', { exact: true }).click();
  await introduce(page, 'GreenCardFlow');
  await choose(page, 'GreenCardFlow:cityCode', '35');
  await control(page, 'GreenCardFlow:plate').fill('YOK416');
  await control(page, 'GreenCardFlow:roadHelpCheckBox').click();
  await control(page, 'GreenCardFlow:checkBoxComponent').click();
  await control(page, 'GreenCardFlow:continue').click();
  // An alert comes up between the first form and the car's details and has to be closed first. The
  // pattern matches any test id that contains this name.
  await page.getByTestId(/alertDialogCloseButton/).click();

  await choose(page, 'CarInfo:modelYear', '2020');
  await choose(page, 'CarInfo:brand', 'FIAT');
  await choose(page, 'CarInfo:useType', 'KAMYONET');
  await choose(page, 'CarInfo:usageType', 'HUSUSİ KAMYONET');
  await choose(page, 'CarInfo:model', 'DOBLO');
  await choose(page, 'CarInfo:modelDetail', 'CARGO 1.6 MULTIJET');
  await chooseDay(control(page, 'CarInfo:registrationDate'), '15 Haziran 2020');
  await control(page, 'CarInfo:chassisNumber').fill('NM0GXXTTPGLD12345');
  await control(page, 'CarInfo:engineNumber').fill('223A1000');
  await control(page, 'CarInfo:checkBoxComponent').click();
  await control(page, 'CarInfo:continue').click();

  await expect(page.getByText('825₺')).toBeVisible();
  await choose(page, 'PolicyShippingAddress:shippingCity', 'Ankara');
  await choose(page, 'PolicyShippingAddress:shippingCounty', 'Çankaya');
  await control(page, 'PolicyShippingAddress:shippingAddress').fill('Deniz Sokak 4/2');
  await control(page, 'PolicyShippingAddress:continue').click();
  await payWithNewCard(page);

  await page.getByLabel('Menü').click();
  await page.getByText('Poliçelerim', { exact: true }).click();
  await page.getByText('Araç', { exact: true }).click();
  // City code '35' and plate 'YOK416' were entered in two controls and are shown here as one text.
  await expect(page.getByText('35 YOK416')).toBeVisible();
  await expect(page.getByText('tarihinde aktif olacaktır.')).toBeVisible();
});
