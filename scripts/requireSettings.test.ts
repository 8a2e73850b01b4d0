/*
 * Runs the real configuration command in a process of its own, first with gaps and then with these
 * filled, and compares exit code and names.
 */
import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';

/** Reads the app's configuration, as each build begins by doing. */
function configure(settings: Record<string, string>, ...options: string[]) {
  // The environment is replaced, not extended, so a developer's own settings can't fill a gap.
  const { status, stderr } = spawnSync(
    process.execPath,
    ['node_modules/expo/bin/cli', 'config', ...options],
    {
      encoding: 'utf8',
      env: {
        NODE_ENV: 'production',
        EXPO_NO_DOTENV: '1',
        EXPO_PUBLIC_BUILD_ENVIRONMENT: 'prod',
        ...settings,
      },
    },
  );
  // A name counts only if it fills a line after two spaces.
  return { status, missing: stderr.match(/(?<=^ {2})[A-Z_]+$/gm) ?? [] };
}

test('a production build stops until it has every setting that the README names', () => {
  // A blank value has to count as missing, too.
  const { status, missing } = configure({ EXPO_PUBLIC_CALL_CENTER: ' ' });
  expect(status).toBe(1);
  expect(missing).toEqual(
    expect.arrayContaining([
      'EXPO_PUBLIC_API_PROD',
      'EXPO_PUBLIC_PUSH_ID_PROD',
      'EXPO_PUBLIC_USER_AGREEMENT_PAGE',
      'EXPO_PUBLIC_CALL_CENTER',
      'EXPO_PUBLIC_MAPS_KEY',
      'GOOGLE_SERVICES_JSON',
      'PHONE_MAPS_KEY',
    ]),
  );
  const readme = readFileSync('README.md', 'utf8');
  expect(missing.filter((name) => !readme.includes(`\`${name}\``))).toEqual([]);

  const settings = Object.fromEntries(missing.map((name) => [name, '7']));
  expect(configure(settings)).toEqual({ status: 0, missing: [] });
});
