import { defineConfig } from '@playwright/test';
import chromium from '@sparticuz/chromium';
import { APP, BACKEND, GALLERY, OWN_BACKEND_PORT } from './places.ts';

/** Linux brings its browser with the packages. Elsewhere the installed Chrome does. */
const browser =
  process.env.CHROME_PATH ??
  (process.platform === 'linux' && process.arch === 'x64'
    ? await chromium.executablePath()
    : undefined);

// The back-end and the tests have the browser's day, also where the machine's own ends later.
process.env.TZ = 'Europe/Istanbul';

export default defineConfig({
  testDir: '.',
  outputDir: '../.expo/test/results',
  fullyParallel: true,
  workers: '100%',
  retries: process.env.CI ? 1 : 0,
  timeout: 60_000,
  expect: { timeout: 10_000 },
  reporter: 'list',
  use: {
    baseURL: APP.address,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'tr-TR',
    timezoneId: process.env.TZ,
    // Nobody has to wait for pages that slide in.
    contextOptions: { reducedMotion: 'reduce' },
    actionTimeout: 15_000,
    // A film of each test would take a third of the browsers' time.
    trace: { mode: 'retain-on-failure', screenshots: false },
    screenshot: 'only-on-failure',
    launchOptions: {
      ...(browser ? { executablePath: browser } : { channel: 'chrome' }),
      args: [
        `--host-resolver-rules=MAP ${BACKEND} localhost:${OWN_BACKEND_PORT}`,
        // A camera that sees a test pattern, and may be used.
        '--use-fake-device-for-media-stream',
        '--use-fake-ui-for-media-stream',
      ],
    },
  },
  webServer: [APP, GALLERY].map(({ folder, port }) => ({
    command: `node scripts/serve.ts ${folder} ${port}`,
    cwd: '..',
    port,
  })),
});
