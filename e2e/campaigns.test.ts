/*
 * Drives the campaign stories of the home screen the way a thumb would: with taps, long presses
 * and drags at fixed points of the window. The clock of a story is a browser animation of 20
 * seconds, which the tests read or put forward through bar instead of waiting for it. openStories
 * comes first in a test of the bubbles, since it also waits until the window has stopped moving.
 * Where a test needs a campaign of its own, offerOnly has to run before the app is loaded.
 */
import { expect, type Page } from '@playwright/test';
import { analyticsOf, skipOnboarding } from './app.ts';
import { test } from './test.ts';

const heading = (page: Page, name: string) =>
  page.getByRole('dialog').getByRole('heading', { name });

const openStories = async (page: Page, bubble: number) => {
  // Bubbles are counted from 0, so 2 stands for the third one.
  await page.getByTestId(`Home:campaignBubble/${bubble}`).click();
  await expect(page.getByTestId('Home:closeStories')).toBeVisible();
  // The presses that follow aim at fixed coordinates, so the opening animation has to be over
  // before this returns.
  await expect.poll(() => isGrowing(page)).toBe(false);
};

/**
 * Recognises the opening animation by its duration of 300 ms alone. Another animation of exactly
 * that length anywhere in the document would keep this true, and a changed duration in the app has
 * to be changed here as well.
 */
const isGrowing = (page: Page) =>
  page.evaluate(() =>
    document.getAnimations().some(({ effect }) => effect?.getTiming().duration === 300),
  );

/** How the bar of the story on show runs, which the browser moves by itself. `seconds` puts it forward. */
const bar = (page: Page, seconds?: number) =>
  page.evaluate((moveTo) => {
    // The duration is the only mark by which the bar is found, so it has to match the time that
    // the app gives a story.
    const run = document
      .getAnimations()
      .find(({ effect }) => effect?.getTiming().duration === 20_000);
    // The browser counts in milliseconds: 19.9 becomes 19900, which leaves the story its last 100
    // ms. A value of 0 counts as none and moves nothing.
    if (run && moveTo) run.currentTime = moveTo * 1000;
    // Without a running or paused bar this is undefined, so a poll for a state goes on until the
    // animation exists.
    return run?.playState;
  }, seconds);

/** Answers with a campaign that the back-end does not have. */
async function offerOnly(page: Page, campaign: { header: string; detail: string }) {
  // The picture is part of the address itself, so neither icon nor image needs a request.
  const icon = 'data:image/gif;base64,R0lGODlhAQABAAAAACw=';
  const json = [{ ...campaign, iconUrl: icon, imageUrl: icon, showOnParam: 0 }];
  // A route only catches requests made after it is set, hence before the page is opened. The list
  // has one entry, so its bubble has the number 0.
  await page.route('**/campaign/campaigns', (route) => route.fulfill({ json }));
}

test('stories move by taps and by themselves, wait for the finger, and close by a swipe', async ({
  page,
}) => {
  // Only console lines written from here on are collected, so the listener has to be there before
  // the app starts.
  const events = analyticsOf(page);
  await skipOnboarding(page);
  await openStories(page, 0);
  await expect(heading(page, 'Kaskoda %15 hoş geldin indirimi')).toBeInViewport();

  // A tap at x 370 goes on to the next story, one at x 20 goes back.
  await page.mouse.click(370, 600);
  await expect(heading(page, 'Yolda kalırsanız çekiciniz yanınızda')).toBeInViewport();
  // The whole entry has to match. analyticsOf has already cut off the mark at the start of the
  // line.
  expect(events).toContain(
    'story_view {"category":"%15","detail":"Kaskoda %15 hoş geldin indirimi"}',
  );
  await page.mouse.click(20, 600);
  await expect(heading(page, 'Kaskoda %15 hoş geldin indirimi')).toBeInViewport();

  // The finger rests where a tap would go forward. After 400 ms it is lifted, and the same heading
  // must still be there: a long press stops the clock but does not count as a tap.
  await page.mouse.move(370, 600);
  await page.mouse.down();
  await expect.poll(() => bar(page)).toBe('paused');
  await page.waitForTimeout(400);
  await page.mouse.up();
  await expect.poll(() => bar(page)).toBe('running');
  await expect(heading(page, 'Kaskoda %15 hoş geldin indirimi')).toBeInViewport();

  // With 100 ms left the story runs out by itself, without any tap.
  await bar(page, 19.9);
  await expect(heading(page, 'Yolda kalırsanız çekiciniz yanınızda')).toBeInViewport();

  // The finger goes down by 250 pixels, in three steps, so that the app sees a movement and not a
  // single jump.
  await page.mouse.move(200, 150);
  await page.mouse.down();
  await page.mouse.move(200, 400, { steps: 3 });
  await page.mouse.up();
  await expect(page.getByTestId('Home:closeStories')).toBeHidden();
});

