/*
 * Buys an insurance for a pet from the tile on the home screen to the payment, and checks that two
 * kinds of links open the same first page. The purchase fills in the owner, then the pet, then
 * compares the plans and takes the second.
 */
import { expect } from '@playwright/test';
import { ayse, burak, chooseDay, followLater, openAsNewcomer, openSignedIn } from './app.ts';
import { choose, control, introduce, payWithNewCard } from './purchase.ts';
import { test } from './test.ts';

test.slow();

test('a customer compares the plans for his cat, and buys one', async ({ page }) => {
  await openAsNewcomer(page, ...burak);
  await page.getByText('LUMVO', { exact: true }).click();
  await page.getByText('Lumvo', { exact: true }).click();
  await introduce(page, 'PetOwnerInformation');
  await control(page, 'PetOwnerInformation:checkBoxComponent').click();
  await control(page, 'PetOwnerInformation:continueButton').click();

  await choose(page, 'PetDetails:petType', 'Kedi');
  await control(page, 'PetDetails:petName').fill('Boncuk');
  await chooseDay(control(page, 'PetDetails:petDateOfBirth'), '1 Mayıs 2024');
  await choose(page, 'PetDetails:petGender', 'Dişi');
  await choose(page, 'PetDetails:petBreed', 'Van Kedisi');
  await control(page, 'PetDetails:petColor').fill('Beyaz');
  await control(page, 'PetDetails:petChipNumber').fill('981000000000015');
  await control(page, 'PetDetails:continueButton').click();

  await page.getByText('Karşılaştır').first().click();
  // The table has to show what a plan lacks, as the word for "none" and as a dash.
  await expect(page.getByText('Yok')).toBeVisible();
  await expect(page.getByText('-', { exact: true }).last()).toBeVisible();
  await page.getByTestId(/CompareTableCloseButton/).click();
  // Moves on to the second of two plans, so that the name checked before the payment proves that
  // the choice was kept and not the first plan taken.
  await page.getByLabel('2 / 2').click();
  await control(page, 'PetPacketOffers:continueButton').click();
  await expect(page.getByText('Plan 2').last()).toBeVisible();
  await payWithNewCard(page);
});

test('a link and a notification lead to the insurance for pets', async ({ page }) => {
  await openSignedIn(page, ...ayse);
  for (const link of ['/pet', '/push?redirect=pet-sales']) {
    await followLater(page, link);
    await expect(control(page, 'PetInsuranceInfo:tckn')).toBeVisible();
    await page.getByLabel('Geri').last().click();
    // Both links lead to the same page, so it has to be gone before the next one is followed.
    // Otherwise the next check could be met by the page of the link before.
    await expect(control(page, 'PetInsuranceInfo:tckn')).toBeHidden();
  }
});
