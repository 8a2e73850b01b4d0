/*
 * Changes existing policies of cars: instalments are paid, and a traffic policy is cancelled after
 * the car was sold. Every test looks up its policy by plate with trafficPolicy. The first two open
 * the policies again afterwards through the menu, to see that the change has arrived there.
 * reportSale is the shared way to the cancellation, which goes on differently for the two plates.
 */
import { expect, type Page } from '@playwright/test';
import { ayse, openSignedIn } from './app.ts';
import { control, hurryTo, payAtBank, takeStoredCard } from './purchase.ts';
import { test } from './test.ts';

/** From the menu to the policies of the customer's cars. */
async function openCarPolicies(page: Page) {
  await page.getByLabel('Menü').click();
  await page.getByText('Poliçelerim', { exact: true }).click();
  await page.getByText('Araç', { exact: true }).click();
}

/**
 * Both filters have to fit the same card, since a car can have other policies and the customer
 * other cars. The locator searches anew at each use, so it also works after the list has changed.
 */
const trafficPolicy = (page: Page, plate: string) =>
  page
    .getByTestId(/^InsurancePolicyViewPage:policyCard/)
    .filter({ hasText: 'TRAFİK' })
    .filter({ hasText: plate });

test('a customer pays two instalments of his policy, which are no longer open then', async ({
  page,
}) => {
  test.slow();
  // Used before and after the payment, so that both counts come from the same page reached in the
  // same way.
  const openInstallments = async () => {
    await openCarPolicies(page);
    await trafficPolicy(page, 'AYS186').getByText('Detaylar').click();
    await control(page, 'InsurancePolicyDetailsPage:paymentInformations').click();
  };
  const installments = page.getByTestId(/^PaymentInformations:installment/);
  await openSignedIn(page, ...ayse);
  await openInstallments();
  // count does not wait for anything, so the list has to be there first. Otherwise the number
  // could be 0.
  await expect(installments.first()).toBeVisible();
  const before = await installments.count();
  await installments.nth(0).click();
  await installments.nth(1).click();
  await control(page, 'PaymentInformations:continueButton').click();

  // The sum of the two chosen instalments. It changes if the test data or the order of the list
  // does.
  await expect(page.getByText('1544.08 ₺')).toBeVisible();
  await takeStoredCard(page);
  await payAtBank(page);
  await hurryTo(page, page.getByText('Taksit ödemeniz başarıyla tamamlanmıştır'));
  await page.getByTestId(/alertDialogCloseButton/).click();

  await openInstallments();
  // Compares with the count from before instead of a fixed number: five open instalments would
  // have to become three.
  await expect(installments).toHaveCount(before - 2);
});

/** To the question why the traffic policy of this car is to be cancelled, and past it. */
async function reportSale(page: Page, plate: string) {
  await openCarPolicies(page);
  await trafficPolicy(page, plate).getByText('Detaylar').click();
  await control(page, 'InsurancePolicyDetailsPage:policyOperations').click();
  await control(page, 'PolicyOperations:cancelPolicy').click();
  await page.getByText('satış tarihinden itibaren 15 gün daha geçerli').click();
  await control(page, 'TrafficCancel:continueButton').click();
}

test('who has sold his car cancels its traffic policy, which is a past one then', async ({
  page,
}) => {
  await openSignedIn(page, ...ayse);
  await reportSale(page, 'DNZ72');
  // The premium is filled in by the app, as digits only. An empty field does not match, so this
  // also waits for the value.
  await expect(control(page, 'SoldCarInfo:premium')).toHaveValue(/^\d+$/);
  await control(page, 'SoldCarInfo:confirm').click();
  await expect(page.getByText('Poliçeniz başarılı bir şekilde iptal edilmiştir')).toBeVisible();
  await page.getByTestId(/alertDialogCloseButton/).click();

  await openCarPolicies(page);
  // The policy of the other car shows that the list has been loaded, and only then does the
  // absence of the cancelled one mean anything.
  await expect(trafficPolicy(page, 'AYS186')).toBeInViewport();
  await expect(trafficPolicy(page, 'DNZ72')).not.toBeInViewport();
  await page.getByText('Geçmiş', { exact: true }).click();
  await expect(trafficPolicy(page, 'DNZ72')).toBeInViewport();
});

test('who gets no refund at once sends the document of the sale', async ({ page }) => {
  await openSignedIn(page, ...ayse);
  await reportSale(page, 'AYS186');
  await page.getByText('Devam et', { exact: true }).click();

  // The parameter hides the imported control in here, so the test id is written out in full.
  const add = async (control: string, name: string, size: number) => {
    // Has to wait for the chooser before the click that opens it, or the event could be missed.
    const chooser = page.waitForEvent('filechooser');
    await page.getByTestId(`SoldCarInfo:saleDocument${control}`).click();
    // The content is nothing but zeros, as name, type and size are what the test varies or states.
    const buffer = Buffer.alloc(size);
    await (await chooser).setFiles({ name, mimeType: 'application/pdf', buffer });
  };
  await add('Upload', 'satis.pdf', 1000);
  await expect(page.getByText('Dosya adı: satis.pdf')).toBeVisible();
  // At 8 million bytes this one is turned down with a message, while the 1000 bytes of the first
  // were accepted.
  await add('AddFile', 'buyuk.pdf', 8_000_000);
  await page.getByRole('alertdialog').getByText('Tamam').click();
  // The refused file must not push out the one that was added before.
  await expect(page.getByText('Dosya adı: satis.pdf')).toBeVisible();
  await page.getByTestId('SoldCarInfo:saleDocumentUploadButton').click();
  await expect(page.getByText('Talebiniz Başarıyla Oluşturuldu!')).toBeVisible();
});
