/*
 * Buys traffic insurance in two ways: a signed-in customer renews what he has, and a newcomer
 * insures a second-hand car with the help of its registration document. Both go through the same
 * form and meet again in takePackage and pay, after which the new policy must appear on the home
 * screen. The document comes from the test's own back-end, so the picture matches the person and
 * plate that were entered.
 */
import { expect, type Page } from '@playwright/test';
import { burak, can, closeRaffle, openAsNewcomer, openSignedIn } from './app.ts';
import { OWN_BACKEND_PORT } from './places.ts';
import { acceptContracts, choose, control, introduce, pay, typeCard } from './purchase.ts';
import { test } from './test.ts';

test.slow();

/**
 * Starts on the screen with the packages and stops before paying; the caller has to call pay
 * afterwards.
 */
async function takePackage(page: Page) {
  await control(page, 'ChoosePolicy:selectPackageButton').click();
  await typeCard(page);
  await acceptContracts(page);
}

test('a customer renews the traffic insurance of his car, which is priced at once', async ({
  page,
}) => {
  await openSignedIn(page, ...can);
  await closeRaffle(page);
  await page.getByTestId('Home:policyRenewal/0').click();
  // A renewal brings the plate along, so the form is only confirmed, whereas the newcomer below
  // has to fill it in.
  await expect(control(page, 'TrafficInsurance:plate')).toHaveValue('CAN94');
  await introduce(page, 'TrafficInsurance');
  await control(page, 'TrafficInsurance:checkBoxComponent').click();
  await control(page, 'TrafficInsurance:continue').click();
  await control(page, 'TransactionChannelSelectionNew:continue').click();
  await takePackage(page);
  await pay(page);
  await expect(page.getByTestId('Home:policyCard/0')).toBeVisible();
  // The policy has replaced the offer to renew, which must not remain beside it.
  await expect(page.getByTestId('Home:policyRenewal/0')).toBeHidden();
});

test('the buyer of a second-hand car shows its document, and insures it', async ({ page }) => {
  await openAsNewcomer(page, ...burak);
  await page.getByText('ARAÇ', { exact: true }).click();
  await page.getByText('TRAFİK', { exact: true }).click();
  await introduce(page, 'TrafficInsurance');
  await choose(page, 'TrafficInsurance:processType', 'İkinci El Araç Satın Aldım');
  await choose(page, 'TrafficInsurance:cityCode', '35');
  // Typed in lower case with a space. Together with city code 35 it becomes 35IZM35 in the
  // document's path and 35 IZM35 on the policy card.
  await control(page, 'TrafficInsurance:plate').fill('izm 35');
  await control(page, 'TrafficInsurance:checkBoxComponent').click();
  await control(page, 'TrafficInsurance:continue').click();

  const document = `http://localhost:${OWN_BACKEND_PORT}/files/registration/${burak[0]}/35IZM35`;
  const buffer = await (await page.request.get(document)).body();
  await control(page, 'ProcessType:qrCode').click();
  await control(page, 'ProcessType:qrModalProceed').click();
  // The waiter must exist before the press, because the chooser event is not repeated. Each call
  // opens a new chooser, so a second picture can follow a rejected one.
  const choosePicture = async (buffer: Buffer) => {
    const chooser = page.waitForEvent('filechooser');
    await control(page, 'QRReader:choosePicture').click();
    await (await chooser).setFiles({ name: 'ruhsat.png', mimeType: 'image/png', buffer });
  };
  // Named and typed as a PNG, but the bytes are plain text, so no picture can be decoded from
  // them.
  await choosePicture(Buffer.from('of a kind that the browser does not know'));
  await expect(page.getByText('Seçtiğiniz resimde QR kod bulunamadı.')).toBeVisible();
  await page.getByText('Tamam', { exact: true }).last().click();
  await choosePicture(buffer);

  // Details of the car appear that were not typed in, which shows that the QR code was read.
  await expect(control(page, 'CarInfo:modelDetail')).toContainText('1.5 BLUEHDI ALLURE');
  await control(page, 'CarInfo:checkBoxComponent').click();
  await control(page, 'CarInfo:continue').click();
  await control(page, 'Summary:continue').click();
  await takePackage(page);
  await pay(page);
  await expect(page.getByTestId('Home:policyCard/0')).toContainText('35 IZM35');
});
