/*
 * Takes two unknown visitors through a car insurance, from the home screen to the policy card that
 * appears there after payment. Both go through introduce, then part: one car is known to the
 * insurer and the other has to be described by hand. They also answer the question about the
 * credit score differently.
 */
import { expect, type Page } from '@playwright/test';
import { burak, chooseDay, skipOnboarding, zeynep } from './app.ts';
import {
  choose,
  control,
  declareUndamaged,
  enterCode,
  introduceYourself,
  nameNewCar,
  payWithNewCard,
} from './purchase.ts';
import { test } from './test.ts';

// Gives every test in this file three times the usual time, as each goes through a whole purchase.
test.slow();

/** A visitor whom nobody knows says who he is and which car he wants to have insured. */
async function introduce(page: Page, { tckn, plate }: { tckn: string; plate: string }) {
  await skipOnboarding(page);
  await page.getByText('ARAÇ', { exact: true }).click();
  await page.getByText('KASKO', { exact: true }).click();
  await introduceYourself(page, 'CascoInsurance', tckn);
  // Province and plate are entered apart; 35 and IZM35 appear together as "35 IZM35" on the policy
  // card at the end.
  await nameNewCar(page, '35', plate);
  await enterCode(page, 'CascoInsurance');
  await control(page, 'ActiveCascoPolicy:continueButton').click();
}

test('a visitor insures a car that the insurer knows, with his credit score', async ({ page }) => {
  await introduce(page, { tckn: burak[0], plate: 'IZM35' });
  await declareUndamaged(page);

  // This choice brings a consent and a code of its own before the offers; the other test takes
  // option 1 and goes straight on.
  await control(page, 'KKBScorePage:option/0').click();
  await page.getByRole('switch').click();
  await control(page, 'KKBScoreInfoPage:approve').click();
  await control(page, 'KKBScorePage:continueButton').click();
  await control(page, 'KKBScoreOtp:verificationCode').fill('123456');
  await control(page, 'KKBScoreOtp:confirm').click();

  await control(page, 'ChoosePolicy:continueButton').click();
  await payWithNewCard(page);
  await expect(page.getByTestId('Home:policyCard/0')).toContainText('35 IZM35');
});

test('a visitor insures a car that nobody knows, through the insurer itself', async ({ page }) => {
  await introduce(page, { tckn: zeynep[0], plate: 'YOK42' });
  // For a car that is not found, this message has to be confirmed before the form for its details
  // can be filled in.
  await page.getByText('Tamam', { exact: true }).click();
  await choose(page, 'CarInfo:modelYear', '2020');
  await choose(page, 'CarInfo:brand', 'FIAT');
  await choose(page, 'CarInfo:useType', 'KAMYONET');
  // Nobody chooses this field: it has to fill itself once KAMYONET is chosen above.
  await expect(control(page, 'CarInfo:usageType')).toContainText('HUSUSİ KAMYONET');
  await choose(page, 'CarInfo:model', 'DOBLO');
  await choose(page, 'CarInfo:modelDetail', 'CARGO 1.6 MULTIJET');
  // The words are taken apart at the spaces, one for each wheel: day, month, year.
  await chooseDay(control(page, 'CarInfo:registrationDate'), '15 Haziran 2020');
  await control(page, 'CarInfo:chassisNumber').fill('NM0GXXTTPGLD12345');
  await control(page, 'CarInfo:engineNumber').fill('223A1000');
  await declareUndamaged(page);
  await control(page, 'ProcessChannelSelectionNew:continueButton').click();

  await control(page, 'KKBScorePage:option/1').click();
  await control(page, 'KKBScorePage:continueButton').click();
  await control(page, 'ChoosePolicy:continueButton').click();
  await payWithNewCard(page);
  await expect(page.getByTestId('Home:policyCard/0')).toContainText('35 YOK42');
});
