/*
 * Takes proposals that are already waiting for a customer from the list in the menu through to
 * payment, or to the point where the app refuses to sell. openOffer finds the card by tab and
 * wording, buy presses the button of the basket, and the helpers from purchase.ts do the paying.
 * What varies is what stands in between: points, a lost answer, a health declaration, an
 * earthquake insurance that has to come first, or a sign-in through the address.
 */
import { expect, type Page } from '@playwright/test';
import { ayse, closeRaffle, openSignedIn } from './app.ts';
import { OWN_BACKEND_PORT } from './places.ts';
import {
  choose,
  control,
  payDaskFirst,
  payWithNewCard,
  payWithStoredCard,
  takeStoredCard,
} from './purchase.ts';
import { test } from './test.ts';

// Outside a test this applies to the whole file and triples the limit of 60 seconds in the
// configuration to 180.
test.slow();

/**
 * The keys are also part of the cards' test ids, the values are the labels of the tabs, so both
 * have to match what the app shows.
 */
const tabs = { VEHICLE: 'Araç', RESIDENCE: 'Konut', HEALTH: 'Sağlık', OTHER: 'Diğer' };

/** From the home screen to a proposal, by what its card says. */
async function openOffer(page: Page, group: keyof typeof tabs, words: string) {
  await page.getByLabel('Menü').click();
  await page.getByText('Tekliflerim', { exact: true }).click();
  await page.getByRole('tab', { name: tabs[group] }).click();
  // Anchored at both ends, so that only the cards themselves match, such as
  // UserOffers:VEHICLE/0/3, and not elements inside them whose ids go on after the numbers.
  const cards = page.getByTestId(new RegExp(`^UserOffers:${group}/\\d+/\\d+$`));
  // Waits until the list of the chosen tab really stands on the screen before a card in it is
  // looked for.
  await expect(cards.first()).toBeInViewport({ ratio: 0.9 });
  // A click needs exactly one match, so the words must occur on a single card of the tab. A second
  // proposal with the same words in the test data would make this fail.
  await cards
    .filter({ hasText: words })
    .getByTestId(/:open\//)
    .click();
}

const buy = (page: Page) => control(page, 'Basket:buy').click();

// Each row becomes a test of its own. Without "as const" the group would be a plain string, which
// openOffer does not accept as a key of tabs.
for (const { group, words, product } of [
  { group: 'VEHICLE', words: 'NORVİ', product: 'Norvi Kasko Sigortası' },
  { group: 'VEHICLE', words: 'TRAFİK', product: 'Zorunlu Trafik Sigortası' },
  { group: 'RESIDENCE', words: 'Kadıköy', product: 'Yeni Nesil Konut Paketi' },
] as const) {
  test(`a customer buys what he has been offered: ${product}`, async ({ page }) => {
    await openSignedIn(page, ...ayse);
    await openOffer(page, group, words);
    await buy(page);
    // Listens before the payment starts and is awaited only after it, because the app may ask for
    // the policies while payWithStoredCard is still running. The 60 seconds count from here, so
    // they have to cover the payment too.
    const policies = page.waitForResponse('**/policy/getActivePolicies', { timeout: 60_000 });
    await payWithStoredCard(page);
    // The answer names products in Turkish capitals, where i becomes İ: "Norvi Kasko Sigortası" is
    // looked for as "NORVİ KASKO SİGORTASI". Without the locale it would be "NORVI" and never
    // match.
    expect(await (await policies).text()).toContain(product.toLocaleUpperCase('tr'));
  });
}

test('a policy that points have paid is found again when the answer got lost', async ({ page }) => {
  await openSignedIn(page, ...ayse);
  await openOffer(page, 'VEHICLE', 'YEŞİL');
  await buy(page);
  await control(page, 'PaymentProcess:pointsInput').fill('585');
  await control(page, 'PaymentProcess:usePoints').click();
  let orders = 0;
  // Lets the back-end create the policy, then drops the connection, so that the page sees a
  // failure although the order went through.
  await page.route('**/payment/createFreePolicy', async (route) => {
    orders += 1;
    // This request is sent by the test and not by the browser, so the browser's host mapping does
    // not apply and the worker's own port has to be named, 8280 for the first worker by default.
    await route.fetch({ url: `http://localhost:${OWN_BACKEND_PORT}/payment/createFreePolicy` });
    await route.abort();
  });
  await control(page, 'PaymentProcess:payButton').click();
  await expect(page.getByText('ödemeniz gerçekleşmiş olabilir')).toBeVisible();
  await page.getByText('Tamam', { exact: true }).click();

  // The second press has to end in the success message without a new order. The route is still in
  // place, so another order would be counted and its answer lost as well.
  await control(page, 'PaymentProcess:payButton').click();
  await expect(page.getByText('numaralı poliçeniz başarıyla oluşturulmuştur')).toBeVisible();
  expect(orders).toBe(1);
});

test('what an agency sells can be looked at, on the last of the lists', async ({ page }) => {
  await openSignedIn(page, ...ayse);
  await openOffer(page, 'OTHER', 'FERDİ KAZA');
  await expect(page.getByText('satın alma işlemi bu alandan yapılamamaktadır')).toBeVisible();
  await control(page, 'Basket:details').click();
  await expect(page.getByRole('heading', { name: 'Poliçe Dokümanı' })).toBeVisible();
});

test('a health insurance is sold after a declaration of height and weight', async ({ page }) => {
  await openSignedIn(page, ...ayse);
  await openOffer(page, 'HEALTH', 'TAMAMLAYICI');
  await control(page, 'HeightAndWeight:height').fill('170');
  await control(page, 'HeightAndWeight:weight').fill('70');
  await control(page, 'HeightAndWeight:healthPermission').click();
  await control(page, 'HeightAndWeight:checkBoxComponent').click();
  await control(page, 'HeightAndWeight:continueButton').click();

  await control(page, 'Basket:health').click();
  // Has to be set up before the press on buy, which triggers the request.
  const update = page.waitForRequest('**/proposal/updateProposal');
  await buy(page);
  // The values are compared as strings, just as they were typed. Other fields of healthInfo may be
  // there and are ignored.
  expect((await update).postDataJSON().healthInfo).toMatchObject({ height: '170', weight: '70' });
  await payWithStoredCard(page);
});

test('a home without an earthquake insurance gets that first', async ({ page }) => {
  await openSignedIn(page, ...ayse);
  await openOffer(page, 'RESIDENCE', 'Çeşme');
  await buy(page);
  await choose(page, 'BuildingShortInfo:constructionYear', '2007 - 2019');
  await choose(page, 'BuildingShortInfo:totalFloors', '1 - 3 ARASI');
  await control(page, 'BuildingShortInfo:continue').click();
  await takeStoredCard(page);
  await payDaskFirst(page);

  // The message about the first payment has to be gone before the second one, for the home itself,
  // begins.
  await expect(page.getByText('DASK Sigortası Ödemeniz Tamamlandı!')).toBeHidden();
  await payWithStoredCard(page);
});

test("a branch of the partner bank renews its customer's home at its own price", async ({
  page,
}) => {
  // The sign-in comes from the parameters of this address, so openSignedIn is not used here.
  await page.goto('/?state=kormo&code=222222');
  await closeRaffle(page);
  await openOffer(page, 'RESIDENCE', 'MODÜLER');
  await buy(page);
  await payWithNewCard(page);
});
