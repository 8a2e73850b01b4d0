/*
 * Tests the contact page as a visitor sees it. The first test sends a message, reads the number it
 * was filed under from the confirmation, and uses that number to find the message again after a
 * fresh page load. The second checks that a link inside an unfolding card does not move while the
 * card opens.
 */
import { expect } from '@playwright/test';
import { can, skipOnboarding } from './app.ts';
import { choose, control } from './purchase.ts';
import { test } from './test.ts';

test('a visitor writes to the insurer, and finds his message by its number', async ({ page }) => {
  // Trimming removes the blank after the second sentence, so the text has none at its end.
  const note = 'Poliçemin yenilenmesi hakkında bilgi almak istiyorum. '.repeat(2).trim();
  await skipOnboarding(page);
  await page.getByLabel('Menü').click();
  await page.getByText('Bize Ulaşın', { exact: true }).click();
  await control(page, 'ReachUs:sendMessageCard').click();
  await control(page, 'SendMessage:tckn').fill(can[0]);
  // The name is not typed by the test, so this waits until the lookup by number has answered.
  await expect(control(page, 'SendMessage:name')).toHaveValue('Can');
  await choose(page, 'SendMessage:relative', 'Kendisi');
  await control(page, 'SendMessage:confirmButton').click();

  await control(page, 'SendMessageDetails:email').fill('can@ornek.com');
  await choose(page, 'SendMessageDetails:category', 'Şikayet');
  await control(page, 'SendMessageDetails:messageInput').fill(note);
  await control(page, 'SendMessageDetails:sendButton').click();
  const result = page.getByText('numaralı bildiriminiz başarıyla oluşturulmuştur');
  // Takes the first run of digits: '4711 numaralı bildiriminiz' would give '4711'. Without digits
  // it gives '' instead of throwing.
  const [issueId = ''] = (await result.textContent())?.match(/\d+/) ?? [];
  // Loading the page anew drops what the app held in memory.
  await page.goto('/');

  await page.getByLabel('Menü').click();
  await page.getByText('Bize Ulaşın', { exact: true }).click();
  await control(page, 'ReachUs:previousMessagesCard').click();
  await control(page, 'SendMessage:tckn').fill(can[0]);
  await control(page, 'SendMessage:issueId').fill(issueId);
  await choose(page, 'SendMessage:relative', 'Kendisi');
  await control(page, 'SendMessage:confirmButton').click();
  await expect(page.getByText(note)).toBeVisible();
});

test('what a card unfolds keeps its place, also for who uses it at once', async ({ page }) => {
  await skipOnboarding(page);
  await page.getByLabel('Menü').click();
  await page.getByText('Bize Ulaşın', { exact: true }).click();
  const link = control(page, 'ReachUs:personalDataPage');
  const top = () => link.evaluate((element) => element.getBoundingClientRect().top);
  await control(page, 'ReachUs:whyRequestInfo').click();
  await link.focus();
  const atOnce = await top();
  // Leaves time for a movement to end; the two positions must then be exactly equal.
  await page.waitForTimeout(600);
  expect(atOnce).toBe(await top());
});
