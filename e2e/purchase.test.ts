/*
 * Covers the two ways into a casco purchase: a visitor whose data is filled in once his number is
 * typed, and one who must type everything himself. Both open the same form from the home screen
 * and share the steps for a car without a plate, which end with the code. Both must then arrive at
 * the question about the old car.
 */
import { expect, type Page } from '@playwright/test';
import { burak, chooseDay, skipOnboarding } from './app.ts';
import { choose, enterCode } from './purchase.ts';
import { test } from './test.ts';

const field = (page: Page, name: string) => page.getByTestId(`CascoInsurance:${name}/701`);

async function openCasco(page: Page) {
  await skipOnboarding(page);
  await page.getByText('ARAÇ', { exact: true }).click();
  await page.getByText('KASKO', { exact: true }).click();
}

/** Has a new car insured, and proves who he is. */
async function goOnWithNewCar(page: Page) {
  await choose(page, 'CascoInsurance:processType', 'Plakam Yok');
  await choose(page, 'CascoInsurance:cityCode', '34');
  // Consent is what unlocks the button, so its disabled state is checked before the box is ticked.
  await expect(field(page, 'continueButton')).toBeDisabled();
  await field(page, 'checkBoxComponent').click();
  await field(page, 'continueButton').click();
  await enterCode(page, 'CascoInsurance');
}

const oldCar = (page: Page) => page.getByText('Eski aracınıza ait son bir yıl içinde');

test('a visitor whom the insurer knows signs in on his way to a casco', async ({ page }) => {
  await openCasco(page);
  await field(page, 'tckn').fill('11111111110');
  await expect(field(page, 'name')).toHaveValue('Ayşe');
  await expect(field(page, 'phoneNumber')).toHaveValue('530*****11');
  await goOnWithNewCar(page);

  await page.getByText('Yeni Teklif Oluştur').click();
  await expect(oldCar(page)).toBeVisible();
  await page.goBack();
  await expect(field(page, 'tckn')).not.toBeEditable();
  // Signed in, the visitor has no phone field at all: a count of 0 would fail even for one that is
  // merely hidden.
  await expect(field(page, 'phoneNumber')).toHaveCount(0);
});

test('somebody new becomes a customer on his way to a casco', async ({ page }) => {
  await openCasco(page);
  await field(page, 'tckn').fill(burak[0]);
  await page.getByTestId(/alertDialogCloseButton/).click();
  await field(page, 'name').fill('Deniz');
  await field(page, 'phoneNumber').fill('5304444444');
  await field(page, 'email').fill('deniz@ornek.com');
  await chooseDay(field(page, 'birthDate'), '5 Mart 1990');

  // Waiting starts before the form is sent, since a request that has already gone out would be
  // missed.
  const registration = page.waitForRequest('**/login/register*');
  await goOnWithNewCar(page);
  // The whole body is compared, so an extra key fails too: the name is typed but not sent here.
  // The chosen day, 5 Mart 1990, goes out day first as 05-03-1990.
  expect((await registration).postDataJSON()).toEqual({
    tckn: burak[0],
    phoneNumber: '5304444444',
    email: 'deniz@ornek.com',
    birthDate: '05-03-1990T00:00:00',
  });
  await expect(oldCar(page)).toBeVisible();
});
