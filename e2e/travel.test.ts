/*
 * Insures a journey abroad for two people and goes on from there to insure the flight, paying
 * twice in one session. The first half adds a fellow traveller, a destination and an additional
 * guarantee; the second starts from the offer shown after that payment. Each screen depends on the
 * one before, so a step left out stops all that follow.
 */
import { expect } from '@playwright/test';
import { burak, chooseDay, openAsNewcomer, zeynep } from './app.ts';
import { choose, control, introduce, payWithNewCard } from './purchase.ts';
import { test } from './test.ts';

test.slow();

test('a customer insures a journey with a friend, and then her flight', async ({ page }) => {
  await openAsNewcomer(page, ...zeynep);
  await page.getByText('SEYAHAT', { exact: true }).click();
  await page.getByText('Yurt Dışı Seyahat', { exact: true }).click();
  await introduce(page, 'TravelAbroad');
  await control(page, 'TravelAbroad:checkBoxComponent').click();
  await control(page, 'TravelAbroad:continue').click();

  await control(page, 'TravelerInformation:addNewTraveler').click();
  // Only the friend's number is entered at first. After the dialog is closed, phone number and
  // birth date are filled in by hand.
  await control(page, 'AddTraveller:newTravelerTckn').fill(burak[0]);
  await control(page, 'AddTraveller:newTravellerAddButton').click();
  await page.getByTestId(/alertDialogCloseButton/).click();
  await control(page, 'AddTraveller:newTravelerPhoneNumber').fill('5306000000');
  await chooseDay(control(page, 'AddTraveller:newTravelerBirthDate'), '21 Temmuz 1988');
  await control(page, 'AddTraveller:newTravelerSave').click();
  // Waits until the friend is listed as the second person before moving on.
  await expect(page.getByText('2. Kişi Bilgileri')).toBeVisible();
  await control(page, 'AddTraveller:continue').click();

  await choose(page, 'DateAndCountry:countryToTravel', 'İtalya');
  await control(page, 'DateAndCountry:continue').click();
  await control(page, 'PersonAndTravelInfo:continue').click();
  await control(page, 'ChoosePolicy:packageSelectButton').click();
  const skiing = page.getByTestId('AdditionalGuarantee:checkBoxComponent/710/0');
  await skiing.click();
  // Makes sure that the choice has registered before the screen is left, as a lost press would
  // otherwise go unnoticed in the purchase.
  await expect(skiing).toBeChecked();
  await control(page, 'AdditionalGuarantee:continue').click();
  await payWithNewCard(page);

  // Leads from the finished journey into the second purchase, which has its own consent, flight
  // details, bank account and payment.
  await control(page, 'SerdoAfterBuyTravel:buy').click();
  await control(page, 'Serdo:checkBoxComponent').click();
  await control(page, 'Serdo:continue').click();
  await control(page, 'FlightInfo:flightNumber').fill('VL 1923');
  await choose(page, 'FlightInfo:departureAirport', 'İstanbul Havalimanı');
  await choose(page, 'FlightInfo:arrivalAirport', 'Roma Fiumicino');
  await control(page, 'FlightInfo:continue').click();
  await control(page, 'GuaranteeInfo:continue').click();
  await control(page, 'IbanInfo:ibanNumber').fill('TR330006100519786457841326');
  await control(page, 'IbanInfo:continue').click();
  await payWithNewCard(page);
});
