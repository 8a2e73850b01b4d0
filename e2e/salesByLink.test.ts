/*
 * Buys policies through links that carry an operation id, once as a visitor and once as a
 * signed-in customer acting for a relative. Both identify the relative by number and pay with a
 * new card. The second test also records the status reports the app sends along the way, and
 * checks that the customer's own session survives the purchase.
 */
import { expect, type Page } from '@playwright/test';
import { ayse, can, openSignedIn } from './app.ts';
import { payWithNewCard } from './purchase.ts';
import { test } from './test.ts';

test.slow();

const identify = (page: Page) => page.getByLabel('TC Kimlik Numarası').fill(can[0]);

async function buy(page: Page) {
  await page.getByText('Satın Al', { exact: true }).last().click();
  await payWithNewCard(page);
}

test('a visitor chooses among the proposals that an SMS has named', async ({ page }) => {
  await page.goto('/cascoSmsProposal?operationId=1061');
  await identify(page);
  await expect(page.getByText('KASKO SİGORTASI', { exact: true })).toBeVisible();
  // This press opens the details; the button that buys there has the same text. Waiting for the
  // heading keeps the next press from landing on the list again.
  await page.getByText('Satın Al', { exact: true }).last().click();
  await expect(page.getByRole('heading', { name: 'Araç Teklif Detayı' })).toBeVisible();
  await buy(page);
});

test('a customer buys what a call operator has proposed to a relative, and stays who she is', async ({
  page,
}) => {
  const reports: string[] = [];
  // Listening begins before the app is opened, so that no report is missed. The check on the
  // ending would pass over an address with a query string.
  page.on('request', (request) => {
    if (request.url().endsWith('updateCallOperatorProposalStatus')) {
      reports.push(request.postDataJSON().status);
    }
  });
  await openSignedIn(page, ...ayse);
  const firstReport = page.waitForRequest(/updateCallOperatorProposalStatus/);
  // The link reaches the running page as a message, with no navigation by the test, so the
  // customer stays signed in.
  await page.evaluate(() =>
    window.postMessage({ link: `${location.origin}/callOperatorProposal?operationId=1062` }),
  );
  await firstReport;
  await identify(page);
  await page.getByRole('button', { name: 'Devam' }).click();
  await expect(page.getByText('61CAN061')).toBeVisible();
  await buy(page);

  // The card still shows her own car, not 61CAN061, which she has just bought a policy for.
  await expect(page.getByTestId('Home:policyCard/0')).toContainText('34 AYS186');
  await page.getByLabel('Menü').click();
  await expect(page.getByText('Ayşe', { exact: true })).toBeInViewport();
  // Order and number both count: a report sent twice, left out or out of turn fails.
  expect(reports).toEqual([
    'LINK_CLICKED',
    'TCKN_ENTERED',
    'VALID_TCKN_FOR_PROPOSAL',
    'PROPOSAL_FOUND',
    'PROPOSAL_DETAIL_FOUND',
    'REDIRECTED_TO_PAYMENT_PAGE',
    'REDIRECTED_TO_BANK',
    'BANK_SUCCESS',
    'POLICY_CREATED_SUCCESSFULLY',
  ]);
});
