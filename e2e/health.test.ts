/*
 * Insures a customer's health from her measurements through hospital, agency and packet to the
 * payment. Each page is left by its own continue button, so a step that fails stops all that
 * follow.
 */
import { expect } from '@playwright/test';
import { openAsNewcomer, zeynep } from './app.ts';
import { choose, control, introduce, payWithNewCard } from './purchase.ts';
import { test } from './test.ts';

test.slow();

// Permission and position belong to the browser context, so they are in place before the page
// opens. The first hospital is then expected in Çankaya, without a city having been chosen.
test.use({
  permissions: ['geolocation'],
  geolocation: { latitude: 39.9, longitude: 32.86 },
});

test('a woman looks for hospitals around her and insures her health, with a birth', async ({
  page,
}) => {
  await openAsNewcomer(page, ...zeynep);
  await page.getByText('SAĞLIK', { exact: true }).click();
  await page.getByText('Tamamlayıcı Sağlık Sigortası', { exact: true }).click();
  await introduce(page, 'HealthOwnerDetails');
  await control(page, 'HealthOwnerDetails:height').fill('170');
  // A weight of 170 at a height of 170 brings up an alert instead of the next page. Afterwards
  // only the weight is typed again, so the height and the ticks must have been kept.
  await control(page, 'HealthOwnerDetails:weight').fill('170');
  await control(page, 'HealthOwnerDetails:checkBoxComponent/956/1').click();
  await control(page, 'HealthOwnerDetails:checkBoxComponent/956/2').click();
  await control(page, 'HealthOwnerDetails:continueButton').click();
  await page.getByTestId(/alertDialogCloseButton/).click();
  await control(page, 'HealthOwnerDetails:weight').fill('65');
  await control(page, 'HealthOwnerDetails:continueButton').click();

  // A locator is looked up anew at each use. The same constant therefore means the first hospital
  // by position here, and the first one after the filter below.
  const nearest = control(page, 'ContractedInstitutions:selectHospital/956/0');
  await expect(nearest).toContainText('Çankaya');
  await control(page, 'ContractedInstitutions:openAddressSelectionModal').click();
  await choose(page, 'ContractedInstitutions:addressSelectionModalCity', 'İzmir');
  await choose(page, 'ContractedInstitutions:addressSelectionModalDistrict', 'Çeşme');
  await control(page, 'ContractedInstitutions:addressSelectionModalFilterHospitals').click();
  await expect(nearest).toContainText('Özel Çeşme Hastanesi');
  await control(page, 'ContractedInstitutions:continueButton').click();
  await control(page, 'ChooseHealthAgencyNew:continueButton').click();

  await control(page, 'HealthPacketOffers:healthPermission').click();
  await control(page, 'HealthPacketOffers:continueButton').click();
  await control(page, 'HealthAdditionalGuarentees:checkBoxComponent/956/0').click();
  await expect(page.getByText('19,230.5 ₺')).toBeVisible();
  await control(page, 'HealthAdditionalGuarentees:continueButton').click();
  await payWithNewCard(page);
});
