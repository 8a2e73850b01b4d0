import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { test as base, expect } from '@playwright/test';
import { root } from '../scripts/tools.ts';
import { OWN_BACKEND_PORT } from './places.ts';

export interface BackendOptions {
  /** The script that plays the insurer's back-end, and its arguments. */
  backend: string[];
}

const DEVELOPMENT_BACKEND = 'backend/index.ts';

/** Each test has a back-end of its own, in which nobody has done anything yet. */
export const test = base.extend<BackendOptions & { startBackend: undefined }>({
  backend: [[DEVELOPMENT_BACKEND], { option: true }],
  startBackend: [
    async ({ backend }, use) => {
      const running = spawn(process.execPath, backend, {
        cwd: root,
        env: { ...process.env, PORT: String(OWN_BACKEND_PORT) },
        stdio: ['ignore', 'pipe', 'inherit'],
      });
      // Another one may answer there already.
      const [greeting] = await Promise.race([once(running.stdout, 'data'), once(running, 'exit')]);
      expect(String(greeting)).toContain('back-end answers');
      await use(undefined);
      running.kill();
      await once(running, 'exit');
    },
    { auto: true },
  ],
  /** The app mends or leaves out what it does not expect: the development back-end must need neither. */
  page: async ({ page, backend }, use) => {
    if (backend.includes(DEVELOPMENT_BACKEND)) {
      page.on('console', (line) =>
        expect
          .soft(line.text(), 'The back-end and the app differ')
          .not.toContain('[UNEXPECTED ANSWER]'),
      );
    }
    const goBack = page.goBack.bind(page);
    page.goBack = async (options) => {
      await page.evaluate(untilHistoryRests);
      return goBack(options);
    };
    await use(page);
  },
});

/**
 * The app takes entries back that no page needs any more. A browser's own button goes on from there; that of
 * the tests would go to the entry before, as the app does, and one of the two steps would be lost.
 */
async function untilHistoryRests() {
  const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));
  let before: unknown;
  await pause(120);
  do {
    before = history.state;
    await pause(40);
  } while (before !== history.state);
}
