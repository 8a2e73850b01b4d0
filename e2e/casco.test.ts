import { expect, type Page, test } from '@playwright/test';
import { ayse, openSignedIn, skipOnboarding } from './app.ts';
import { acceptContracts, choose, control, enterCode, pay, typeCard } from './purchase.ts';

test.slow();

/** A visitor whom nobody knows says who he is and which car he wants to have insured. */
async function introduce(page: Page, { tckn, plate }: { tckn: string; plate: string }) {
  await skipOnboarding(page);
  await page.getByText('ARAÇ', { exact: true }).click();
  await page.getByText('KASKO', { exact: true }).click();
  await control(page, 'CascoInsurance:tckn').fill(tckn);
  await page.getByTestId(/alertDialogCloseButton/).click();
  await control(page, 'CascoInsurance:name').fill('Deniz');
  await control(page, 'CascoInsurance:lastName').fill('Aksoy');
  await control(page, 'CascoInsurance:phoneNumber').fill('5305000000');
  await control(page, 'CascoInsurance:email').fill('deniz@ornek.com');
  await control(page, 'CascoInsurance:birthDate').fill('1990-03-05');
  await choose(page, 'CascoInsurance:processType', 'Plakam Var');
  await choose(
    page,
    'CascoInsurance:processTypeWithPlate',
    'Kasko Poliçem Yok, Yeni Poliçe Yapmak İstiyorum',
  );
  await choose(page, 'CascoInsurance:cityCode', '35');
  await control(page, 'CascoInsurance:plate').fill(plate);
  await control(page, 'CascoInsurance:checkBoxComponent').click();
  await control(page, 'CascoInsurance:continueButton').click();
  await enterCode(page, 'CascoInsurance');
  await control(page, 'ActiveCascoPolicy:continueButton').click();
}

async function declareUndamaged(page: Page) {
  await control(page, 'CarInfo:checkBoxComponent').click();
  await control(page, 'CarInfo:continueButton').click();
}

test('a visitor insures a car that the insurer knows, with his credit score', async ({ page }) => {
  await introduce(page, { tckn: '20000000282', plate: 'IZM35' });
  await declareUndamaged(page);

  await page.getByText('Evet', { exact: true }).click();
  await page.getByRole('switch').click();
  await page.getByText('Onaylıyorum', { exact: true }).click();
  await control(page, 'KKBScorePage:continueButton').click();
  await control(page, 'KKBScoreOtp:verificationCode').fill('123456');
  await page.getByText('Doğrula', { exact: true }).click();

  await control(page, 'ChoosePolicy:continueButton').click();
  await typeCard(page);
  await acceptContracts(page);
  await pay(page);
  await expect(page.getByTestId('Home:policyCard/0')).toContainText('35 IZM35');
});
