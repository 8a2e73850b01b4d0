/**
 * Measures the page beside an empty one that the same tools make: what a visitor loads, how long he
 * waits, and whether memory grows as he walks through the app.
 */
import { type Browser, type BrowserContext, chromium, type Page } from '@playwright/test';
import testSettings from '../../e2e/playwright.config.ts';
import { serve } from '../serve.ts';
import { run, start } from '../tools.ts';

const BACKEND_PORT = 8190;
const ROUNDS = 5;
/**
 * Must stay above 10: memory is read after screen 10 and after the last one, and growth is the
 * difference between the two.
 */
const SCREENS = 50;
const phone = { viewport: { width: 390, height: 844 }, hasTouch: true };

/**
 * Sorts a copy. Five values give index 2, the true middle; fifty give index 25, the upper of the
 * two middle ones. No values give 0.
 */
const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1] ?? 0;
const say = (line: string) => process.stdout.write(`${line}\n`);
const kilobytes = (bytes: number) => `${Math.round(bytes / 1024)} KB`;

/**
 * Builds one page into a folder of its own and serves it. The variables are fixed in the bundle at
 * export, so each page needs its own build, and a failed one stops the whole run with its output.
 */
async function exported(name: string, port: number) {
  const folder = `.expo/bench/${name}`;
  const { succeeded, output } = await run(`expo export --platform web --output-dir ${folder}`, {
    EXPO_PUBLIC_PAGE: name,
    EXPO_PUBLIC_API: `http://localhost:${BACKEND_PORT}`,
  });
  if (!succeeded) throw new Error(output);
  return { server: await serve(folder, port), address: `http://localhost:${port}` };
}

/** Notes in the page when its first text stands, whatever the test runner is doing then. */
const noteFirstText = () => {
  // Looks once per frame until the root holds more than white space. It runs inside the page, so
  // it can use nothing from this module.
  const look = () => {
    if (document.getElementById('root')?.textContent.trim()) performance.mark('first text');
    else requestAnimationFrame(look);
  };
  addEventListener('DOMContentLoaded', look);
};

async function firstVisit(browser: Browser, address: string, until: (page: Page) => Promise<void>) {
  // A fresh context starts with an empty cache, so every round loads the scripts as a first visit
  // does.
  const context = await browser.newContext(phone);
  // Has to be registered before the page is opened, or the first text could appear unnoticed.
  await context.addInitScript(noteFirstText);
  const page = await context.newPage();
  const scripts: Promise<number>[] = [];
  page.on('requestfinished', (request) => {
    if (request.resourceType() !== 'script') return;
    // Sizes arrive later, so the promises are kept in the order in which the requests finished and
    // awaited before the context closes.
    scripts.push(request.sizes().then(({ responseBodySize }) => responseBodySize));
  });
  await page.goto(address);
  await until(page);
  const firstText = await page.evaluate(
    () => performance.getEntriesByName('first text')[0]?.startTime ?? 0,
  );
  const sizes = await Promise.all(scripts);
  // The number of script tags with a source decides how many sizes count as the first load: with 2
  // tags and 5 finished scripts, the first 2 to finish are summed there and all 5 in the total.
  const startScripts = await page.locator('script[src]').count();
  const sum = (some: number[]) => some.reduce((total, size) => total + size, 0);
  await context.close();
  return { firstText, firstLoad: sum(sizes.slice(0, startScripts)), everything: sum(sizes) };
}

async function firstVisits(
  browser: Browser,
  address: string,
  until: (page: Page) => Promise<void>,
) {
  const visits = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    visits.push(await firstVisit(browser, address, until));
  }
  // Sizes are taken from the first round alone; only the time, which varies between rounds, is
  // reduced to a median.
  const [{ firstLoad, everything } = { firstLoad: 0, everything: 0 }] = visits;
  return { firstLoad, everything, firstText: median(visits.map((visit) => visit.firstText)) };
}

