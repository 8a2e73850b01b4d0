/*
 * Buys accident and cyber insurance through the app's own screens, from the product list or a
 * notification to the payment. Each test opens the app as a newcomer and makes two purchases in a
 * row, the second starting where the first payment ends.
 */
import { expect, type Page } from '@playwright/test';
import { burak, followLater, openAsNewcomer } from './app.ts';
import { control, introduce, payWithNewCard } from './purchase.ts';
import { test } from './test.ts';

// Triples the time limit, as each test walks through two whole purchases.
test.slow();

/**
 * The box is ticked before the button that leads on from the details is pressed.
 */
async function goOn(page: Page) {
  await control(page, 'InsuranceDetails:checkBoxComponent').click();
  await control(page, 'InsuranceDetails:continueButton').click();
}

/**
 * The match must be exact: FERDİ KAZA is also part of NELVI FERDİ KAZA.
 */
const chooseFromList = async (page: Page, product: string) => {
  await page.getByText('DİĞER', { exact: true }).click();
  await page.getByText(product, { exact: true }).click();
};

test('a customer reads about an accident package and buys it, and then one for his child', async ({
  page,
}) => {
  await openAsNewcomer(page, ...burak);
  await chooseFromList(page, 'FERDİ KAZA');
  await introduce(page, 'InsuranceDetails');
  await goOn(page);
  await page.getByText('Tüm teminat detaylarını görüntüleyin').first().click();
  await expect(page.getByLabel('Belge')).toBeVisible();
  // The document covers the offer, whose button is needed next.
  await page.goBack();
  await control(page, 'InsuranceOffer:continueButton').click();
  await payWithNewCard(page);

  await chooseFromList(page, 'ORMADA');
  await goOn(page);
  await page.getByLabel('2 / 3').click();
  await control(page, 'InsuranceOffer:continueButton').click();
  // Makes sure that the second of the three packages is the one being bought. The name can stand
  // on the page more than once, and Playwright refuses an ambiguous match, hence last.
  await expect(page.getByText('Ormada Vesta', { exact: true }).last()).toBeVisible();
  await payWithNewCard(page);
});

test('a customer buys the Nelvi package, and a cyber insurance from a notification', async ({
  page,
}) => {
  await openAsNewcomer(page, ...burak);
  await chooseFromList(page, 'NELVI FERDİ KAZA');
  await introduce(page, 'InsuranceDetails');
  await goOn(page);
  await control(page, 'AccidentGuarantees:continueButton').click();
  await payWithNewCard(page);

  await followLater(page, '/push?redirect=sgs-sales');
  await goOn(page);
  await control(page, 'CyberOffer:continueButton').click();
  await payWithNewCard(page);
});
