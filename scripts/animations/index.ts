/** Writes the app's animations. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { confetti } from './confetti.ts';
import { loading, loadingTulvarBank } from './loading.ts';
import { onboarding } from './onboarding/index.ts';
import { splash } from './splash.ts';
import { success } from './success.ts';

const folder = new URL('../../src/assets/animations/', import.meta.url);
mkdirSync(folder, { recursive: true });

for (const [name, content] of Object.entries({
  splash,
  onboarding,
  loading,
  loadingTulvarBank,
  success,
  confetti,
})) {
  writeFileSync(new URL(`${name}.json`, folder), JSON.stringify(content, rounded));
}

/** Keeps the files short: a thousandth of a unit is nothing that anybody sees. */
function rounded(_key: string, value: unknown) {
  return typeof value === 'number' ? Number(value.toFixed(3)) : value;
}
