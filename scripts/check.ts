/**
 * Checks everything, or the named steps alone: `npm test`, `npm test units`. The browser looks at
 * the page and the gallery as they were last made: `npm test page gallery browser`.
 * What a step says is shown when it fails.
 */
import { APP, BACKEND, GALLERY } from '../e2e/places.ts';
import { run } from './tools.ts';

const exportPage = ({ name, folder }: typeof APP) =>
  run(`expo export --platform web --output-dir ${folder}`, {
    EXPO_PUBLIC_PAGE: name,
    EXPO_PUBLIC_API: `http://${BACKEND}`,
  });

/** The steps of one group run side by side. */
const groups = [
  {
    types: () => run('tsc --noEmit'),
    style: () => run('biome check'),
    units: () => run('jest'),
    page: () => exportPage(APP),
  },
  { gallery: () => exportPage(GALLERY) },
  { browser: () => run('playwright test --config e2e') },
  {
    walks: () => run('jest --config walks/jest.config.js'),
    phones: () => run('node scripts/checkPhones.ts'),
  },
];

const wanted = process.argv.slice(2);
let passed = 0;
let failed = 0;

for (const group of groups) {
  await Promise.all(
    Object.entries(group)
      .filter(([name]) => wanted.length === 0 || wanted.includes(name))
      .map(async ([name, check]) => {
        const start = performance.now();
        const { succeeded, output } = await check();
        const seconds = Math.round((performance.now() - start) / 1000);
        process.stdout.write(`${succeeded ? 'passed' : 'FAILED'}  ${name} (${seconds} s)\n`);
        if (succeeded) {
          passed += 1;
        } else {
          failed += 1;
          process.stdout.write(`${output}\n`);
        }
      }),
  );
}

process.stdout.write(`\n${passed} passed, ${failed} failed\n`);
process.exitCode = failed > 0 ? 1 : 0;
