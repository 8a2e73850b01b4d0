/*
 * Insures a phone along the whole way that an agency's link opens: personal details, model, price,
 * permissions, the start of the screen test, payment, and finally the list of policies. The agency
 * travels in the link and has to show up again in the summary before the payment.
 */
import { expect } from '@playwright/test';
import { burak, followLater, openAsNewcomer } from './app.ts';
import { control, introduce, payWithNewCard } from './purchase.ts';
import { test } from './test.ts';

test.slow();
// The position is set here but its use is not yet allowed, so the flow still has to ask for it.
test.use({ permissions: ['camera'], geolocation: { latitude: 39.9, longitude: 32.86 } });

/**
 * Base64 can contain +, / and =, which mean something else in an address, so it is encoded once
 * more. "110001" becomes MTEwMDAx, which needs no change.
 */
const inBase64 = (text: string) => encodeURIComponent(Buffer.from(text).toString('base64'));

test('a customer follows the link of an agency and insures his phone in instalments', async ({
  page,
  context,
}) => {
  await openAsNewcomer(page, ...burak);
  const agency = `ac=${inBase64('110001')}&an=${inBase64('Işık Sigorta')}`;
  await followLater(page, `/phoneInsurance?redirect=phoneInsurance&${agency}`);
  await introduce(page, 'DravoFlow');
  await control(page, 'DravoFlow:checkBoxComponent').click();
  await control(page, 'DravoFlow:continue').click();

  await expect(page.getByText('Galaxy S10')).toBeVisible();
  await control(page, 'PhoneModel:continue').click();
  await page.getByText('12 Taksit').click();
  await control(page, 'InsurancePrices:insuranceCoverage').click();
  await control(page, 'InsuranceCoverage:continue').click();
  await control(page, 'ScreenTest:continue').click();
  await control(page, 'TestPermission:showPermissions').click();
  // Stands for the customer's consent, and has to come before the press that asks for the
  // location.
  await context.grantPermissions(['camera', 'geolocation']);
  await control(page, 'RequestPermissions:locationPermission').click();
  await control(page, 'RequestPermissions:continue').click();
  await control(page, 'ScreenDamageTest:beginTest').click();

  // The name was only ever given in the link, in Base64 and with Turkish letters, so it must have
  // been decoded correctly.
  await expect(page.getByText('Işık Sigorta')).toBeVisible();
  await expect(page.getByText('1323.94 ₺')).toBeVisible();
  await control(page, 'PolicyInfo:continue').click();
  await payWithNewCard(page);

  await page.getByLabel('Menü').click();
  await page.getByText('Poliçelerim', { exact: true }).click();
  await page.getByText('Diğer', { exact: true }).click();
  await expect(page.getByText('CEP TELEFONU SİGORTASI')).toBeVisible();
});
