/*
 * Drives the questions page in a browser: one test searches for a question, unfolds its answer and
 * folds it again, the other opens an answer full of active HTML. Both get there through
 * openQuestions. The second replaces the server's reply first, starts listening before it opens
 * the question, and checks at the end that nothing was heard and nothing moved.
 */
import { expect, type Page } from '@playwright/test';
import { skipOnboarding } from './app.ts';
import { test } from './test.ts';

async function openQuestions(page: Page) {
  await skipOnboarding(page);
  await page.getByLabel('Menü').click();
  await page.getByText('S.S.S.', { exact: true }).click();
}

test('a customer with a late plane finds out what he gets', async ({ page }) => {
  await openQuestions(page);
  await page.getByPlaceholder('Ara').fill('RÖTAR');
  const question = page.getByText('Uçağım rötar yaptı');
  const answer = page.frameLocator('iframe').getByText('120 dakikadan çok gecikir');
  await expect(page.getByText('Kaza yaptım')).toBeHidden();

  await question.click();
  await expect(answer).toBeInViewport({ ratio: 1 });
  await question.click();
  await expect(answer).toBeHidden();
});

test('an answer has no power over the app, and its links lead out of it', async ({ page }) => {
  // Each attempt posts its own text, so an unexpected message names the element that sent it.
  const tell = (what: string) => `parent.postMessage('${what}', '*')`;
  const html = `
    <script>${tell('a script')}; parent.sessionStorage.clear()</script>
    <META http-equiv="refresh" content="0; url=https://tuzak.example/">
    <img src="data:," onerror="${tell('a picture')}">
    <iframe srcdoc="<script>top.postMessage('a frame', '*')</script>"></iframe>
    <a href="javascript:${tell('a link')}">Hediye</a>
    <form action="https://tuzak.example/"><button>Gönder</button></form>
    <p><template shadowrootmode="closed"><a href="https://tuzak.example/">Devamı</a></template></p>`;
  const question = {
    question: 'Kötü niyetli bir soru',
    answer: [{ type: 'raw', data: { html } }],
    showStatus: 0,
  };
  await page.route('**/faqs', (route) =>
    route.fulfill({
      json: [
        { categoryName: 'Sorular', categoryShowStatus: 0, questions: [JSON.stringify(question)] },
      ],
    }),
  );
  // Set on the context, because the page's own routes do not cover a new page that a link opens.
  await page.context().route('https://tuzak.example/', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<script>opener?.postMessage('the page behind a link', '*')</script>Tuzak`,
    }),
  );

  await openQuestions(page);
  const home = page.url();
  // The handle keeps pointing at the live array, so jsonValue at the end also reads what arrived
  // after this call.
  const heard = await page.evaluateHandle(() => {
    sessionStorage.setItem('token', 'secret');
    const messages: string[] = [];
    window.addEventListener('message', ({ data }) => {
      if (typeof data === 'string') messages.push(data);
    });
    return messages;
  });
  await page.getByText(question.question).click();
  const answer = page.frameLocator('iframe');
  await answer.getByText('Hediye').click();
  await answer.getByText('Gönder').click();

  // The answer may still be unfolding, and its link get away from the mouse.
  const outside = page.context().waitForEvent('page');
  await expect(async () => {
    await answer.getByText('Devamı').click();
    const opened = () => page.context().pages().length;
    await expect.poll(opened, { timeout: 1000 }).toBeGreaterThan(1);
  }).toPass();
  await expect((await outside).getByText('Tuzak')).toBeVisible();

  // In the page behind the link the script stands before the text "Tuzak", so by now it has had
  // its chance to post.
  expect(await heard.jsonValue()).toEqual([]);
  expect(await page.evaluate(() => sessionStorage.getItem('token'))).toBe('secret');
  expect(page.url()).toBe(home);
  // A form or refresh that went through inside the frame would have replaced the answer.
  await expect(answer.getByText('Devamı')).toBeVisible();
});
