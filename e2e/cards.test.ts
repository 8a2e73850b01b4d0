/*
 * Tests the card form on its page in the gallery: how the number field groups digits, and how the
 * finished card is enciphered in a frame of its own. The tests answer the request for a session
 * token themselves, and thereby decide whether enciphering goes ahead or the frame stays waiting.
 */
import { expect, type Page } from '@playwright/test';
import { decipherCard } from '../backend/data/cardCipher.ts';
import { GALLERY } from './places.ts';
import { test } from './test.ts';

test.beforeEach(({ page }) => page.goto(`${GALLERY.address}/cards`));

test('digits typed into the middle of a card number stay together', async ({ page }) => {
  const number = page.getByTestId(/:cardNumber/);
  await number.fill('4111111');
  await number.press('Home');
  // Four steps from the start put the caret behind 4111, so 2345 lands before 111 and the eleven
  // digits are grouped anew by fours.
  for (const _digit of '4111') await number.press('ArrowRight');
  await number.pressSequentially('2345');
  await expect(number).toHaveValue('4111 2345 111');
});

const enterCard = async (page: Page) => {
  await page.getByTestId(/:name/).fill('Ayşe');
  await page.getByTestId(/:surname/).fill('Yılmaz');
  await page.getByTestId(/:cardNumber/).fill('5555555555554444');
  await page.getByTestId(/:cardExpiry/).fill('12/2099');
};

test('a card that the browser fills in is enciphered where the app cannot be reached', async ({
  page,
}) => {
  // Token and nonce are fixed here because deciphering below needs the same two values.
  await page.route('**/payment/getSessionToken/**', (route) =>
    route.fulfill({ json: { walletToken: 'token', nonce: 'nonce' } }),
  );
  await enterCard(page);

  await expect(page.getByTestId('encrypted')).toContainText('token');
  const answer = await page.getByTestId('encrypted').innerText();
  // First name and surname arrive as one holder, with no space between them.
  expect(decipherCard(JSON.parse(answer).encryptedCardData, 'token', 'nonce')).toEqual({
    number: '5555555555554444',
    holder: 'AyşeYılmaz',
    month: '12',
    year: '2099',
  });
});

test('the page of a bank cannot reach the frame in which a card is enciphered', async ({
  page,
}) => {
  // Without a token that frame stays there and waits.
  await page.route('**/payment/getSessionToken/**', () => {});
  await enterCard(page);
  // The bank's script addresses the first frame of the page, so the enciphering frame must be
  // there before the bank is added.
  await expect(page.locator('iframe')).toBeAttached();

  const answer = await page.evaluate(
    () =>
      new Promise((resolve) => {
        // Only the first message settles the promise; a later one changes nothing.
        addEventListener('message', ({ data }) => resolve(data));
        const bank = document.createElement('iframe');
        // Scripts may run, but without allow-same-origin the frame counts as a foreign origin, as
        // a real bank would.
        bank.setAttribute('sandbox', 'allow-scripts');
        // An answer through the port would report "reached"; after 500 ms of silence the timer
        // reports the opposite.
        bank.srcdoc = `<script>
          const { port1, port2 } = new MessageChannel();
          port1.onmessage = () => parent.postMessage('reached', '*');
          parent.frames[0].postMessage({ name: 'encryptCardInfo', texts: [] }, '*', [port2]);
          setTimeout(() => parent.postMessage('out of reach', '*'), 500);
        </script>`;
        document.body.append(bank);
      }),
  );
  expect(answer).toBe('out of reach');
});
