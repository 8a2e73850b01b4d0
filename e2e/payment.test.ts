/*
 * Follows payments by card through the page of the bank, and counts the orders that reach the
 * back-end on the way. takeCasco leads a newcomer to the payment of a new casco, payProposalSent
 * leads to the bank with a proposal opened by a link. The tests then disturb the payment with a
 * translated page, a double click, a refusal, a slow answer or a page that begins anew, and check
 * that no order is sent twice and that the pages on the way stay inside their frame.
 */
import { expect, type Frame, type Page } from '@playwright/test';
import { burak, can, openAsNewcomer } from './app.ts';
import { OWN_BACKEND_PORT } from './places.ts';
import {
  acceptContracts,
  atBank,
  choose,
  control,
  decideAtBank,
  hurryTo,
  nameNewCar,
  onPayment,
  pay,
  typeCard,
} from './purchase.ts';
import { test } from './test.ts';

/** From the home screen to the payment of a casco for a car that had none. */
async function takeCasco(page: Page) {
  await page.getByText('ARAÇ', { exact: true }).click();
  await page.getByText('KASKO', { exact: true }).click();
  await choose(page, 'CascoInsurance:occupationGroup', 'Eğitim');
  await choose(page, 'CascoInsurance:occupation', 'Öğretmen');
  await control(page, 'CascoInsurance:email').fill('oguz@ornek.com');
  await nameNewCar(page, '34', 'PAY146');
  await control(page, 'ActiveCascoPolicy:continueButton').click();
  await control(page, 'CarInfo:checkBoxComponent').click();
  await control(page, 'CarInfo:continueButton').click();
  await page.getByText('Hayır', { exact: true }).click();
  await control(page, 'KKBScorePage:continueButton').click();
  await control(page, 'ChoosePolicy:continueButton').click();
}

/** As browsers do it: elements of their own take the place of all texts. */
const translate = (page: Page) =>
  page.evaluate(() => {
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    const texts: Node[] = [];
    // All texts are collected before the first is replaced. A replaced node is out of the
    // document, and a walk standing on it would find no next one.
    while (walker.nextNode()) texts.push(walker.currentNode);
    for (const text of texts) {
      // Whatever code still holds the old text nodes now holds ones that are no longer in the
      // page, and the rest of the payment has to work all the same.
      const translation = document.createElement('font');
      translation.textContent = text.textContent;
      text.parentNode?.replaceChild(translation, text);
    }
  });

test('a customer insures his car with a new card, at the second try', async ({ page }) => {
  test.slow();
  const orders: unknown[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/payment/createOrder')) orders.push(request.postDataJSON());
  });
  await openAsNewcomer(page, ...burak);
  await takeCasco(page);

  const backButton = page.getByLabel('Geri').last();
  await expect(backButton).toBeInViewport({ ratio: 1 });
  await translate(page);
  await control(page, 'Payment:campaignArrow').click();
  // Measured before the campaign fields are used, as the place to which the button is compared
  // afterwards.
  const place = await backButton.boundingBox();
  await choose(page, 'Payment:campaign', 'İndirim Kodu');
  await control(page, 'Payment:campaignCode').fill('POLIKSA10');
  // Browsers push aside what is wider than the screen, to bring the field into view.
  expect(await backButton.boundingBox()).toEqual(place);
  await control(page, 'Payment:applyCampaign').click();
  // Once a discount code is applied, the field for points is gone.
  await expect(control(page, 'Payment:pointsInput')).toBeHidden();

  // Whether the card can pay in instalments is asked while he types on.
  await page.route('**/card-is-contracted-or-not/**', async (route) => {
    // Holds the answer back for half a second, so that it comes while the card is still being
    // typed and must not disturb the input.
    await new Promise((resolve) => setTimeout(resolve, 500));
    await route.continue();
  });
  await typeCard(page);
  await expect(control(page, 'Payment:cardNumber')).toHaveValue('4111 1111 1111 1111');
  await choose(page, 'Payment:paymentType', '6 Taksit');
  // The card and the instalments are not enough: the button stays disabled until the contracts are
  // accepted.
  await expect(control(page, 'Payment:payButton')).toBeDisabled();
  await acceptContracts(page);

  // The double click may send one order only. Together with the new try after the bank's refusal
  // that makes the two expected at the end.
  await control(page, 'Payment:payButton').dblclick();
  await expect(page.getByText('banka sayfasına yönlendirileceksiniz')).toBeVisible();
  await decideAtBank(page, 'Reddet');
  await page.getByTestId(/alertDialogCloseButton/).click();

  await pay(page);
  await expect(page.getByTestId('Home:policyCard/0')).toContainText('34 PAY146');
  expect(orders).toHaveLength(2);
});

/** With the proposal that a call operator has sent him, as far as the page of his bank. */
async function payProposalSent(page: Page) {
  await page.goto('/cascoSmsProposal?operationId=1061');
  await page.getByLabel('TC Kimlik Numarası').fill(can[0]);
  await page.getByText('Satın Al', { exact: true }).last().click();
  await page.getByText('Satın Al', { exact: true }).last().click();
  await typeCard(page);
  await acceptContracts(page);
  await onPayment(page, 'payButton').click();
}

/** What a page gets hold of that the frame around it belongs to. */
const reachOf = (frame: Frame) =>
  frame.evaluate(() => {
    const attempts = {
      page: () => parent.document.body,
      place: () => top?.location.replace('about:blank'),
    };
    return Object.entries(attempts).flatMap(([reached, attempt]) => {
      try {
        attempt();
        return reached;
      } catch {
        return [];
      }
    });
  });

test('a customer approves on his phone, and no page on the way there gets into the app', async ({
  page,
}) => {
  test.slow();
  // Holds one list for each page that sent something, not one for each thing reached.
  const reached: string[][] = [];
  // The page that leads to the bank sends something to it, and the bank's own page does.
  await page.route(`http://localhost:${OWN_BACKEND_PORT + 10}/**`, async (route) => {
    const request = route.request();
    // The request waits until the frame has been examined. If it went on at once, the page that
    // sent it could already have been replaced.
    if (request.method() === 'POST') reached.push(await reachOf(request.frame()));
    await route.continue();
  });
  await payProposalSent(page);
  await atBank(page).getByText('Mobil uygulamada onayla').click();
  await hurryTo(page, page.getByText('numaralı poliçeniz başarıyla oluşturulmuştur'));
  // Two empty lists: both pages were examined, and neither got hold of anything. A single list
  // would mean that one of them was never seen.
  expect(reached).toEqual([[], []]);
});

test('who comes back from the app of his bank to a page that begins anew does not pay twice', async ({
  page,
}) => {
  test.slow();
  let orders = 0;
  page.on('request', (request) => {
    if (request.url().endsWith('/payment/createOrder')) orders += 1;
  });
  await payProposalSent(page);
  // Makes sure that the first order is out and the bank has been reached before everything starts
  // again.
  await expect(atBank(page).getByText('Onayla', { exact: true })).toBeVisible();

  const paid = { opResult: true, status: 'PAYMENT_SUCCESS', policyNumber: '77' };
  // Set only now, so that the first run got the real answer and just the second one learns that
  // the payment is done.
  await page.route('**/isPaymentCompleted/**', (route) => route.fulfill({ json: paid }));
  // Opens the address again, so nothing that the app held in memory is left. It has to ask the
  // back-end whether the proposal is already paid.
  await payProposalSent(page);
  await expect(page.getByText('77 numaralı poliçeniz başarıyla oluşturulmuştur')).toBeVisible();
  // The second press on the pay button led to the policy without another order.
  expect(orders).toBe(1);
});
