/*
 * Checks that an unfinished purchase survives when a link opens another product over it. The link
 * arrives as a message to the running app, so nothing is reloaded, and going back uncovers the
 * earlier page. What the customer had entered must then still be there, or be sent on with the
 * next request.
 */
import { expect, type Page } from '@playwright/test';
import { ayse, followLater, openSignedIn } from './app.ts';
import { choose, control, describeSummerHouse, nameNewCar } from './purchase.ts';
import { test } from './test.ts';

/** What a link opens over a purchase that is not finished. */
async function openTraffic(page: Page) {
  await followLater(page, '/trafik');
  await expect(page.getByRole('heading', { name: 'Trafik Sigortası' })).toBeInViewport();
}

test('a home keeps its price when a link comes while an answer about it is on its way', async ({
  page,
}) => {
  await openSignedIn(page, ...ayse);
  await followLater(page, '/dask');
  // Holds the request for the price until another page covers the home, then lets it go and steps
  // back at once, so the answer is on its way during the change. The route has to be set before
  // the home is described, as that sets off the request.
  await page.route('**/house/get-estimated-gross-price/**', async (route) => {
    await openTraffic(page);
    await route.continue();
    await page.goBack();
  });
  await describeSummerHouse(page);
  await expect(page.getByText('1080 ₺')).toBeVisible();
});

const describeHealth = async (page: Page) => {
  await control(page, 'HealthOwnerDetails:height').fill('170');
  await control(page, 'HealthOwnerDetails:weight').fill('65');
  await control(page, 'HealthOwnerDetails:checkBoxComponent/956/1').click();
  await control(page, 'HealthOwnerDetails:checkBoxComponent/956/2').click();
  await control(page, 'HealthOwnerDetails:continueButton').click();
};

// Both products run through the same test: describe leads to the question, goOn answers it, and
// call is the request that must then carry the values in about.
for (const { product, link, describe, goOn, call, about } of [
  {
    product: 'casco',
    link: '/kasko',
    describe: (page: Page) => nameNewCar(page, '34', 'PAY146'),
    goOn: async (page: Page) => {
      await page.getByText('Yeni Teklif Oluştur').click();
      await control(page, 'ActiveCascoPolicy:continueButton').click();
    },
    call: '**/vehicle/getPolicyAssetDetails',
    about: { plateNumber: 'PAY146', policyType: 701 },
  },
  {
    product: 'health insurance',
    link: '/tss',
    describe: describeHealth,
    goOn: (page: Page) => page.getByText('Hayır', { exact: true }).click(),
    call: '**/health/calculatePremium',
    about: { height: 170, weight: 65 },
  },
]) {
  test(`the question about an earlier offer leaves with its ${product}, and comes back with it`, async ({
    page,
  }) => {
    await openSignedIn(page, ...ayse);
    await followLater(page, link);
    await describe(page);
    const question = page.getByText('Daha önce oluşturulmuş teklifiniz');
    await expect(question).toBeVisible();
    await openTraffic(page);
    // The question belongs to the covered purchase and must not lie over the page that the link
    // has opened.
    await expect(question).toBeHidden();

    await page.goBack();
    // Waiting begins before the question is answered, or the request could be gone already.
    const request = page.waitForRequest(call);
    await goOn(page);
    // Only the values named in the table have to match; the request may carry more.
    expect((await request).postDataJSON()).toMatchObject(about);
  });
}

test('who insures another home in place of renewing one finds that again after a look elsewhere', async ({
  page,
}) => {
  await openSignedIn(page, ...ayse);
  const due = page.getByText('KONUT, YENİLEME');
  await due.scrollIntoViewIfNeeded();
  // The step up to the parent keeps the search within this one policy, as others may offer a
  // button of the same name.
  await due.locator('..').getByRole('button', { name: 'Yenile', exact: true }).click();
  await choose(page, 'GeneralInformation:processType', 'Yeni Konut poliçesi yapmak istiyorum');
  await control(page, 'GeneralInformation:grossArea').fill('90');
  await openTraffic(page);
  await page.goBack();
  await expect(control(page, 'GeneralInformation:grossArea')).toHaveValue('90');
});
