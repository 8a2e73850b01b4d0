import { expect, test } from '@playwright/test';
import { newTckn, openAsNewcomer } from './app.ts';
import { choose, control, introduce, payWithNewCard } from './purchase.ts';

test.slow();

test.use({
  permissions: ['geolocation'],
  geolocation: { latitude: 39.9, longitude: 32.86 },
});

test('a woman looks for hospitals around her and insures her health, with a birth', async ({
  page,
}) => {
  // The population register gives newcomers a name and a gender by chance.
  await page.route('**/profile/getContactByTckn', async (route) => {
    const response = await route.fetch();
    const contact = await response.json();
    await route.fulfill({
      response,
      json: { ...contact, gender: { extCode: '2', value: 'Kadın' } },
    });
  });
  await openAsNewcomer(page, newTckn(5));
  await page.getByText('SAĞLIK', { exact: true }).click();
  await page.getByText('Tamamlayıcı Sağlık Sigortası', { exact: true }).click();
  await introduce(page, 'HealthOwnerDetails');
  await control(page, 'HealthOwnerDetails:height').fill('170');
  await control(page, 'HealthOwnerDetails:weight').fill('170');
  await control(page, 'HealthOwnerDetails:checkBoxComponent/956/1').click();
  await control(page, 'HealthOwnerDetails:checkBoxComponent/956/2').click();
  await control(page, 'HealthOwnerDetails:continueButton').click();
  await page.getByTestId(/alertDialogCloseButton/).click();
  await control(page, 'HealthOwnerDetails:weight').fill('65');
  await control(page, 'HealthOwnerDetails:continueButton').click();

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
