import { defineConfig } from '@playwright/test';
import chromium from '@sparticuz/chromium';
import { APP, BACKEND_PORT, GALLERY } from './places.ts';

/** Linux brings its browser with the packages. Elsewhere the installed Chrome does. */
const browser =
  process.env.CHROME_PATH ??
  (process.platform === 'linux' && process.arch === 'x64'
    ? await chromium.executablePath()
    : undefined);

const ofAyse = ['renewal.test.ts', 'openProposals.test.ts', 'serviceRequests.test.ts'];
const ofHerHome = 'homeRenewal.test.ts';
const ofHerWholeLife = 'wholeLife.test.ts';

// The back-end and the tests have the browser's day, also where the machine's own ends later.
process.env.TZ = 'Europe/Istanbul';

export default defineConfig({
  testDir: '.',
  outputDir: '../.expo/test/results',
  fullyParallel: true,
  workers: 4,
  retries: process.env.CI ? 1 : 0,
  timeout: 60_000,
  expect: { timeout: 10_000 },
  reporter: 'list',
  metadata: { isAnsweredExactly: true },
  use: {
    baseURL: APP.address,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'tr-TR',
    timezoneId: process.env.TZ,
    actionTimeout: 15_000,
    trace: 'retain-on-failure',
    launchOptions: {
      ...(browser ? { executablePath: browser } : { channel: 'chrome' }),
      // A camera that sees a test pattern, and may be used.
      args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
    },
  },
  projects: [
    { name: 'roads', testMatch: '*.test.ts', testIgnore: [...ofAyse, ofHerHome, ofHerWholeLife] },
    // She has other policies and service requests then, and her casco is no longer due: other roads
    // count on what she had before.
    { name: 'purchases of Ayşe', testMatch: ofAyse, dependencies: ['roads'] },
    // It makes another proposal for the home that she has one for already.
    { name: 'renewal of her home', testMatch: ofHerHome, dependencies: ['purchases of Ayşe'] },
    // She signs in with another number afterwards.
    { name: 'her whole life', testMatch: ofHerWholeLife, dependencies: ['renewal of her home'] },
  ],
  webServer: [
    {
      command: 'node backend/index.ts',
      cwd: '..',
      port: BACKEND_PORT,
      env: { PORT: String(BACKEND_PORT) },
    },
    ...[APP, GALLERY].map(({ folder, port }) => ({
      command: `node scripts/serve.ts ${folder} ${port}`,
      cwd: '..',
      port,
    })),
  ],
});
