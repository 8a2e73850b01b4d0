/*
 * Buys a casco priced by use as a visitor, from the product slides through form, code, declaration
 * and payment, then reports the first mileage and looks it up in the driving report. The steps
 * form one chain in which each screen opens the next, so their order cannot be changed. The
 * helpers from purchase.ts cover the steps shared with other purchases.
 */
import { expect } from '@playwright/test';
import { burak, closeRaffle, neverAskForRating, skipOnboarding } from './app.ts';
import {
  choose,
  control,
  declareUndamaged,
  enterCode,
  introduceYourself,
  payWithNewCard,
} from './purchase.ts';
import { test } from './test.ts';

// Triples the time limit for the tests of this file.
test.slow();

test('a visitor buys a casco that is priced by use, and reports his first mileage', async ({
  page,
}) => {
  await neverAskForRating(page);
  await skipOnboarding(page);
  await page.getByText('ARAÇ', { exact: true }).click();
  await page.getByText('TARVO KASKO', { exact: true }).click();
  await page.getByText('Sonraki').click();
  await page.getByText('Sonraki').click();
  await control(page, 'TarvoCascoCarousal:continueButton').click();

  await introduceYourself(page, 'TarvoCascoInsurance', burak[0]);
  await choose(page, 'TarvoCascoInsurance:cityCode', '35');
  // The plate is entered in two parts, city code 35 and the rest, and appears below joined as 35
  // IZM762.
  await control(page, 'TarvoCascoInsurance:plate').fill('IZM762');
  await control(page, 'TarvoCascoInsurance:checkBoxComponent').click();
  await control(page, 'TarvoCascoInsurance:continueButton').click();
  await enterCode(page, 'TarvoCascoInsurance');
  await control(page, 'ActiveCascoPolicy:continueButton').click();
  await declareUndamaged(page);
  await control(page, 'ChoosePolicy:continueButton').click();
  await payWithNewCard(page);

  await closeRaffle(page);
  await page.getByText('Kilometre Bilgisi Paylaş').click();
  // Typed with a comma between the thousands; the report later shows the plain number, 12345 KM.
  await control(page, 'TarvoCascoMileage:mileage').fill('12,345');
  const share = control(page, 'TarvoCascoMileage:share');
  // The mileage alone does not suffice: sharing stays disabled until the photo is taken.
  await expect(share).toBeDisabled();
  await page.getByText('Kadran fotoğrafını çek').click();
  const shutter = page.getByText('ÇEK', { exact: true });
  // The camera ignores a press until it is ready.
  await expect(async () => {
    await shutter.click();
    await expect(shutter).toBeHidden({ timeout: 3000 });
  }).toPass();
  await share.click();

  await expect(page.getByText('İlk kilometre bildiriminiz başarıyla kaydedildi.')).toBeVisible();
  await page.getByText('Sürüş Raporu').click();
  // The same plate may stand in the document more than once, so only visible copies are
  // considered.
  const plate = page.getByText('35 IZM762', { exact: true }).filter({ visible: true });
  await expect(plate).toBeInViewport();
  await expect(page.getByText('Son Paylaşılan KM: 12345 KM')).toBeVisible();
  await page.getByText('Geçmiş Bildirimler').click();
  await expect(page.getByText('Başlangıç Bildirimi', { exact: true })).toBeInViewport();
});