test('open details stop the clock and stay open on the next story', async ({ page }) => {
  await skipOnboarding(page);
  await openStories(page, 2);
  // A locator is looked up when it is used, so it may be made before the details are open.
  const button = page.getByRole('dialog').getByText('Detayları Gizle');

  // The dialog holds this text for several stories at once; position 2 is the third of them.
  await page.getByRole('dialog').getByText('Detayları Gör').nth(2).click();
  await expect(page.getByText('Depremden sonraki ilk 72 saat')).toBeInViewport();
  expect(await bar(page)).toBe('paused');

  // Nobody opens the details again after this tap: those of the next story must already be open,
  // with its clock standing still.
  await page.mouse.click(370, 600);
  await expect(page.getByText('Kişi başına günde üç litre su')).toBeInViewport();
  expect(await bar(page)).toBe('paused');
  await button.click();
  await expect.poll(() => bar(page)).toBe('running');
});

test('details can be closed under a long title on a small phone, too', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  // The title gets 30 times 12, that is 360 characters, and the text 3300, far more than the small
  // window can show.
  await offerOnly(page, { header: 'Uzun başlık '.repeat(30), detail: 'Uzun metin '.repeat(300) });
  await skipOnboarding(page);
  await openStories(page, 0);
  await page.getByText('Detayları Gör').click();
  // Ratio 1 asks for the whole button, as a part of it peeping out from the edge would be hard to
  // press.
  await expect(page.getByText('Detayları Gizle')).toBeInViewport({ ratio: 1 });
});

test('after the last story of a bubble comes the next bubble', async ({ page }) => {
  await skipOnboarding(page);
  await openStories(page, 1);
  // The tap leads to the second story. From there the clock, not a tap, has to lead into the next
  // bubble.
  await page.mouse.click(370, 600);
  await expect(heading(page, 'Paylaştıkça çoğalır')).toBeInViewport();
  await bar(page, 19.9);
  await expect(heading(page, 'Deprem çantanız hazır mı?')).toBeInViewport();
});

test('details that somebody has tampered with have no power over the app', async ({ page }) => {
  // Each trap would leave a trace: script, picture and first link set a variable on the top
  // window, while the refresh and the form ask for an address containing "stolen". The last link
  // is an honest one, but aims at the top window and so would replace the app if it got its way.
  const detail = `<p>Merhaba</p>
    <script>top.reached = 'script'</script>
    <meta http-equiv="refresh" content="0; url=https://thief.example/stolen">
    <img src="x:" onerror="top.reached = 'picture'">
    <a href="javascript:top.reached = 'link'">Hediye</a>
    <form action="https://thief.example/stolen"><button>Gönder</button></form>
    <a href="https://ornek.example/" target="_top">Koşullar</a>`;
  await offerOnly(page, { header: 'Tuzak', detail });
  const stolen: string[] = [];
  // Listening starts before the page opens, because the refresh would fire without any click.
  page.on('request', (request) => {
    if (request.url().includes('stolen')) stolen.push(request.url());
  });
  // The text is written by the script, so seeing it proves that scripts do run on this page. It
  // comes before the reach for the top window, which may throw.
  const body = `<p></p><script>
    document.querySelector('p').textContent = 'Bir sayfa';
    top.reached = 'page';
  </script>`;
  await page.route('https://ornek.example/', (route) =>
    route.fulfill({ contentType: 'text/html', body }),
  );

  await skipOnboarding(page);
  await openStories(page, 0);
  await page.getByText('Detayları Gör').click();
  const details = page.frameLocator('iframe');
  for (const trap of ['Hediye', 'Gönder']) await details.getByText(trap).click();
  // The greeting is still there, so neither the link nor the form has led the frame elsewhere.
  await expect(details.getByText('Merhaba')).toBeVisible();

  // The page must open inside the frame, although its link names the top window.
  await details.getByText('Koşullar').click();
  await expect(details.getByText('Bir sayfa')).toBeVisible();
  // This runs in the app's own window, the one that the traps call top.
  expect(await page.evaluate(() => 'reached' in window)).toBe(false);
  expect(stolen).toEqual([]);
});

test('the list of all campaigns opens the stories of its card', async ({ page }) => {
  await skipOnboarding(page);
  await page.getByText('Hepsini Gör').click();
  const card = page.getByTestId('ListAllCampaigns:campaignCard/7');
  await card.scrollIntoViewIfNeeded();
  await card.click();
  await expect(heading(page, 'Konut sigortanıza 300 TL yaz hediyesi')).toBeInViewport();

  // Closing goes in two steps: first the stories over the list, then the list over the home
  // screen.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.getByTestId('ListAllCampaigns:close').click();
  await expect(page.getByText('Hepsini Gör')).toBeInViewport();
});