/** From the press to the frame that shows the next screen's header, in milliseconds. */
const timeToNextScreen = (page: Page, row: string, title: string) =>
  page.evaluate(
    ([rowId, expected]) =>
      new Promise<number>((resolve) => {
        const target = document.querySelector<HTMLElement>(`[data-testid$="${rowId}"]`);
        // Both readings of the clock happen in the page, so the time for messages between the test
        // runner and the browser is left out.
        const start = performance.now();
        const look = () => {
          const headings = [...document.querySelectorAll('[role="heading"]')];
          const stands = headings.some((heading) => heading.textContent === expected);
          // The heading is found before its frame is painted, so the clock stops one frame later.
          if (stands) requestAnimationFrame(() => resolve(performance.now() - start));
          else requestAnimationFrame(look);
        };
        target?.click();
        look();
      }),
    [row, title] as const,
  );

async function usedMemory(context: BrowserContext, page: Page): Promise<number> {
  const session = await context.newCDPSession(page);
  // Collecting first leaves only what is still reachable, so garbage that merely waits does not
  // pass for growth.
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return usedSize;
}

async function walk(browser: Browser, address: string) {
  const context = await browser.newContext(phone);
  const page = await context.newPage();
  await page.goto(address);
  await page.getByTestId('Onboarding:skip').click();
  await page.getByLabel('Menü').waitFor();

  const times: number[] = [];
  const memory: Record<number, number> = {};
  for (let screen = 1; screen <= SCREENS; screen += 1) {
    times.push(
      await timeToNextScreen(page, ':menuFrequentlyAskedQuestions', 'Sıkça Sorulan Sorular'),
    );
    await page.getByLabel('Geri').last().click();
    // Lets the screen that was left go away. Its heading, if still there, would be found at once
    // and make the next time far too short.
    await page.waitForTimeout(300);
    // Read after going back, so both samples are taken on the same screen.
    if (screen === 10 || screen === SCREENS) memory[screen] = await usedMemory(context, page);
  }
  await context.close();
  return { nextScreen: median(times), memory };
}

const backend = start('backend/index.ts', [], { PORT: String(BACKEND_PORT) });
const blank = await exported('blank', 8191);
const app = await exported('app', 8192);
const browser = await chromium.launch(testSettings.use?.launchOptions);
// The machine code that a browser makes of what runs often would look like memory that grows.
const browserWithoutMachineCode = await chromium.launch({
  ...testSettings.use?.launchOptions,
  args: ['--js-flags=--jitless'],
});

const empty = await firstVisits(browser, blank.address, (page) =>
  page.getByText('Poliksa').waitFor(),
);
const first = await firstVisits(browser, app.address, (page) =>
  page.getByTestId('Onboarding:skip').waitFor(),
);
/**
 * Each walk measures both things, but the time counts only from the ordinary browser and the
 * memory only from the one without machine code.
 */
const { nextScreen } = await walk(browser, app.address);
const { memory } = await walk(browserWithoutMachineCode, app.address);

say(`                                     Poliksa   empty page`);
say(
  `JavaScript before the first text   ${kilobytes(first.firstLoad).padStart(9)} ${kilobytes(empty.firstLoad).padStart(12)}`,
);
say(`JavaScript up to the first slide   ${kilobytes(first.everything).padStart(9)}`);
say(
  `First text after                   ${`${Math.round(first.firstText)} ms`.padStart(9)} ${`${Math.round(empty.firstText)} ms`.padStart(12)}`,
);
say(`Next screen after a press          ${`${Math.round(nextScreen)} ms`.padStart(9)}`);
// Whole-number keys come out in ascending order, so 10 screens are printed before 50.
for (const [screens, bytes] of Object.entries(memory)) {
  say(`Memory after ${screens} screens            ${kilobytes(bytes).padStart(9)}`);
}

await browser.close();
await browserWithoutMachineCode.close();
for (const { server } of [blank, app]) server.close();
backend.kill();
